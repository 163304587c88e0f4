/*
 * Draws two independent parts from the consultation's state: a card with the replies left, a
 * progress bar and the remaining time, and a line of text about the first reply. Both take their
 * time from one reading of the progress. A billing warning is not drawn as text: it goes to the
 * screen reader and replaces the card's label.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '@/core/time/duration';
import { resolveBillingWarningMessage } from '@/features/billing/public/hints';
import { useTranslation } from '@/i18n';
import { useAnnouncement } from '@/platform/screen-reader';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chatbubbleEllipsesOutline } from '@/ui/pictures/glyphs/chatbubble-ellipses-outline';
import { timeOutline } from '@/ui/pictures/glyphs/time-outline';
import { Text } from '@/ui/text/Text';
import { readProgress } from './progress';
import { type ConsultationState, isTerminalConsultation } from './state/consultation-state';

/** The replies and the time that are left, and how it stands with the first reply. */
export const ConsultationProgress = memo(function ConsultationProgress({
  state,
}: {
  state: ConsultationState;
}) {
  const { t, i18n } = useTranslation('party');
  const { order, clientHints, ruleSnapshot, walletSnapshot } = state;
  // One timeLeft serves two places: while the first reply is awaited it feeds the notice,
  // afterwards the hours and minutes in the card. Without it neither shows a time.
  const { isAwaitingFirstReply, timeLeft, percent } = readProgress(state);
  const count = clientHints.remainingTextMasterReplies;
  // The type test lets a count of 0 through, so the card stays when no replies are left. An order
  // that isn't active, or a count that isn't known, makes this false and hides the whole card, bar
  // and time included.
  const badge =
    order.status === 'ACTIVE' &&
    typeof count === 'number' &&
    t('detail.textChat.consultationCard.remainingRepliesBadge', { count });
  const warning = resolveBillingWarningMessage({
    t,
    language: i18n.language,
    scene: 'TEXT',
    clientHints,
    ruleSnapshot,
    availableCoins: walletSnapshot.availableCoins,
  });
  // Called on every render, warning or not, because a hook can't sit behind a condition.
  useAnnouncement(warning);

  function describeFirstReply() {
    // This comes before the check for an awaited reply, so an order that ended this way gets its
    // message whatever the progress says.
    if (isTerminalConsultation(state) && order.endReason === 'MASTER_NO_ANSWER_TIMEOUT')
      return t('detail.textChat.consultationCard.firstReplyTimedOut');
    if (!isAwaitingFirstReply || !timeLeft) return null;
    // At zero the order may not have ended yet, so the text speaks of confirmation; the timed-out
    // message waits for the end reason in the state.
    if (timeLeft.totalSeconds === 0)
      return t('detail.textChat.consultationCard.firstReplyAwaitingConfirmation');
    // With 125 seconds left, minutes is 2 and seconds is made from the remaining 5. Minutes aren't
    // cut at an hour: 3700 seconds give 61.
    return t('detail.textChat.consultationCard.firstReplyRemaining', {
      minutes: Math.floor(timeLeft.totalSeconds / 60),
      seconds: twoDigits(timeLeft.totalSeconds % 60),
    });
  }
  // Kept apart from the badge, so that it can still show once the order is no longer active and
  // the card is gone.
  const notice = describeFirstReply();

  return (
    <>
      {badge && (
        <View accessible accessibilityLabel={warning ?? badge} role="group" style={styles.card}>
          <Glyph of={chatbubbleEllipsesOutline} size={16} color={PALETTE.brand} />
          <Text style={styles.figure}>{badge}</Text>
          <View style={styles.track}>
            <View style={[styles.fill, { width: `${percent}%` }]} />
          </View>
          {!isAwaitingFirstReply && timeLeft && (
            <>
              <View style={styles.divider} />
              <Glyph of={timeOutline} size={16} color={PALETTE.brand} />
              <Text style={styles.figure}>
                {t('detail.textChat.consultationCard.deadlineRemaining', {
                  hours: timeLeft.hours,
                  minutes: twoDigits(timeLeft.minutes),
                })}
              </Text>
            </>
          )}
        </View>
      )}
      {notice && <Text style={styles.notice}>{notice}</Text>}
    </>
  );
});

/**
 * The track takes the width that the texts leave, but at least 20, and clips the fill to its
 * rounded ends.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: 16,
    marginBottom: 6,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: 14,
    backgroundColor: PALETTE.white,
  },
  figure: { flexShrink: 1, color: PALETTE.inkSoft, fontSize: 12, lineHeight: 18 },
  track: {
    flex: 1,
    minWidth: 20,
    height: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: PALETTE.brandTint,
  },
  fill: { height: 6, borderRadius: 3, backgroundColor: PALETTE.brand },
  divider: { width: 1, height: 14, marginHorizontal: 2, backgroundColor: PALETTE.edge },
  notice: {
    marginHorizontal: 16,
    marginBottom: 6,
    color: PALETTE.brandDeep,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
  },
});
