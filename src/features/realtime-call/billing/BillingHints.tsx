/*
 * Shows the paying side of a call in the room: a warning banner, a card with the coins spent and
 * left, and the sheet to buy more. All of it is drawn from the billingState passed in, and both
 * kinds of message are built from the same request. Only the banner opens the sheet. The wallet
 * store is written when the sheet opens and again when a payment succeeds.
 */
import type { ConsultationStateResponse } from '@orlavo/shared-types/billing';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  resolveBillingFailReasonMessage,
  resolveBillingWarningMessage,
} from '@/features/billing/public/hints';
import { RechargePackageSheet } from '@/features/billing/public/recharge-sheet';
import { useTranslation } from '@/i18n';
import { useAnnouncement } from '@/platform/screen-reader';
import { updateBillingWalletSnapshot } from '@/store/billing.store';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { alarmOutline } from '@/ui/pictures/glyphs/alarm-outline';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { StepCountdown, useStepSecondsLeft } from '../clock/CallClock';
import { CALL_COLORS, roomStyles } from '../room/look';

interface BillingProps {
  billingState: ConsultationStateResponse;
}

/**
 * Gathers what both message resolvers need. The const assertion keeps the scene a literal instead
 * of a plain string.
 */
function useMessageRequest({ walletSnapshot, ruleSnapshot, clientHints }: ConsultationStateResponse) {
  const { t, i18n } = useTranslation('party');
  const { availableCoins } = walletSnapshot;
  return { t, language: i18n.language, scene: 'VOICE', availableCoins, ruleSnapshot, clientHints } as const;
}

/** It names the time that is left, so it follows the clock. */
function WarningBanner({ billingState, onRecharge }: BillingProps & { onRecharge: () => void }) {
  const request = useMessageRequest(billingState);
  // The seconds within billingState stand still until the next answer arrives. The clock's value
  // replaces them, so the text keeps counting in between.
  const clientHints = { ...request.clientHints, remainingStepSeconds: useStepSecondsLeft() };
  const message = resolveBillingWarningMessage({ ...request, clientHints });
  // The message changes with the clock, and announcing each version would keep a screen reader
  // talking. State holds on to the first one. The banner is keyed by its warning code, so another
  // code mounts it anew and is announced in turn.
  const [first] = useState(message);
  useAnnouncement(first);
  const isLastStep = clientHints.warningCode === 'VOICE_LAST_STEP_BALANCE_WARNING';
  const testID = 'realtime-call-room-billing-warning';
  const style = [roomStyles.card, roomStyles.row, styles.banner];
  const content = (
    <>
      <Glyph of={alarmOutline} size={18} color={PALETTE.ink} />
      <Text variant="caption1" numberOfLines={2} style={[roomStyles.shrinks, styles.warning]}>
        {message}
      </Text>
    </>
  );
  // Only the warning of the last step leads to the sheet. The others are plain views that let
  // touches through to what lies beneath them.
  if (!isLastStep)
    return (
      <View style={[style, styles.passive]} testID={testID}>
        {content}
      </View>
    );
  return (
    <Pressable
      analytics="realtime-call.realtime_call_room.recharge"
      role="button"
      onPress={onRecharge}
      style={style}
      testID={testID}
    >
      {content}
      <Glyph of={chevronForward} size={16} color={PALETTE.ink} />
    </Pressable>
  );
}

export function BillingHints({ billingState }: BillingProps) {
  const { t } = useTranslation('realtimeCall');
  const request = useMessageRequest(billingState);
  const { clientHints, settlementSnapshot, walletSnapshot } = billingState;
  // Kept here and not in the banner, so the sheet stays open when the warning changes or goes away
  // meanwhile.
  const [isRecharging, setRecharging] = useState(false);
  // Without a reason code this is falsy. The card below then shows only while a step has an end
  // time.
  const message = clientHints.failReasonCode && resolveBillingFailReasonMessage(request);
  return (
    <>
      {clientHints.warningCode && (
        <WarningBanner
          key={clientHints.warningCode}
          billingState={billingState}
          onRecharge={() => {
            // The store takes over the balance that the call last reported, so its readers don't
            // start from an older one.
            updateBillingWalletSnapshot(walletSnapshot);
            setRecharging(true);
          }}
        />
      )}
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
            <Text role="alert" variant="caption1" style={styles.message}>
              {message}
            </Text>
          )}
        </View>
      )}
      <RechargePackageSheet
        onDark
        visible={isRecharging}
        priceCoins={billingState.ruleSnapshot?.unitCoins}
        analyticsContext="realtime-call.recharge"
        onClose={() => setRecharging(false)}
        onPaymentSuccess={({ wallet }) => {
          // This reaches the store only. The card reads billingState, so its balance changes when
          // the next state of the call comes in.
          updateBillingWalletSnapshot(wallet);
          setRecharging(false);
        }}
        onPaymentFailure={() => {}}
      />
    </>
  );
}

const styles = StyleSheet.create({
  banner: { minHeight: 44, backgroundColor: CALL_COLORS.gold },
  passive: { pointerEvents: 'none' },
  warning: { color: PALETTE.ink },
  card: { alignSelf: 'flex-end', maxWidth: '100%', gap: 2 },
  consumed: { color: CALL_COLORS.gold },
  message: { color: CALL_COLORS.alarm },
});
