import { newToken } from '../auth/sessions';
import { newId } from '../people/people';
import { type Store, shelf } from '../store';

interface StoredFile {
  contentType: string;
  signature: string;
  bytes: ArrayBuffer | null;
}

export const files = shelf(() => new Map<string, StoredFile>());

/** A place under /media/uploads that whoever has the signature may fill. */
export function reserveFile(store: Store, extension: string, contentType: string) {
  const name = `${newId()}${extension}`;
  const signature = newToken();
  store.get(files).set(name, { contentType, signature, bytes: null });
  return { name, signature };
}
