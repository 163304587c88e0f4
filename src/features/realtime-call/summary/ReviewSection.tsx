/*
 * Collects stars and a comment for the call's master and submits them as a review tied to the
 * order. The master is loaded first, since its id goes into the review, and until it is there the
 * button stays disabled. A submit ends in a dialog: success and an existing review lead on through
 * onDone, while a failure leaves the form as it was. The height of the field and what stands under
 * it is reported upward, so the page can keep them above the keyboard.
 */
import { useNavigation } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getErrorStatus } from '@/core/failure';
import { useMasterDetail } from '@/features/master/public/queries';
import { StarRatingInput } from '@/features/master/public/review-form';
import { submitMasterReview } from '@/features/master/public/reviews';
import { useTranslation } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Text } from '@/ui/text/Text';
import { RealtimeCallReviewInput } from './RealtimeCallReviewInput';
import type { RealtimeCallSummaryParams } from './realtimeCallSummaryRoute';

interface ReviewSectionProps {
  summary: RealtimeCallSummaryParams;
  /**
   * Called on each layout of the actions block, so also when the field grows or the load error
   * appears.
   */
  onActionsHeight: (height: number) => void;
  onDone: () => void;
}

/**
 * The HTTP conflict status, taken here to mean that the order has its review.
 */
const ALREADY_REVIEWED = 409;

export function ReviewSection({ summary, onActionsHeight, onDone }: ReviewSectionProps) {
  const { t } = useTranslation('party');
  const navigation = useNavigation();
  const { master, error, refetch } = useMasterDetail({ masterId: summary.masterId });
  // Starts at full stars, so at first it is the empty comment that holds the button back.
  const [rating, setRating] = useState(5);
  const [comment, setComment] = useState('');

  // After submitError the OK merely closes the dialog, and the stars and text are still there for
  // another try.
  function tell(outcome: 'submitSuccess' | 'alreadyReviewed' | 'submitError') {
    showDialog({
      title: t(`detail.review.${outcome}Title`),
      message: t(`detail.review.${outcome}Body`),
      buttons: [{ text: 'OK', onPress: outcome === 'submitError' ? undefined : onDone }],
    });
  }

  // Its OK leaves the page, which the user may have done already.
  const tellHere = (outcome: 'submitSuccess' | 'alreadyReviewed') => navigation.isFocused() && tell(outcome);

  const { run: submit, isRunning } = useAsyncSingleFlight(async () => {
    // The disabled button covers this too; here it also narrows master for the call below.
    if (!master) return;
    try {
      await submitMasterReview({
        comment: comment.trim(),
        masterId: master.id,
        masterOrder: summary.orderId,
        rating,
      });
      tellHere('submitSuccess');
    } catch (failure) {
      // A conflict is as final as a success and leaves the page the same way. Other failures are
      // told even if the user has moved on, since their OK navigates nowhere.
      if (getErrorStatus(failure) === ALREADY_REVIEWED) tellHere('alreadyReviewed');
      else tell('submitError');
    }
  });
  // Trimmed as in the submit, so a comment of spaces alone doesn't enable the button.
  const maySubmit = !!master && rating > 0 && comment.trim() !== '' && !isRunning;

  return (
    <View style={styles.section}>
      <Text role="heading" variant="heading" weight="semiBold" style={styles.title}>
        {t('detail.review.title')}
      </Text>
      <StarRatingInput value={rating} onChange={setRating} disabled={isRunning} />
      <View
        onLayout={({ nativeEvent }) => onActionsHeight(nativeEvent.layout.height)}
        style={styles.actions}
        testID="realtime-call-summary-review-actions"
      >
        <RealtimeCallReviewInput value={comment} onChangeText={setComment} editable={!isRunning} />
        {error && !master && (
          <LoadFailed
            compact
            error={error}
            analytics="realtime-call.realtime_call_summary.retry_master"
            onRetry={refetch}
          />
        )}
        <GradientActionButton
          accessibilityLabel={t('detail.review.submit')}
          analytics="realtime-call.realtime_call_summary.submit_review"
          label={t(isRunning ? 'detail.review.submitting' : 'detail.review.submit')}
          disabled={!maySubmit}
          onPress={() => void submit()}
          testID="realtime-call-summary-submit-button"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginTop: 24 },
  title: { color: PALETTE.ink, textAlign: 'center' },
  actions: { gap: 20 },
});
