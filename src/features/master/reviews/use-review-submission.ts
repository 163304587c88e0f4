import { getErrorStatus } from '@/core/failure';
import { useTranslation } from '@/i18n';
import { showErrorToast, showInfoToast, showSuccessToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { refreshMasterPage } from '../server/keys';

/** Sends a review and says what has become of it. `onReviewed` is called once the server has one, be it an older one. */
export function useReviewSubmission(
  masterId: string | undefined,
  submit: () => Promise<unknown>,
  onReviewed: () => void,
) {
  const { t } = useTranslation('party');
  return useAsyncSingleFlight(async () => {
    try {
      await submit();
      showSuccessToast(t('detail.review.submitSuccessBody'));
    } catch (error) {
      if (getErrorStatus(error) !== 409) return void showErrorToast(t('detail.review.failed'));
      showInfoToast(t('detail.review.alreadyReviewedBody'));
    }
    refreshMasterPage(masterId);
    onReviewed();
  });
}
