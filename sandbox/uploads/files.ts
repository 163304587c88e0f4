import { newToken } from '../auth/sessions';
import { newId } from '../people/people';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';

interface StoredFile {
  contentType: string;
  signature: string;
  /** As announced. */
  length: number | undefined;
  bytes: ArrayBuffer | null;
}

export const files = shelf(() => new Map<string, StoredFile>());

/** What the app asks for. An SVG is left out: it can hold a script. */
const PICTURE = /^image\/(avif|bmp|gif|hei[cf]|jpe?g|png|webp)$/;

/** A place under /media/uploads that whoever has the signature may fill. */
export function reserveFile(store: Store, contentType: string, length?: number) {
  const kind = PICTURE.exec(contentType)?.[1];
  if (!kind) throw new Refusal(400, 'INVALID_REQUEST', 'Only pictures can be uploaded.');
  const name = `${newId()}.${kind}`;
  const signature = newToken();
  store.get(files).set(name, { contentType, signature, length, bytes: null });
  return { name, signature };
}
