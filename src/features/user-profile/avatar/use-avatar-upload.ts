/*
 * Returns an action that lets the user pick and upload a picture, then hands its public address to
 * onUploaded. A cancelled picker ends quietly; any other error, also one that onUploaded throws,
 * shows a toast.
 */
import { useTranslation } from '@/i18n';
import { pickAndUploadImage, UploadAssetError } from '@/services/uploads';
import { showErrorToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';

export function useAvatarUpload(onUploaded: (avatarUrl: string) => void) {
  const { t } = useTranslation('profile');
  return useAsyncSingleFlight(async () => {
    try {
      const { publicUrl } = await pickAndUploadImage({ purpose: 'avatar' });
      onUploaded(publicUrl);
    } catch (error) {
      const isCancelled = error instanceof UploadAssetError && error.code === 'picker_cancelled';
      if (!isCancelled) showErrorToast(t('editProfile.errors.avatarFailed'));
    }
  });
}
