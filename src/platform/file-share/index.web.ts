import { downloadMemoryFile, readMemoryFile } from '../cache-files/memory-files';
import type { SharedFile } from './types';

export async function shareFile({ uri, fileName, mimeType, title }: SharedFile): Promise<void> {
  const content = { title, files: [new File([readMemoryFile(uri)], fileName, { type: mimeType })] };
  // Many desktop browsers have no share sheet: there the user gets the file to pass on.
  if (!navigator.canShare?.(content)) return downloadMemoryFile(uri, fileName);
  try {
    await navigator.share(content);
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error;
  }
}
