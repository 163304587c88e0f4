/*
 * Saves a base64 file from a browser page. With a folder picker, the bytes go under a name still
 * free in the chosen folder; elsewhere they pass through the in-memory files to a download.
 */
import { downloadMemoryFile, memoryFiles } from '../cache-files/memory-files';
import type { FileToSave } from './types';

interface FolderPicker {
  showDirectoryPicker?: (options: { mode: 'readwrite' }) => Promise<FileSystemDirectoryHandle>;
}

// A browser would write over a file of the same name.
async function freeName(folder: FileSystemDirectoryHandle, name: string): Promise<string> {
  for (let copy = 0; ; copy++) {
    // The first try is the plain name; with copy at 1, "a.png" becomes "a (1).png", and a name
    // without an ending gets the number last.
    const candidate = copy ? name.replace(/(\.\w+)?$/, ` (${copy})$1`) : name;
    if (!(await folder.getFileHandle(candidate).catch(() => null))) return candidate;
  }
}

export async function saveToChosenFolder({ name, mimeType, base64 }: FileToSave): Promise<void> {
  const file = new Blob([Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))], {
    type: mimeType,
  });
  const picker = window as FolderPicker;
  if (!picker.showDirectoryPicker) {
    const uri = `memory:/saved/${name}`;
    memoryFiles.set(uri, file);
    downloadMemoryFile(uri);
    memoryFiles.delete(uri);
    return;
  }
  const folder = await picker.showDirectoryPicker({ mode: 'readwrite' }).catch((error: unknown) => {
    // Closing the picker rejects with AbortError, which counts as declining; other failures reach
    // the caller.
    if (error instanceof DOMException && error.name === 'AbortError') return null;
    throw error;
  });
  if (!folder) return;
  const handle = await folder.getFileHandle(await freeName(folder, name), { create: true });
  const writer = await handle.createWritable();
  await writer.write(file);
  // What was written lands in the file only on close.
  await writer.close();
}
