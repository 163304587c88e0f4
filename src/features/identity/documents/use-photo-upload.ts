import type { UploadPurpose } from '@orlavo/shared-types/upload';
import { useEffect, useRef, useState } from 'react';
import { getErrorCode } from '@/core/failure';
import { discardPickedFile } from '@/platform/file-picker';
import { pickImageFromLibrary, type UploadedAsset, uploadLocalAsset } from '@/services/uploads';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';

interface PhotoUploadOptions {
  purpose: UploadPurpose;
  // One that an earlier run has uploaded.
  initial?: UploadedAsset | null;
  // Takes the place of the photo library and the upload.
  upload?: () => Promise<UploadedAsset>;
  onStart: () => void;
  // Not for a picker that was closed. The earlier photo stays.
  onFailure: (error: unknown) => void;
}

/**
 * One photo of a form. Each has its own mark, since the end of one upload says nothing of another. It is on from the
 * tap: a phone may take long to hand over what was chosen.
 */
export function usePhotoUpload({ purpose, initial = null, upload, onStart, onFailure }: PhotoUploadOptions) {
  const [asset, setAsset] = useState(initial);

  // No photo of a document outlasts its form on the device. Null once the form has gone.
  const copies = useRef<string[] | null>(null);
  useEffect(() => {
    copies.current = [];
    return () => {
      copies.current?.forEach(discardPickedFile);
      copies.current = null;
    };
  }, []);

  async function pickAndUpload() {
    const { uri, fileName, mimeType, fileSize } = await pickImageFromLibrary();
    if (!copies.current) {
      discardPickedFile(uri);
      return null;
    }
    copies.current.push(uri);
    return uploadLocalAsset({ purpose, uri, fileName, mimeType, contentLength: fileSize });
  }

  const { run, isRunning } = useAsyncSingleFlight(async () => {
    onStart();
    try {
      const uploaded = await (upload ?? pickAndUpload)();
      if (uploaded) setAsset(uploaded);
    } catch (error) {
      if (copies.current && getErrorCode(error) !== 'picker_cancelled') onFailure(error);
    }
  });

  return { asset, isUploading: isRunning, choose: () => void run() };
}

export type PhotoUpload = ReturnType<typeof usePhotoUpload>;
