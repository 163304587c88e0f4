import { Platform } from 'react-native';
import { deleteFile, getCacheDirectory } from '../cache-files';
import { isSystemPageUp, withSystemPage } from '../modal/system-page';
import type { PickedDocument, PickedImage } from './types';
import { withoutNotes } from './without-notes';

export type { PickedDocument, PickedImage } from './types';

// An iPhone forgets the picker that another one takes the place of: its answer never comes.
async function pickAlone<Asset>(open: () => Promise<{ assets: Asset[] | null }>): Promise<Asset | null> {
  if (isSystemPageUp()) return null;
  const { assets } = await withSystemPage(open());
  return assets?.[0] ?? null;
}

// The library's types for browsers leave them out.
interface Contents {
  bytes(): Promise<Uint8Array<ArrayBuffer>>;
  write(bytes: Uint8Array): Promise<void>;
}

// Android hands out a smaller copy with the name, the size and the type of the original, and with its notes on where
// it was taken. It writes a JPEG unless the original is a PNG, also where the copy's own ending says otherwise.
async function describeCopy({ uri, fileName }: PickedImage): Promise<PickedImage> {
  const { File } = await import('expo-file-system');
  const copy = new File(uri) as object as Contents;
  const bytes = withoutNotes(await copy.bytes());
  await copy.write(bytes);
  const type = /\.png$/i.test(uri) ? 'png' : 'jpeg';
  return {
    uri,
    fileName: fileName?.replace(/\.\w+$/, `.${type}`),
    mimeType: `image/${type}`,
    fileSize: bytes.length,
  };
}

// Each picker is loaded when it is first needed; a load that failed is tried again.
export const loadImagePicker = async () => {
  const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } = await import(
    'expo-image-picker'
  );

  return async function pickImage({ square }: { square: boolean }): Promise<PickedImage | null> {
    const picked = await pickAlone(() =>
      launchImageLibraryAsync({
        mediaTypes: 'images',
        selectionLimit: 1,
        quality: 0.8,
        // Otherwise iPhones hand out a form that few browsers show.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
        ...(square && { allowsEditing: true, aspect: [1, 1] }),
      }),
    );
    return picked && Platform.OS === 'android' ? describeCopy(picked) : picked;
  };
};

// The picker hands out a copy, which would stay in the app's cache. The user's own file is never touched.
export function discardPickedFile(uri: string): void {
  const cache = getCacheDirectory();
  if (cache && uri.startsWith(cache)) deleteFile(uri).catch(() => {});
}

/** Copies that outlived their form, since the app was ended. To be called before anything can be picked. */
export function discardLeftCopies(): void {
  const cache = getCacheDirectory();
  if (cache) deleteFile(`${cache}ImagePicker`).catch(() => {});
}

export const loadDocumentPicker = async () => {
  const { getDocumentAsync } = await import('expo-document-picker');

  return async function pickDocument(): Promise<PickedDocument | null> {
    const file = await pickAlone(() =>
      getDocumentAsync({ type: ['application/pdf', 'image/*'], copyToCacheDirectory: true }),
    );
    if (!file) return null;
    return {
      uri: file.uri,
      fileName: file.name,
      mimeType: file.mimeType ?? null,
      fileSize: file.size ?? null,
    };
  };
};
