import type { UploadPurpose } from '@orlavo/shared-types/upload';
import { useState } from 'react';
import { getErrorCode } from '@/core/failure';
import { pickImageFromLibrary, type UploadedAsset, uploadLocalAsset } from '@/services/uploads';

interface PhotoUploadOptions {
  purpose: UploadPurpose;
  // Takes the place of the photo library and the upload.
  upload?: () => Promise<UploadedAsset>;
  onStart: () => void;
  // Not for a picker that was closed. The earlier photo stays.
  onFailure: (error: unknown) => void;
}

/** One photo of a form. Each has its own mark: the end of one upload says nothing of another. */
export function usePhotoUpload({ purpose, upload, onStart, onFailure }: PhotoUploadOptions) {
  const [asset, setAsset] = useState<UploadedAsset | null>(null);
  const [isUploading, setUploading] = useState(false);

  async function pick() {
    const { uri, fileName, mimeType, fileSize } = await pickImageFromLibrary();
    return () => uploadLocalAsset({ purpose, uri, fileName, mimeType, contentLength: fileSize });
  }

  async function choose() {
    onStart();
    try {
      const send = upload ?? (await pick());
      setUploading(true);
      setAsset(await send().finally(() => setUploading(false)));
    } catch (error) {
      if (getErrorCode(error) !== 'picker_cancelled') onFailure(error);
    }
  }

  return { asset, isUploading, choose: () => void choose() };
}

export type PhotoUpload = ReturnType<typeof usePhotoUpload>;
