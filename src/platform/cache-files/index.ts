import { cacheDirectory, deleteAsync, writeAsStringAsync } from 'expo-file-system/legacy';

// Ends with a slash. Null where the system gives the app none.
export const getCacheDirectory = (): string | null => cacheDirectory;

export const writeBase64File = (uri: string, base64: string): Promise<void> =>
  writeAsStringAsync(uri, base64, { encoding: 'base64' });

// A file that isn't there is no failure.
export const deleteFile = (uri: string): Promise<void> => deleteAsync(uri, { idempotent: true });
