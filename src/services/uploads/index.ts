/*
 * The entrance to picking and uploading files, with one function that does both for an image.
 */
import type { UploadPurpose } from '@orlavo/shared-types/upload';
import { pickImageFromLibrary } from './pickers';
import { type UploadedAsset, uploadLocalAsset } from './upload-local-asset';

export type { PickedDocument, PickedImage } from '@/platform/file-picker';
export { pickDocumentFromDevice, pickImageFromLibrary, preloadImagePickerFromLibrary } from './pickers';
export { UploadAssetError } from './upload-error';
export { type UploadedAsset, uploadLocalAsset } from './upload-local-asset';

export async function pickAndUploadImage({ purpose }: { purpose: UploadPurpose }): Promise<UploadedAsset> {
  // A cancelled choice rejects here with picker_cancelled, before a credential is asked for.
  const { uri, fileName, mimeType, fileSize } = await pickImageFromLibrary({ purpose });
  // The picker's fileSize goes on as contentLength, the name that the credential request uses.
  return uploadLocalAsset({ purpose, uri, fileName, mimeType, contentLength: fileSize });
}
