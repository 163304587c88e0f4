/*
 * Runs one avatar upload at a time for the edit form: choose starts it, the public address goes to
 * onUploaded, and the local address and the kind of failure are kept as state.
 */
import { useEffect, useState } from 'react';
import { getErrorCode } from '@/core/failure';
import { pickAndUploadImage, preloadImagePickerFromLibrary } from '@/services/uploads';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';

// Picks and uploads a new picture. What was picked is shown from the device, without another download.
export function useAvatarChoice(onUploaded: (publicUrl: string) => void) {
  const [pickedUri, setPickedUri] = useState<string | null>(null);
  const [failure, setFailure] = useState<'avatarPermission' | 'avatarUploadFailed' | null>(null);

  useEffect(preloadImagePickerFromLibrary, []);

  const { run, isRunning } = useAsyncSingleFlight(async () => {
    setFailure(null);
    try {
      const { uri, publicUrl } = await pickAndUploadImage({ purpose: 'avatar' });
      // Reached only after the upload has succeeded, so a failed or cancelled one leaves the
      // earlier picture in place.
      setPickedUri(uri);
      onUploaded(publicUrl);
    } catch (error) {
      const code = getErrorCode(error);
      // Closing the picker is no failure: it shows no message.
      if (code !== 'picker_cancelled')
        setFailure(code === 'permission_denied' ? 'avatarPermission' : 'avatarUploadFailed');
    }
  });

  return { choose: run, isUploading: isRunning, pickedUri, failure, forgetFailure: () => setFailure(null) };
}
