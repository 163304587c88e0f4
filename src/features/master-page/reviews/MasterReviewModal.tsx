/*
 * Puts the eligibility check in front of the shared review form. The form is locked until an
 * answer allows a review, and a line of text above the stars tells why: the check is running or
 * the review was refused. The rest of the props pass through to the form untouched.
 */
import type { ReviewEligibility } from '@orlavo/shared-types/review';
import { ReviewModal, type ReviewModalProps, StarRatingInput } from '@/features/master/public/review-form';
import { toEligibilityMessageKey } from '@/features/master/public/reviews';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

export interface MasterReviewModalProps extends ReviewModalProps {
  eligibility: ReviewEligibility | null;
  isCheckingEligibility: boolean;
  /**
   * Goes to the star input rather than to the form, which gets only the rating itself.
   */
  onChangeRating: (value: number) => void;
}

export function MasterReviewModal({
  eligibility,
  isCheckingEligibility,
  onChangeRating,
  ...form
}: MasterReviewModalProps) {
  const { t } = useTranslation('party');
  // No answer yet counts as locked too, since canSubmit is then undefined.
  const isLocked = isCheckingEligibility || !eligibility?.canSubmit;
  // Null isn't a refusal, so no reason is shown before there is an answer.
  const isRefused = eligibility !== null && eligibility.reason !== 'eligible';

  return (
    <ReviewModal
      {...form}
      analytics="master.master_review_modal"
      testID="master-review-modal"
      isLocked={isLocked}
      hasOrder={Boolean(eligibility?.masterOrder)}
      keepsButtonInView
    >
      {(isCheckingEligibility || isRefused) && (
        <Text variant="footnote" weight="regular" role="status" style={{ color: PALETTE.inkMuted }}>
          {t(
            isCheckingEligibility
              ? 'detail.review.messages.loading'
              : toEligibilityMessageKey(eligibility?.reason),
          )}
        </Text>
      )}
      <StarRatingInput
        value={form.rating}
        disabled={isLocked || form.isSubmitting}
        onChange={onChangeRating}
      />
    </ReviewModal>
  );
}
