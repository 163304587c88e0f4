import { cacheDirectory, copyAsync, deleteAsync, makeDirectoryAsync } from 'expo-file-system/legacy';
import type { SharedFile } from './types';

// Ends when the system's sheet has closed, whether the user has shared or not.
export async function shareFile({ uri, fileName, mimeType, title }: SharedFile): Promise<void> {
  const { shareAsync } = await import('expo-sharing');
  // The other app may read the file long after that, so it gets a copy that stays until the next share.
  const outbox = `${cacheDirectory}outbox/`;
  await deleteAsync(outbox, { idempotent: true });
  await makeDirectoryAsync(outbox);
  await copyAsync({ from: uri, to: outbox + fileName });
  await shareAsync(outbox + fileName, { mimeType, dialogTitle: title });
}
