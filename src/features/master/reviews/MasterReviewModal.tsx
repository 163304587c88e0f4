/*
 * Draws the form for reviewing a master: a note on eligibility, the stars, a comment field and the
 * submit button. Rating, comment and eligibility belong to the caller and come in as props, and
 * each change goes back through a callback. The only state here is three layout measurements,
 * which decide how much room the form asks for above the keyboard.
 */
import { REVIEW_COMMENT_MAX_LENGTH, type ReviewEligibility } from '@orlavo/shared-types/review';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { GradientActionButton } from '@/ui/GradientActionButton';
import { Text } from '@/ui/Text';
import { FormModal } from '../form/FormModal';
import { TextArea } from '../form/TextArea';
import { toEligibilityMessageKey } from './review-eligibility';
import { StarRatingInput } from './StarRatingInput';

const KEYBOARD_GAP = 16;

export interface MasterReviewModalProps {
  visible: boolean;
  /**
   * Null until a check has answered. No refusal is shown then, but writing stays locked.
   */
  eligibility: ReviewEligibility | null;
  isCheckingEligibility: boolean;
  // 0 while none is chosen.
  rating: number;
  comment: string;
  /**
   * Locks the inputs and is passed on as closeDisabled, so that the form stays up until the
   * outcome is known.
   */
  isSubmitting: boolean;
  onChangeRating: (value: number) => void;
  onChangeComment: (text: string) => void;
  onSubmit: () => void;
  onClose: () => void;
}

export function MasterReviewModal({
  visible,
  eligibility,
  isCheckingEligibility,
  rating,
  comment,
  isSubmitting,
  onChangeRating,
  onChangeComment,
  onSubmit,
  onClose,
}: MasterReviewModalProps) {
  const { t } = useTranslation('party');
  const [cardHeight, setCardHeight] = useState(0);
  const [boxTop, setBoxTop] = useState(0);
  // Each measurement starts at 0, which counts as not measured yet, so belowField stays 0 until
  // all three are in. A card 500 high, with the box at 200 and the field ending 120 into it,
  // leaves 500 - 200 - 120 = 180 below the field; with the gap, bottomOffset is 196.
  const [fieldBottom, setFieldBottom] = useState(0);
  // The button under the field stays above the keyboard, too.
  const belowField = cardHeight && boxTop && fieldBottom ? Math.max(0, cardHeight - boxTop - fieldBottom) : 0;

  const mayWrite = !isCheckingEligibility && Boolean(eligibility?.canSubmit) && !isSubmitting;
  // Spaces at the ends don't count, so a comment of nothing but spaces can't be submitted. The
  // text itself is left as typed.
  const count = comment.trim().length;
  // A review is sent together with the order it belongs to, so without masterOrder the button
  // stays disabled even when both inputs are filled.
  const isComplete = Boolean(eligibility?.masterOrder) && rating > 0 && count > 0;
  // An eligibility from an earlier check can still be here while a new one runs; the note then
  // shows the loading text first.
  const isRefused = eligibility !== null && eligibility.reason !== 'eligible';

  return (
    <FormModal
      visible={visible}
      title={t('detail.review.title')}
      testID="master-review-modal"
      closeButton={{
        accessibilityLabel: t('detail.review.a11y.close'),
        analytics: 'master.master_review_modal.close',
        testID: 'master-review-close-button',
      }}
      closeDisabled={isSubmitting}
      bottomOffset={belowField + KEYBOARD_GAP}
      onCardLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
      onClose={onClose}
    >
      {(isCheckingEligibility || isRefused) && (
        <Text variant="footnote" weight="regular" role="status" style={styles.note}>
          {t(
            isCheckingEligibility
              ? 'detail.review.messages.loading'
              : toEligibilityMessageKey(eligibility?.reason),
          )}
        </Text>
      )}
      <StarRatingInput value={rating} disabled={!mayWrite} onChange={onChangeRating} />
      <TextArea
        accessibilityLabel={t('detail.review.placeholder')}
        placeholder={t('detail.review.placeholder')}
        testID="master-review-comment-input"
        value={comment}
        count={count}
        maxLength={REVIEW_COMMENT_MAX_LENGTH}
        editable={mayWrite}
        onChangeText={onChangeComment}
        onFrameLayout={({ nativeEvent }) => setBoxTop(nativeEvent.layout.y)}
        onLayout={({ nativeEvent: { layout } }) => setFieldBottom(layout.y + layout.height)}
      />
      <GradientActionButton
        accessibilityLabel={t('detail.review.submit')}
        analytics="master.master_review_modal.submit_review"
        testID="master-review-submit-button"
        label={t('detail.review.submit')}
        disabled={!mayWrite || !isComplete}
        loading={isSubmitting}
        onPress={onSubmit}
      />
      {isSubmitting && (
        <Text variant="footnote" role="status" style={[styles.note, styles.status]}>
          {t('detail.review.submitting')}
        </Text>
      )}
    </FormModal>
  );
}

const styles = StyleSheet.create({
  note: { color: PALETTE.inkMuted },
  status: { textAlign: 'center' },
});
