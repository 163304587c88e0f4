import { deleteFile, getCacheDirectory } from '../cache-files';
import { withSystemPage } from '../modal/system-page';
import type { PickedDocument, PickedImage } from './types';

export type { PickedDocument, PickedImage } from './types';

// Each picker is loaded when it is first needed; a load that failed is tried again.
export const loadImagePicker = async () => {
  const { launchImageLibraryAsync } = await import('expo-image-picker');

  return async function pickImage({ square }: { square: boolean }): Promise<PickedImage | null> {
    const { assets } = await withSystemPage(
      launchImageLibraryAsync({
        mediaTypes: 'images',
        selectionLimit: 1,
        quality: 0.8,
        ...(square && { allowsEditing: true, aspect: [1, 1] }),
      }),
    );
    return assets?.[0] ?? null;
  };
};

// The picker hands out a copy, which would stay in the app's cache. The user's own file is never touched.
export function discardPickedFile(uri: string): void {
  const cache = getCacheDirectory();
  if (cache && uri.startsWith(cache)) deleteFile(uri).catch(() => {});
}

export const loadDocumentPicker = async () => {
  const { getDocumentAsync } = await import('expo-document-picker');

  return async function pickDocument(): Promise<PickedDocument | null> {
    const { assets } = await withSystemPage(
      getDocumentAsync({ type: ['application/pdf', 'image/*'], copyToCacheDirectory: true }),
    );
    const file = assets?.[0];
    if (!file) return null;
    return {
      uri: file.uri,
      fileName: file.name,
      mimeType: file.mimeType ?? null,
      fileSize: file.size ?? null,
    };
  };
};
