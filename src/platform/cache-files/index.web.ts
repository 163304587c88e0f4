/*
 * Keeps the cache in the browser's memory: writing and deleting change one shared map, whose keys
 * are the full addresses.
 */
import { memoryFiles } from './memory-files';

export const getCacheDirectory = (): string | null => 'memory:/cache/';

export async function writeBase64File(uri: string, base64: string): Promise<void> {
  memoryFiles.set(uri, new Blob([Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))]));
}

export async function deleteFile(uri: string): Promise<void> {
  memoryFiles.delete(uri);
}
