/*
 * Reserves a file name and an upload address for a picture, and later turns the uploaded bytes
 * into the description that a message carries. The uploader's id, kept by file name, ties the two
 * steps together: a picture can be described only after it was prepared, and only by the person
 * who prepared it.
 */
import type { ImImage } from '@orlavo/shared-types/im';
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { mediaUrl } from '../media';
import { RelayRefusal } from '../relay/refusal';
import { type Store, shelf } from '../store';
import { files, reserveFile } from '../uploads/files';
import { sizeOf } from '../uploads/size';

const uploaders = shelf(() => new Map<string, string>());

export function prepareImage(store: Store, personId: string, contentType: string) {
  const { name, signature } = reserveFile(store, contentType);
  store.get(uploaders).set(name, personId);
  return { name, uploadUrl: mediaUrl(`uploads/${name}?signature=${signature}`) };
}

export async function describeImage(store: Store, personId: string, name: string): Promise<ImImage> {
  // Another person's name and a name without bytes both end in the same refusal.
  const bytes = store.get(uploaders).get(name) === personId && store.get(files).get(name)?.bytes;
  if (!bytes) throw new RelayRefusal(RELAY_CODE.notFound, 'You have uploaded no such picture');
  try {
    const { width, height } = await sizeOf(bytes);
    return { uri: mediaUrl(`uploads/${name}`), fileSize: bytes.byteLength, width, height };
  } catch {
    throw new RelayRefusal(RELAY_CODE.invalid, 'The file is no picture');
  }
}
