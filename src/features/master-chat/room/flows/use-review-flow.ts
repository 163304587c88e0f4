/*
 * Decides when a review is offered and holds its form until it is sent. Once the review is due,
 * the server is asked a single time, and the form appears only if the answer allows it and carries
 * an order. Sending runs through the shared submission, whose success closes the form and tells
 * the caller.
 */
import { useEffect, useRef, useState } from 'react';
import { askEligibility, useReviewSubmission } from '@/features/master/public/reviews';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import type { MasterChatRoom } from '../state/use-master-chat-room';
import { invitesReview } from './flow-rules';
import type { MasterChatReviewModalProps } from './MasterChatReviewModal';
import { getMasterChatReviewEligibility, submitMasterChatReview } from './master-chat-review.service';

interface ReviewOptions {
  sessionId: string;
  /** The room was opened for its review. */
  opensReview: boolean;
  onSubmitted: () => void;
}

/** Offers the review at most once in a visit: when asked to, or when the consultation ends before the customer's eyes. */
export function useReviewFlow(
  { side, session, isLoading, consultationState }: MasterChatRoom,
  { sessionId, opensReview, onSubmitted }: ReviewOptions,
): MasterChatReviewModalProps {
  const { t } = useTranslation('party');
  const [visible, setVisible] = useState(false);
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState('');
  const [seenActive, setSeenActive] = useState(false);
  // Set during render and not taken back, so a consultation that was already over when the room
  // opened doesn't count as one that ended here.
  if (!seenActive && consultationState?.order.status === 'ACTIVE') setSeenActive(true);
  const reviewChecked = useRef(false);
  const isMounted = useRef(true);
  useEffect(() => {
    // Set on every run of the effect, since React's Strict Mode cleans up and runs it again in
    // development, which would otherwise leave it false.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const isDue =
    !isLoading && (opensReview || (side === 'customer' && seenActive && invitesReview(consultationState)));
  useEffect(() => {
    if (!isDue || reviewChecked.current) return;
    // Marked before the request, so a rerun caused by a new t or another dependency doesn't ask
    // twice. A failure doesn't clear the mark, and is told only in a room opened for its review.
    reviewChecked.current = true;
    askEligibility(() => getMasterChatReviewEligibility(sessionId), {
      retryOnMissingCompletedOrder: true,
    }).then(
      ({ canSubmit, masterOrder }) => setVisible(canSubmit && Boolean(masterOrder)),
      () => opensReview && isMounted.current && showErrorToast(t('detail.review.messages.default')),
    );
  }, [isDue, opensReview, sessionId, t]);

  const submission = useReviewSubmission(
    session?.masterId,
    () => submitMasterChatReview({ sessionId, rating, comment: comment.trim() }),
    () => {
      setVisible(false);
      onSubmitted();
    },
  );

  return {
    visible,
    rating,
    comment,
    isSubmitting: submission.isRunning,
    onChangeRating: setRating,
    onChangeComment: setComment,
    onSubmit: () => void submission.run(),
    onClose: () => setVisible(false),
  };
}
