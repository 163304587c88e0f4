import { StorageAccessFramework } from 'expo-file-system/legacy';
import { Platform } from 'react-native';
import { deleteFile, getCacheDirectory, writeBase64File } from '../cache-files';
import type { FileToSave } from './types';

// Writes a new file into a folder that the user picks. Whoever declines gets no file, and that is no failure.
export async function saveToChosenFolder({ name, mimeType, base64 }: FileToSave): Promise<void> {
  if (Platform.OS === 'ios') {
    // There, folders are offered by the share sheet.
    const uri = `${getCacheDirectory()}${name}`;
    await writeBase64File(uri, base64);
    const { shareAsync } = await import('expo-sharing');
    return shareAsync(uri, { mimeType }).finally(() => deleteFile(uri).catch(() => {}));
  }
  const access = await StorageAccessFramework.requestDirectoryPermissionsAsync();
  if (!access.granted) return;
  await writeBase64File(
    await StorageAccessFramework.createFileAsync(access.directoryUri, name, mimeType),
    base64,
  );
}
