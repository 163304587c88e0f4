/*
 * Holds the state behind MasterReviewModal and hands out open along with the modal's props.
 * Opening resets the answers and checks eligibility; submitting sends the review with the order
 * found by that check, then closes the form and refreshes the master's page.
 */
import type { ReviewEligibility } from '@orlavo/shared-types/review';
import { useRef, useState } from 'react';
import { getErrorStatus } from '@/core/failure';
import { useTranslation } from '@/i18n';
import { showErrorToast, showInfoToast, showSuccessToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/use-async-single-flight';
import { useFailureText } from '@/ui/use-failure-text';
import { refreshMasterPage } from '../queries/keys';
import { submitMasterReview } from '../services/master-review.service';
import type { MasterReviewModalProps } from './MasterReviewModal';
import { type EligibilityOptions, loadReviewEligibility, masterUnavailable } from './review-eligibility';

export function useReviewForm(masterId: string) {
  const { t } = useTranslation('party');
  const describeFailure = useFailureText();
  const [visible, setVisible] = useState(false);
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState('');
  const [eligibility, setEligibility] = useState<ReviewEligibility | null>(null);
  const [isCheckingEligibility, setChecking] = useState(false);
  // Numbers the openings. If the form is opened again during a check, the first answer finds 1
  // against 2 and is dropped, so it can't overwrite the newer one.
  const openings = useRef(0);

  async function open(options?: EligibilityOptions) {
    const opening = ++openings.current;
    setVisible(true);
    setRating(0);
    setComment('');
    setChecking(true);
    // A 404 is turned into an ordinary refusal, which the form shows as a note. Other errors are
    // wrapped, so that the test for 'error' below can tell them from an eligibility.
    const answer = await loadReviewEligibility(masterId, options).catch((error: unknown) =>
      getErrorStatus(error) === 404 ? masterUnavailable(masterId) : { error },
    );
    if (opening !== openings.current) return;
    setChecking(false);
    if (!('error' in answer)) return setEligibility(answer);
    // A check that has failed says nothing about the master.
    setVisible(false);
    showErrorToast(describeFailure(answer.error));
  }

  const submission = useAsyncSingleFlight(async () => {
    if (!eligibility?.masterOrder) return;
    try {
      await submitMasterReview({ masterId, masterOrder: eligibility.masterOrder, rating, comment });
      showSuccessToast(t('detail.review.submitSuccessBody'));
    } catch (error) {
      // With any status but 409 the form stays open and the text is kept for another try. A 409
      // means a review exists already, so it goes on to close and refresh as a success does.
      if (getErrorStatus(error) !== 409) return void showErrorToast(t('detail.review.failed'));
      showInfoToast(t('detail.review.alreadyReviewedBody'));
    }
    setVisible(false);
    refreshMasterPage(masterId);
  });

  const modal: MasterReviewModalProps = {
    visible,
    eligibility,
    isCheckingEligibility,
    rating,
    comment,
    isSubmitting: submission.isRunning,
    onChangeRating: setRating,
    onChangeComment: setComment,
    onSubmit: () => void submission.run(),
    onClose: () => setVisible(false),
  };
  return { open, modal };
}
