/*
 * Opens the device's pickers for photos and documents. Each picker's code is loaded on first use
 * and kept by loadOnce; a choice that comes back empty turns into an error, so callers get a file
 * or a rejection.
 */
import type { UploadPurpose } from '@orlavo/shared-types/upload';
import {
  loadDocumentPicker,
  loadImagePicker,
  type PickedDocument,
  type PickedImage,
} from '@/platform/file-picker';
import { UploadAssetError } from './upload-error';

const openImagePicker = loadOnce(loadImagePicker, 'photo');
const openDocumentPicker = loadOnce(loadDocumentPicker, 'file');

// Screens that will need the photo library call this early, so that it opens without delay.
export function preloadImagePickerFromLibrary(): void {
  // Nobody waits for this one, so a failure is dropped here. The next real call tries again and
  // reports it.
  openImagePicker().catch(() => {});
}

export async function pickImageFromLibrary({
  purpose,
}: {
  purpose?: UploadPurpose;
} = {}): Promise<PickedImage> {
  const pickImage = await openImagePicker();
  // Asks for a square image for avatars only; without a purpose it isn't asked for.
  const image = await pickImage({ square: purpose === 'avatar' });
  if (!image) throw new UploadAssetError('picker_cancelled', 'Image selection was cancelled.');
  return image;
}

export async function pickDocumentFromDevice(): Promise<PickedDocument> {
  const pickDocument = await openDocumentPicker();
  const file = await pickDocument();
  if (!file) throw new UploadAssetError('picker_cancelled', 'File selection was cancelled.');
  return file;
}

function loadOnce<Picker>(load: () => Promise<Picker>, subject: string): () => Promise<Picker> {
  let loading: Promise<Picker> | null = null;
  return () => {
    // Calls made during the loading share one promise, and so do all after it has succeeded.
    loading ??= load().catch(() => {
      // Without this, one failed load would be handed to every later call until the app restarts.
      loading = null;
      throw new UploadAssetError(
        'upload_failed',
        `This app build does not support ${subject} selection yet. Please reinstall the latest dev build.`,
      );
    });
    return loading;
  };
}
