/*
 * Runs the review form from opening to sending. Opening it clears the draft, shows the modal and
 * asks whether this user may review the master. The answer also brings the order that the review
 * belongs to, without which nothing is sent.
 */
import type { ReviewEligibility } from '@orlavo/shared-types/review';
import { useRef, useState } from 'react';
import { getErrorStatus } from '@/core/failure';
import {
  type EligibilityOptions,
  loadReviewEligibility,
  masterUnavailable,
  submitMasterReview,
  useReviewSubmission,
} from '@/features/master/public/reviews';
import { showErrorToast } from '@/store/toast.store';
import { useFailureText } from '@/ui/states/use-failure-text';
import type { MasterReviewModalProps } from './MasterReviewModal';

export function useReviewForm(masterId: string) {
  const describeFailure = useFailureText();
  const [visible, setVisible] = useState(false);
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState('');
  const [eligibility, setEligibility] = useState<ReviewEligibility | null>(null);
  const [isCheckingEligibility, setChecking] = useState(false);
  // Counts the openings, so a late answer can be told from the current one.
  const openings = useRef(0);

  async function open(options?: EligibilityOptions) {
    const opening = ++openings.current;
    setVisible(true);
    setRating(0);
    setComment('');
    setChecking(true);
    // A 404 becomes an ordinary answer, so the modal stays open and can give the reason. Other
    // failures are passed on as an object with an error.
    const answer = await loadReviewEligibility(masterId, options).catch((error: unknown) =>
      getErrorStatus(error) === 404 ? masterUnavailable(masterId) : { error },
    );
    // If the form is opened again during the check, the counter goes from 1 to 2, and the answer
    // to opening 1 is dropped.
    if (opening !== openings.current) return;
    setChecking(false);
    if (!('error' in answer)) return setEligibility(answer);
    // A check that has failed says nothing about the master.
    setVisible(false);
    showErrorToast(describeFailure(answer.error));
  }

  const masterOrder = eligibility?.masterOrder;
  const submission = useReviewSubmission(
    masterId,
    async () => masterOrder && submitMasterReview({ masterId, masterOrder, rating, comment }),
    () => setVisible(false),
  );

  const modal: MasterReviewModalProps = {
    visible,
    eligibility,
    isCheckingEligibility,
    rating,
    comment,
    isSubmitting: submission.isRunning,
    onChangeRating: setRating,
    onChangeComment: setComment,
    // Does nothing without an order, even if the form calls it.
    onSubmit: () => void (masterOrder && submission.run()),
    onClose: () => setVisible(false),
  };
  return { open, modal };
}
