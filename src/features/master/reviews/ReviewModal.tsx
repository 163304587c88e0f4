/*
 * Draws a review form whose stars come from the caller: children stand above the comment field,
 * the submit button below it. Each place that shows it sets its own analytics prefix, test id and
 * locks through Variant, while ReviewModalProps carries the answers and callbacks. The rating is
 * read here only to decide whether the button may be pressed.
 */
import { REVIEW_COMMENT_MAX_LENGTH } from '@orlavo/shared-types/review';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { FormModal } from '@/ui/form/FormModal';
import { TextArea } from '@/ui/form/TextArea';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

const KEYBOARD_GAP = 16;

export interface ReviewModalProps {
  visible: boolean;
  // 0 while none is chosen.
  rating: number;
  comment: string;
  isSubmitting: boolean;
  /**
   * There is no counterpart for the rating, because the stars in children report their changes to
   * the caller directly.
   */
  onChangeComment: (text: string) => void;
  onSubmit: () => void;
  onClose: () => void;
}

interface Variant {
  // What the analytics names of its controls begin with.
  analytics: `${string}.${string}`;
  /**
   * Names the modal alone. The controls inside keep the same test ids in every variant.
   */
  testID: string;
  /**
   * Closes both the field and the button. The caller has to disable its own stars.
   */
  isLocked?: boolean;
  /**
   * Closes only the button: without an order the comment can still be typed.
   */
  hasOrder?: boolean;
  // The button under the field stays above the keyboard, too.
  keepsButtonInView?: boolean;
  // The stars, and whatever stands above them.
  children: ReactNode;
}

export function ReviewModal({
  analytics,
  testID,
  isLocked = false,
  hasOrder = true,
  keepsButtonInView = false,
  children,
  visible,
  rating,
  comment,
  isSubmitting,
  onChangeComment,
  onSubmit,
  onClose,
}: ReviewModalProps & Variant) {
  const { t } = useTranslation('party');
  const [cardHeight, setCardHeight] = useState(0);
  const [boxTop, setBoxTop] = useState(0);
  // All three heights are measured whether or not keepsButtonInView is set, and 0 means not
  // measured yet. With a card of 480, a box at 180 and a field ending at 130, belowField is 170
  // and bottomOffset 186; without keepsButtonInView it is just the gap of 16.
  const [fieldBottom, setFieldBottom] = useState(0);
  const belowField = cardHeight && boxTop && fieldBottom ? Math.max(0, cardHeight - boxTop - fieldBottom) : 0;

  const mayWrite = !isLocked && !isSubmitting;
  // The trimmed length is both the count shown and the test for an empty comment, so blanks alone
  // leave the button disabled.
  const count = comment.trim().length;
  const isComplete = hasOrder && rating > 0 && count > 0;

  return (
    <FormModal
      visible={visible}
      title={t('detail.review.title')}
      testID={testID}
      closeButton={{
        accessibilityLabel: t('detail.review.a11y.close'),
        analytics: `${analytics}.close`,
        testID: 'master-review-close-button',
      }}
      closeDisabled={isSubmitting}
      bottomOffset={(keepsButtonInView ? belowField : 0) + KEYBOARD_GAP}
      onCardLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
      onClose={onClose}
    >
      {children}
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
        analytics={`${analytics}.submit_review`}
        testID="master-review-submit-button"
        label={t('detail.review.submit')}
        disabled={!mayWrite || !isComplete}
        loading={isSubmitting}
        onPress={onSubmit}
      />
      {isSubmitting && (
        <Text variant="footnote" role="status" style={styles.status}>
          {t('detail.review.submitting')}
        </Text>
      )}
    </FormModal>
  );
}

const styles = StyleSheet.create({
  status: { color: PALETTE.inkMuted, textAlign: 'center' },
});
