// The browser's cache directory, by address.
export const memoryFiles = new Map<string, Blob>();

export function readMemoryFile(uri: string): Blob {
  const file = memoryFiles.get(uri);
  if (!file) throw new Error(`There is no file at ${uri}`);
  return file;
}

// The browser may still ask where to put it.
const KEEP_MS = 60_000;

export function downloadMemoryFile(uri: string, name = uri.slice(uri.lastIndexOf('/') + 1)): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(readMemoryFile(uri));
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), KEEP_MS);
}
