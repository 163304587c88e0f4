import { getInfoAsync } from 'expo-file-system/legacy';
import { deleteFile, getCacheDirectory } from '../cache-files';
import { withSystemPage } from '../modal/system-page';
import type { PickedDocument, PickedImage } from './types';

export type { PickedDocument, PickedImage } from './types';

const TYPES: Record<string, string> = {
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
};

// What the picker hands out is a smaller copy, and Android tells the name, the size and the type of the original.
async function describeCopy({ uri, fileName, mimeType }: PickedImage): Promise<PickedImage> {
  const file = await getInfoAsync(uri);
  const ending = /\w+$/.exec(uri)?.[0].toLowerCase() ?? '';
  const type = TYPES[ending];
  return {
    uri,
    fileName: type ? fileName?.replace(/\.\w+$/, `.${ending}`) : fileName,
    mimeType: type ?? mimeType,
    fileSize: file.exists ? file.size : undefined,
  };
}

// Each picker is loaded when it is first needed; a load that failed is tried again.
export const loadImagePicker = async () => {
  const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } = await import(
    'expo-image-picker'
  );

  return async function pickImage({ square }: { square: boolean }): Promise<PickedImage | null> {
    const { assets } = await withSystemPage(
      launchImageLibraryAsync({
        mediaTypes: 'images',
        selectionLimit: 1,
        quality: 0.8,
        // Otherwise iPhones hand out a form that few browsers show.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
        ...(square && { allowsEditing: true, aspect: [1, 1] }),
      }),
    );
    const picked = assets?.[0];
    return picked ? describeCopy(picked) : null;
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
