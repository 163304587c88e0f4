import { useEffect, useState } from 'react';
import { pickAndUploadImage, preloadImagePickerFromLibrary, UploadAssetError } from '@/services/uploads';
import { useAsyncSingleFlight } from '@/ui/use-async-single-flight';

// Picks and uploads a new picture. What was picked is shown from the device, without another download.
export function useAvatarChoice(onUploaded: (publicUrl: string) => void) {
  const [pickedUri, setPickedUri] = useState<string | null>(null);
  const [hasFailed, setFailed] = useState(false);

  useEffect(preloadImagePickerFromLibrary, []);

  const { run, isRunning } = useAsyncSingleFlight(async () => {
    setFailed(false);
    try {
      const { uri, publicUrl } = await pickAndUploadImage({ purpose: 'avatar' });
      setPickedUri(uri);
      onUploaded(publicUrl);
    } catch (error) {
      setFailed(!(error instanceof UploadAssetError && error.code === 'picker_cancelled'));
    }
  });

  return { choose: run, isUploading: isRunning, pickedUri, hasFailed, forgetFailure: () => setFailed(false) };
}
