/*
 * Lets the user pick a picture, uploads it and gives its public URL.
 */
import { getErrorCode } from '@/core/failure';
import { pickImageFromLibrary, uploadLocalAsset } from '@/services/uploads';

/** Null when no picture was chosen, or nobody waits for it any more. */
export async function pickLiveCover(isCurrent: () => boolean): Promise<string | null> {
  const image = await pickImageFromLibrary({ purpose: 'avatar' }).catch((error) => {
    // Cancelling is an answer, not a failure; other errors reach the caller.
    if (getErrorCode(error) === 'picker_cancelled') return null;
    throw error;
  });
  // Checked before the upload, so an unwanted picture is not sent.
  if (!image || !isCurrent()) return null;
  const { uri, fileName, mimeType, fileSize } = image;
  const file = { uri, fileName, mimeType, contentLength: fileSize, purpose: 'generic-file' } as const;
  const { publicUrl } = await uploadLocalAsset(file);
  return isCurrent() ? publicUrl : null;
}
