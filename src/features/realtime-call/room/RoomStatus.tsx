/*
 * Shows the call's timer together with the newcomer consultation's status, the billing hints and a
 * note while the other side is absent. It gathers times from the session, the order and the
 * billing hints and feeds them to CallClock, which wraps the whole row. The timer text and the
 * billing countdown sit inside that wrapper because they take their time from it.
 */
import { StyleSheet, View } from 'react-native';
import { getServerTime } from '@/core/time/server-time';
import {
  NewcomerConsultationRoomStatus,
  trackNewcomerConsultation,
} from '@/features/newcomer-consultation/public/call-room';
import { useTranslation } from '@/i18n';
import { Text } from '@/ui/text/Text';
import { BillingHints } from '../billing/BillingHints';
import { CallClock, CallTimerText } from '../clock/CallClock';
import { type CallSessionState, isExitingConnectionState } from '../session/state';
import { CALL_COLORS, roomStyles } from './look';

/** The time and what it costs. */
export function RoomStatus({ call }: { call: CallSessionState }) {
  const { t } = useTranslation('realtimeCall');
  const { billingState, consultation, consultationServerNow, connectionState } = call;
  // Billing state may not have arrived yet. The empty default makes each part undefined, which is
  // why they are read with `?.` below.
  const { clientHints, settlementSnapshot, order, ruleSnapshot } = billingState ?? {};
  // Stops the call timer and greys the dot beside it as soon as the call starts to exit.
  const isRunning = !isExitingConnectionState(connectionState);
  // Being alone counts just while connected, so the waiting note doesn't appear during connecting
  // or after the end.
  const isAlone = connectionState === 'connected' && !call.isRemoteUserPresent;
  // Its bill comes a moment later, and moves nothing then.
  const isPaid = call.role === 'caller' && !consultation && isRunning;

  // The billed duration is passed on once the order has a start, and null before that, so a 0 from
  // an unstarted order isn't taken for a measured time. Step length is turned from minutes into
  // seconds, 5 becoming 300, and stays undefined without a rule. When the session has no server
  // time for the consultation, the app's own estimate of it is used.
  return (
    <CallClock
      isCallTimerRunning={isRunning}
      sessionId={call.sessionId}
      fallbackCallStartedAtTimestamp={call.callStartedAtTimestamp}
      serverNow={clientHints?.serverNow}
      billingVoiceDurationSeconds={order?.startedAt ? settlementSnapshot?.voiceDurationSec : null}
      billingCallStartedAt={order?.startedAt}
      remainingStepSeconds={clientHints?.remainingStepSeconds}
      stepEndsAt={clientHints?.currentStepEndsAt}
      stepDurationSeconds={ruleSnapshot?.stepMinutes && ruleSnapshot.stepMinutes * 60}
    >
      <View style={[roomStyles.row, styles.line]}>
        {consultation && (
          <View style={roomStyles.shrinks}>
            <NewcomerConsultationRoomStatus
              consultation={consultation}
              serverNow={consultationServerNow ?? new Date(getServerTime()).toISOString()}
              onFinalMinute={() => trackNewcomerConsultation('final_minute', { sessionId: call.sessionId })}
            />
          </View>
        )}
        <View
          role="timer"
          aria-label={t('meta.callTimer')}
          style={[roomStyles.card, roomStyles.row, styles.timer]}
        >
          <View style={[styles.dot, !isRunning && styles.stopped]} />
          <CallTimerText />
        </View>
      </View>
      {(isPaid || billingState || isAlone) && (
        <View style={[styles.notes, isPaid && styles.bill]}>
          {billingState && <BillingHints billingState={billingState} />}
          {isAlone && (
            <View style={roomStyles.card} testID="realtime-call-room-waiting">
              <Text aria-live="polite" variant="footnote" style={roomStyles.text}>
                {t('status.waitingTitle')}
              </Text>
            </View>
          )}
        </View>
      )}
    </CallClock>
  );
}

/**
 * The auto margin keeps the timer at the right edge even when no consultation status stands to its
 * left. The bill's 70 is a minimum, so longer hints can still grow beyond the space held for them.
 */
const styles = StyleSheet.create({
  line: { alignItems: 'flex-start' },
  timer: { marginLeft: 'auto', paddingVertical: 4, paddingRight: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: CALL_COLORS.live },
  notes: { gap: 8 },
  bill: { minHeight: 70 },
  stopped: { backgroundColor: CALL_COLORS.soft },
});
