/*
 * Runs the clock hook in one provider and shares its reading through context with the small
 * components that show it. The children come from the parent as the same element on each tick, so
 * React skips them and renders only the context's readers.
 */
import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import {
  type RealtimeCallClockDisplayInput,
  useRealtimeCallClockDisplay,
} from './use-realtime-call-clock-display';

const Display = createContext<ReturnType<typeof useRealtimeCallClockDisplay> | null>(null);

/** The room's one timer. A tick renders what shows its time, and nothing else of the children. */
export function CallClock({ children, ...input }: RealtimeCallClockDisplayInput & { children: ReactNode }) {
  return <Display value={useRealtimeCallClockDisplay(input)}>{children}</Display>;
}

/**
 * Null outside the provider and while no step is known. A step that has run out stays 0, since ??
 * replaces only null and undefined.
 */
export const useStepSecondsLeft = () => use(Display)?.stepSecondsLeft ?? null;

export const CallTimerText = () => (
  <Text variant="footnote" style={[styles.text, styles.timer]} testID="realtime-call-room-call-timer">
    {use(Display)?.callTimerText}
  </Text>
);

export function StepCountdown() {
  const { t } = useTranslation('realtimeCall');
  const value = use(Display)?.billingCountdownValue;
  // An empty text makes the component below render nothing.
  return <BillingStepCountdownText displayText={value ? t('room.billing.timeRemaining', { value }) : ''} />;
}

/** The digits stand in a box of their own, so that the words don't jump. */
export function BillingStepCountdownText({ displayText }: { displayText: string }) {
  if (!displayText) return null;
  // "Left: 01:48" gives the label "Left: " and the digits "01:48". A text that doesn't end in such
  // a time makes exec return null: the whole text becomes the label and the box for digits is left
  // out.
  const [, label = displayText, digits] = /^(.*)(\d\d:\d\d)$/s.exec(displayText) ?? [];
  return (
    <View style={styles.line} testID="realtime-call-room-billing-countdown">
      <Text variant="caption1" style={[styles.text, styles.label]}>
        {label}
      </Text>
      {digits && (
        <Text variant="caption1" style={[styles.text, styles.digits]}>
          {digits}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { color: PALETTE.white, fontVariant: ['tabular-nums'] },
  timer: { minWidth: 44, fontWeight: '600' },
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  label: { flexShrink: 1 },
  digits: { width: 40 },
});
