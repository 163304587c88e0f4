const loadLibrary = () => import('expo-media-library/legacy');

const WRITE_ONLY = true;

// Answers whether the app may add pictures. It never asks to see them.
export async function requestPhotoWritePermission(): Promise<boolean> {
  const { requestPermissionsAsync } = await loadLibrary();
  return (await requestPermissionsAsync(WRITE_ONLY, [])).granted;
}

export async function addToPhotoLibrary(uri: string): Promise<void> {
  const { saveToLibraryAsync } = await loadLibrary();
  await saveToLibraryAsync(uri);
}
