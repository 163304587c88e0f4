/*
 * Draws one message with what belongs to it: the day, the person's card, the bubble, its
 * translation, delivery note, time and chart button. The row keeps no state, so what it shows
 * follows from the built row and the list's props. On a long press the bubble measures itself and
 * sends its message and frame up, and the list answers with the menu and the highlight. The sender
 * decides the side and the fill, the status the note below.
 */
import type { MasterChatCounterpart } from '@orlavo/shared-types/master-chat';
import { memo, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import {
  buildMessageChartRoute,
  formatMessageChartButtonLabel,
} from '@/features/message-context/public/context';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { planetOutline } from '@/ui/pictures/glyphs/planet-outline';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { BRAND_FILL, FAILED_FILL } from '../fills';
import type { ConsultationStatus } from '../progress';
import type { MasterChatRoomMessage } from '../state/room-message';
import { ConsultationCard } from './ConsultationCard';
import type { OpenMenu } from './menu-place';
import { formatDateDivider, formatMessageTime, type MasterChatRoomRow } from './rows';

/**
 * The route without its empty case, since a message without a route gets no button to press.
 */
export type ChartRoute = NonNullable<ReturnType<typeof buildMessageChartRoute>>;

/**
 * The list keeps the two omitted fields to itself and turns them into isHighlighted and
 * cardStatus.
 */
interface MessageRowProps extends Omit<MasterChatRoomRow, 'id' | 'isLatestCard'> {
  /** Only the latest card follows the consultation. */
  cardStatus: ConsultationStatus | null;
  /**
   * While it is null, the avatar shows a question mark on the brand fill.
   */
  counterpart: MasterChatCounterpart | null;
  /**
   * Undefined or empty text adds nothing below the bubble.
   */
  translation: string | undefined;
  isHighlighted: boolean;
  onMenu: (menu: OpenMenu) => void;
  /** Only the master opens charts. */
  onChart: ((route: ChartRoute) => void) | null;
}

/**
 * The memo compares the props shallowly. A message must therefore be replaced when it changes, as
 * one altered in place wouldn't be drawn again, and the callbacks should stay the same between
 * renders.
 */
export const MessageRow = memo(function MessageRow(row: MessageRowProps) {
  const { t } = useTranslation('party');
  const { message, onChart } = row;
  const { status, context, timestamp } = message;
  const isOwn = message.sender === 'self';
  // Falsy for an own message, for a side that opens no charts, and for a message that yields no
  // route. The button is left out in each of these cases.
  const chart = !isOwn && onChart && buildMessageChartRoute(message);
  const chartLabel = chart && context && formatMessageChartButtonLabel(context, t);
  // The delivery note disappears once the message is sent. A blocked message reads as blocked
  // instead of its status, yet if that status is failed, it keeps the failed color and the alert
  // role.
  return (
    <>
      {row.showDateDivider && <Text style={[styles.note, styles.day]}>{formatDateDivider(timestamp)}</Text>}
      {row.cardProfile && <ConsultationCard profile={row.cardProfile} status={row.cardStatus} />}
      <View style={[styles.row, row.isHighlighted && styles.highlighted]}>
        {!isOwn && <Avatar counterpart={row.counterpart} />}
        <View style={[styles.column, isOwn && styles.ownColumn]}>
          <Bubble message={message} onMenu={row.onMenu} />
          {row.translation && (
            <Text selectable style={styles.translation}>
              {row.translation}
            </Text>
          )}
          {status !== 'sent' && (
            <Text
              role={status === 'failed' ? 'alert' : undefined}
              style={[styles.note, status === 'failed' && styles.failedNote]}
            >
              {t(`detail.textChat.${message.isBlocked ? 'blocked' : status}`)}
            </Text>
          )}
          {row.showTime && <Text style={styles.note}>{formatMessageTime(timestamp)}</Text>}
          {chart && (
            <Pressable
              accessibilityLabel={`${t('detail.textChat.openChartA11y')}: ${chartLabel}`}
              accessibilityRole="button"
              analytics="master-chat.master_chat.open_message_chart"
              hitSlop={6}
              onPress={() => onChart(chart)}
              style={styles.chart}
            >
              <Glyph of={planetOutline} size={16} color={PALETTE.brand} />
              <Text style={styles.chartLabel}>{chartLabel}</Text>
            </Pressable>
          )}
        </View>
      </View>
    </>
  );
});

function Bubble({ message, onMenu }: { message: MasterChatRoomMessage; onMenu: (menu: OpenMenu) => void }) {
  const { t } = useTranslation('party');
  const bubble = useRef<ViewInstance>(null);
  const isOwn = message.sender === 'self';
  // A failed own bubble swaps the brand fill for the danger fill, while a failed one of the peer
  // keeps its white and gets a border.
  const hasFailed = message.status === 'failed';

  function openMenu() {
    // Measured at the press, since scrolling moves the bubble in the window. The measure arrives
    // in a callback, and the menu opens only then. A bubble at y 300 and 40 high, in a window 800
    // high, puts the menu's top at 342. Without a mounted view the frame is null, and the menu
    // opens at half the window's height.
    if (!bubble.current) return onMenu({ message, frame: null });
    bubble.current.measureInWindow((x, y, width, height) =>
      onMenu({ message, frame: { x, y, width, height } }),
    );
  }

  // Shared by both kinds of bubble, which differ in the box around it and the text's color.
  const text = (
    <Text selectable weight="regular" style={[styles.text, isOwn && styles.ownText]}>
      {message.text}
    </Text>
  );
  // A screen reader reaches the menu through the longpress action, which opens it just like the
  // gesture. Its label names the report only for the peer's messages, because the menu offers no
  // report of one's own.
  return (
    <Pressable
      ref={bubble}
      accessibilityActions={[
        { name: 'longpress', label: t(`detail.textChat.messageMenu.${isOwn ? 'copy' : 'report'}`) },
      ]}
      activeOpacity={1}
      onAccessibilityAction={openMenu}
      onLongPress={openMenu}
      style={styles.bubblePlace}
      testID={`master-chat-${message.sender}-message`}
    >
      {isOwn ? (
        <Gradient colors={hasFailed ? FAILED_FILL : BRAND_FILL} style={[styles.bubble, styles.ownBubble]}>
          {text}
        </Gradient>
      ) : (
        <View style={[styles.bubble, styles.peerBubble, hasFailed && styles.failedBubble]}>{text}</View>
      )}
    </Pressable>
  );
}

/**
 * The spread splits the name by code points, so a leading emoji isn't cut in half as it would be
 * by an index into the string. The name anna gives A, and a missing or blank one gives the
 * question mark.
 */
const Avatar = ({ counterpart }: { counterpart: MasterChatCounterpart | null }) => (
  <RemotePicture
    url={counterpart?.avatarUrl}
    style={styles.avatar}
    fallback={
      <Gradient colors={BRAND_FILL} style={[styles.avatar, styles.disc]}>
        <Text style={styles.initial}>{[...(counterpart?.name?.trim() || '?')][0]?.toUpperCase()}</Text>
      </Gradient>
    }
  />
);

/**
 * The row's side gaps are padding, so the highlight reaches both edges of the row. The free space
 * lies across from the sender, 24 on the right for the peer and 48 on the left for oneself, and
 * ownColumn must come after column in the style array to override it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 5 },
  highlighted: { backgroundColor: 'rgba(141, 53, 255, 0.1)' },
  column: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 4, paddingRight: 24 },
  ownColumn: { alignItems: 'flex-end', paddingRight: 0, paddingLeft: 48 },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  disc: { alignItems: 'center', justifyContent: 'center' },
  initial: { color: PALETTE.white, fontSize: 15 },
  bubblePlace: { maxWidth: '100%' },
  bubble: { paddingHorizontal: 14, paddingVertical: 10, borderRadius: 16 },
  ownBubble: { borderBottomRightRadius: 6 },
  peerBubble: { borderTopLeftRadius: 6, backgroundColor: PALETTE.white },
  failedBubble: { borderWidth: 1, borderColor: PALETTE.danger },
  text: { color: PALETTE.ink, fontSize: 14, lineHeight: 21 },
  ownText: { color: PALETTE.white },
  translation: {
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
    color: PALETTE.inkMuted,
    fontSize: 13,
    lineHeight: 20,
  },
  note: { color: PALETTE.inkMuted, fontSize: 11, lineHeight: 16 },
  failedNote: { color: PALETTE.danger },
  day: { paddingVertical: 8, textAlign: 'center' },
  chart: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: PALETTE.brandLight,
    backgroundColor: PALETTE.white,
  },
  chartLabel: { flexShrink: 1, color: PALETTE.brand, fontSize: 12, lineHeight: 18 },
});
