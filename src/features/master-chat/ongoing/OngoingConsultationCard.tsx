/*
 * Draws one ongoing consultation as a pressable card with the master's picture, name, status and a
 * line of text. The state decides the parts: one that waits for the first reply shows a pending
 * status, an active text consultation shows the time left and the unread badge, and a voice one
 * shows neither. TimeLeft works out the remaining time from the server's clock and redraws itself
 * on a timer, so the rest of the card isn't rendered again for it. Both kinds of status share the
 * same small layout.
 */
import type { OngoingConsultationItem } from '@orlavo/shared-types/order';
import { useEffect, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { systemClock } from '@/core/time/clock';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph, type GlyphShapes } from '@/ui/pictures/Glyph';
import { chatbubbleEllipsesOutline } from '@/ui/pictures/glyphs/chatbubble-ellipses-outline';
import { hourglassOutline } from '@/ui/pictures/glyphs/hourglass-outline';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { UnreadBadge } from '@/ui/text/UnreadBadge';
import { formatConsultationTimeLeft } from './ongoing-rules';

/**
 * The label counts whole minutes, so a redraw every 30 seconds keeps it no more than about half a
 * minute behind.
 */
const REDRAW_MS = 30_000;
const ONLINE_GREEN = '#14D143';
/**
 * The text for each state when there is no preview. The values are endings of ongoingConsultations
 * translation keys.
 */
const BODY = {
  waiting_first_reply: 'waitingBody',
  text_active: 'textActiveBody',
  voice_active: 'voiceActive',
} as const;

interface CardProps {
  item: OngoingConsultationItem;
  onPress: () => void;
  /**
   * Takes precedence over the preview text that the item itself carries.
   */
  previewText?: string | null;
  /**
   * The server's time when it answered. Together with serverReceivedAtMs it lets the time left be
   * counted without relying on the device's clock being right.
   */
  serverNow: string;
  /**
   * When the answer arrived, on the device's clock. Without it no time counts as passed since the
   * answer, so the time left stands still until a new serverNow comes.
   */
  serverReceivedAtMs?: number;
  unreadCount?: number;
}

export function OngoingConsultationCard({
  item,
  onPress,
  previewText,
  serverNow,
  serverReceivedAtMs,
  unreadCount = 0,
}: CardProps) {
  const { t } = useTranslation('party');
  const { state, orderId, consultationEndsAt } = item;
  // Is false for a voice consultation, which then shows the text for its state. For a text one, an
  // empty or missing previewText falls back to the item's own, and after that to the text for the
  // state.
  const preview = item.type === 'text' && (previewText || item.previewText);
  return (
    <Pressable
      role="button"
      analytics={{
        name: 'ongoing-consultations.list.open_consultation',
        params: { order_id: orderId, consultation_type: item.type },
      }}
      onPress={onPress}
      style={styles.card}
      testID={`ongoing-consultation-card-${orderId}`}
    >
      <View style={styles.avatar}>
        <RemotePicture url={item.avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
        {item.masterOnline && <View style={styles.dot} />}
      </View>
      <View style={styles.facts}>
        <View style={[styles.row, styles.top]}>
          <Text variant="subhead" weight="semiBold" numberOfLines={1} style={styles.name}>
            {item.masterName}
          </Text>
          {state === 'waiting_first_reply' && (
            <Status
              state={state}
              icon={chatbubbleEllipsesOutline}
              text={t('ongoingConsultations.firstReplyPending')}
            />
          )}
          {state === 'text_active' && consultationEndsAt && (
            <TimeLeft endsAt={consultationEndsAt} serverNow={serverNow} receivedAtMs={serverReceivedAtMs} />
          )}
        </View>
        <View style={styles.row}>
          <Text variant="footnote" numberOfLines={2} style={styles.body}>
            {preview || t(`ongoingConsultations.${BODY[state]}`)}
          </Text>
          {state === 'text_active' && (
            <UnreadBadge count={unreadCount} testID="ongoing-consultation-unread-badge" />
          )}
        </View>
      </View>
    </Pressable>
  );
}

function TimeLeft({
  endsAt,
  serverNow,
  receivedAtMs,
}: {
  endsAt: string;
  serverNow: string;
  receivedAtMs?: number;
}) {
  const { t } = useTranslation('party');
  // The number itself is never read; raising it only forces a render, in which systemClock.now()
  // is read afresh.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // The return value of every goes to React as the effect's cleanup, so it must stay the result of
  // the arrow function.
  useEffect(() => systemClock.every(REDRAW_MS, redraw), []);
  // An end 90 minutes ahead gives 1 hour and 30 minutes; one that has passed gives 0 and 0.
  const { hours, minutes } = formatConsultationTimeLeft(endsAt, serverNow, systemClock.now(), receivedAtMs);
  return (
    <Status
      state="text_active"
      icon={hourglassOutline}
      text={t('ongoingConsultations.timeLeft', { hours: String(hours), minutes: String(minutes) })}
    />
  );
}

const Status = ({ state, icon, text }: { state: string; icon: GlyphShapes; text: string }) => (
  <View style={styles.row} testID={`ongoing-consultation-status-${state}`}>
    <Glyph of={icon} size={13} color={PALETTE.brand} />
    <Text variant="caption1" style={styles.status}>
      {text}
    </Text>
  </View>
);

/**
 * The avatar style serves both the box and the picture inside it, so the dot's absolute position
 * is measured from the picture's corner. The minWidth of 0 on facts lets long names and messages
 * shrink instead of pushing the card wider.
 */
const styles = StyleSheet.create({
  card: { padding: 14, flexDirection: 'row', gap: 12, borderRadius: 20, backgroundColor: PALETTE.white },
  avatar: { width: 52, height: 52, borderRadius: 26 },
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 13,
    height: 13,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: PALETTE.white,
    backgroundColor: ONLINE_GREEN,
  },
  facts: { flex: 1, minWidth: 0, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  top: { flexWrap: 'wrap', justifyContent: 'space-between' },
  name: { flexShrink: 1, color: PALETTE.ink },
  status: { color: PALETTE.brand },
  body: { flex: 1, color: PALETTE.inkMuted },
});
