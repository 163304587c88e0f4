/*
 * Shows a small status card in the consultation room, with its look and wording chosen from the
 * phase and the free time left. The countdown runs on the server's deadline during the free phase,
 * and its remaining time decides when the card switches to the final minute. At that switch an
 * effect tells the parent, once for each free end time.
 */
import type { realtimeCallConsultationSchema } from '@orlavo/shared-types/realtime-call';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { z } from 'zod';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { cardOutline } from '@/ui/pictures/glyphs/card-outline';
import { gift } from '@/ui/pictures/glyphs/gift';
import { Text } from '@/ui/text/Text';
import { getFreeDurationMinutes, isFinalFreeMinute } from './free-time';
import { useServerDeadlineCountdown } from './use-server-deadline-countdown';

/**
 * The keys are also the kinds StatusCard accepts, so a look added here becomes a valid kind at
 * once. The paid card repeats one colour, which makes its gradient a flat fill.
 */
const CARDS = {
  paid: { colors: ['#12513C', '#12513C'], icon: cardOutline, testID: 'newcomer-room-paid-status' },
  free: { colors: ['#43306E', '#2A2148'], icon: gift, testID: 'newcomer-room-free-status' },
  finalMinute: { colors: ['#7A2BE8', PALETTE.rose], icon: gift, testID: 'newcomer-room-final-minute' },
};

interface RoomStatusProps {
  consultation: z.infer<typeof realtimeCallConsultationSchema>;
  serverNow: string;
  onFinalMinute?: () => void;
}

export function NewcomerConsultationRoomStatus({ consultation, serverNow, onFinalMinute }: RoomStatusProps) {
  const { t } = useTranslation('newcomerConsultation');
  const { phase, freeEndsAt } = consultation;
  // Outside free_active the deadline is null and the countdown reads 0, which does not count as
  // the final minute. A call that still awaits its connection therefore gets the free card.
  const { remainingMs } = useServerDeadlineCountdown({
    deadlineAt: phase === 'free_active' ? freeEndsAt : null,
    serverNow,
  });
  const isFinalMinute = isFinalFreeMinute(remainingMs);

  // Holds the end time already reported. Without it, a parent that passes a new onFinalMinute
  // function on each render would be called again each time; a changed freeEndsAt may be reported
  // anew. It is a ref because changing it needs no render.
  const reportedEnd = useRef<string | null>(null);
  useEffect(() => {
    if (!isFinalMinute || reportedEnd.current === freeEndsAt) return;
    reportedEnd.current = freeEndsAt;
    onFinalMinute?.();
  }, [isFinalMinute, freeEndsAt, onFinalMinute]);

  // These returns stand below the hooks because React needs the same hooks to run on each render,
  // whatever the phase.
  if (phase === 'continuation_decision' || phase === 'ended') return null;
  if (phase === 'paid_active') return <StatusCard kind="paid" title={t('roomStatus.paid')} />;
  return (
    <StatusCard
      kind={isFinalMinute ? 'finalMinute' : 'free'}
      title={
        isFinalMinute
          ? t('roomStatus.finalMinute')
          : t('roomStatus.freeTitle', { count: getFreeDurationMinutes(consultation) })
      }
      subtitle={t(phase === 'awaiting_connection' ? 'roomStatus.awaiting' : 'roomStatus.freeSubtitle')}
    />
  );
}

/**
 * The paid card has no subtitle and no circle behind its icon; a style of false is ignored by
 * React Native.
 */
function StatusCard({
  kind,
  title,
  subtitle,
}: {
  kind: keyof typeof CARDS;
  title: string;
  subtitle?: string;
}) {
  const { colors, icon, testID } = CARDS[kind];
  return (
    <Gradient colors={colors} style={styles.card} testID={testID}>
      <View style={kind !== 'paid' && styles.circle}>
        <Glyph of={icon} size={16} color={PALETTE.white} />
      </View>
      <View style={styles.texts}>
        <Text variant="footnote" weight="semiBold" style={styles.text}>
          {title}
        </Text>
        {subtitle ? (
          <Text variant="caption2" style={styles.text}>
            {subtitle}
          </Text>
        ) : null}
      </View>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    paddingVertical: 6,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 14,
  },
  circle: { padding: 6, borderRadius: 14, backgroundColor: 'rgba(255, 255, 255, 0.18)' },
  texts: { flexShrink: 1 },
  text: { color: PALETTE.white },
});
