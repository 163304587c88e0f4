/*
 * Shows what a call costs: a warning banner, and a card with the coins used, the step's countdown,
 * the balance and the reason for a billing failure. Both the banner and the failure text are
 * worded from one request object built out of the billing state. The countdown parts read the call
 * clock, so RoomStatus renders this inside CallClock.
 */
import type { ConsultationStateResponse } from '@orlavo/shared-types/billing';
import { StyleSheet, View } from 'react-native';
import {
  resolveBillingFailReasonMessage,
  resolveBillingWarningMessage,
} from '@/features/billing/public/hints';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { alarmOutline } from '@/ui/glyphs/alarm-outline';
import { Text } from '@/ui/Text';
import { StepCountdown, useStepSecondsLeft } from '../clock/CallClock';
import { ROOM_COLORS, roomStyles } from './look';

interface BillingProps {
  billingState: ConsultationStateResponse;
}

/**
 * Gathers what both message resolvers take. The `as const` keeps `scene` as the literal 'VOICE'
 * instead of widening it to string.
 */
function useMessageRequest({ walletSnapshot, ruleSnapshot, clientHints }: ConsultationStateResponse) {
  const { t, i18n } = useTranslation('party');
  const { availableCoins } = walletSnapshot;
  return { t, language: i18n.language, scene: 'VOICE', availableCoins, ruleSnapshot, clientHints } as const;
}

/** It names the time that is left, so it follows the clock. */
function WarningBanner({ billingState }: BillingProps) {
  // The hint from the server holds the seconds left when it was made, so the clock's value
  // replaces it. The spread keeps the other hints. Since the clock hook is called here and not in
  // BillingHints, its ticks needn't re-render the card's texts.
  const request = useMessageRequest(billingState);
  const clientHints = { ...request.clientHints, remainingStepSeconds: useStepSecondsLeft() };
  return (
    <View
      style={[roomStyles.card, roomStyles.row, styles.banner]}
      testID="realtime-call-room-billing-warning"
    >
      <Glyph of={alarmOutline} size={18} color={PALETTE.ink} />
      <Text variant="caption1" numberOfLines={2} style={[roomStyles.shrinks, styles.warning]}>
        {resolveBillingWarningMessage({ ...request, clientHints })}
      </Text>
    </View>
  );
}

/**
 * Banner and card appear independently: a warning code is enough for the banner, while the card
 * needs a step end or a failure message. With none of them nothing is drawn.
 */
export function BillingHints({ billingState }: BillingProps) {
  const { t } = useTranslation('realtimeCall');
  const request = useMessageRequest(billingState);
  const { clientHints, settlementSnapshot, walletSnapshot } = billingState;
  // Without a fail reason code the resolver isn't called and the card leaves out its last line.
  const message = clientHints.failReasonCode && resolveBillingFailReasonMessage(request);
  return (
    <>
      {clientHints.warningCode && <WarningBanner billingState={billingState} />}
      {(clientHints.currentStepEndsAt || message) && (
        <View style={[roomStyles.card, styles.card]} testID="realtime-call-room-billing">
          <Text variant="caption1" weight="semiBold" style={styles.consumed}>
            {t('room.billing.consumed', { count: settlementSnapshot.consumedCoins })}
          </Text>
          <StepCountdown />
          <Text variant="caption1" style={roomStyles.softText}>
            {t('room.billing.balance', { count: walletSnapshot.availableCoins })}
          </Text>
          {message && (
            <Text variant="caption1" style={styles.message}>
              {message}
            </Text>
          )}
        </View>
      )}
    </>
  );
}

/**
 * The banner takes no touches, so it can't block what lies under it.
 */
const styles = StyleSheet.create({
  banner: { backgroundColor: ROOM_COLORS.gold, pointerEvents: 'none' },
  warning: { color: PALETTE.ink },
  card: { alignSelf: 'flex-end', maxWidth: '100%', gap: 2 },
  consumed: { color: ROOM_COLORS.gold },
  message: { color: ROOM_COLORS.alarm },
});
