import type { UploadPurpose } from '@orlavo/shared-types/upload';
import { useEffect, useRef, useState } from 'react';
import { getErrorCode } from '@/core/failure';
import { discardPickedFile } from '@/platform/file-picker';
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

  // No photo of a document outlasts its form on the device. Null once the form has gone.
  const copies = useRef<string[] | null>(null);
  useEffect(() => {
    copies.current = [];
    return () => {
      copies.current?.forEach(discardPickedFile);
      copies.current = null;
    };
  }, []);

  async function pick() {
    const { uri, fileName, mimeType, fileSize } = await pickImageFromLibrary();
    if (!copies.current) return void discardPickedFile(uri);
    copies.current.push(uri);
    return () => uploadLocalAsset({ purpose, uri, fileName, mimeType, contentLength: fileSize });
  }

  async function choose() {
    onStart();
    try {
      const send = upload ?? (await pick());
      if (!send) return;
      setUploading(true);
      setAsset(await send().finally(() => setUploading(false)));
    } catch (error) {
      if (copies.current && getErrorCode(error) !== 'picker_cancelled') onFailure(error);
    }
  }

  return { asset, isUploading, choose: () => void choose() };
}

export type PhotoUpload = ReturnType<typeof usePhotoUpload>;
