/*
 * Draws one notification as a blurred card under a centred line with its day and time. What the
 * card holds is built once as `lines` and then wrapped either in a button or, without `onPress`,
 * in a plain group that is read out as one element. The end of the title line shows the spinner
 * before the chevron, and the chevron before the unread dot. There is no state here: whether it is
 * read or opening follows from the props alone.
 */
import { StyleSheet, View } from 'react-native';
import { getDayKey } from '@/core/time/day-key';
import { formatDate } from '@/core/time/format-date';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { PALETTE } from '../look/colors';
import { Glyph, type GlyphShapes } from '../pictures/Glyph';
import { chevronForward } from '../pictures/glyphs/chevron-forward';
import { type AnalyticsId, Pressable } from '../press/Pressable';
import { ActivityIndicator } from '../states/ActivityIndicator';
import { Text } from '../text/Text';

/**
 * Only the time is asked for here, because the day is written apart from it, from `getDayKey`.
 */
const TIME = { hour: 'numeric', minute: '2-digit' } as const;

interface NotificationListCardProps {
  title: string;
  body: string;
  /**
   * Whatever `new Date` can parse. Otherwise the line above the card is left out, and the card
   * itself still appears.
   */
  createdAt: string;
  isRead: boolean;
  unreadLabel: string;
  // What it is about.
  glyph?: GlyphShapes;
  showChevron?: boolean;
  analytics?: AnalyticsId;
  /**
   * Handed on only to the button, so like `analytics` it has no effect without `onPress`.
   */
  disabled?: boolean;
  // It has been pressed, and what it leads to is on its way.
  isOpening?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
}

/**
 * `press` gathers whatever isn't named here and is spread onto the button, so a new prop that is
 * meant for the card alone has to be named in this list.
 */
export function NotificationListCard({
  title,
  body,
  createdAt,
  isRead,
  unreadLabel,
  glyph,
  showChevron = false,
  isOpening = false,
  accessibilityLabel = `${title}: ${body}`,
  ...press
}: NotificationListCardProps) {
  const { i18n } = useTranslation();
  const date = new Date(createdAt);
  // A string that can't be parsed doesn't throw but gives a date whose time is NaN, so this is
  // tested before anything is formatted.
  const isDated = !Number.isNaN(date.getTime());
  // Used in one of two places: on the title line, or beside the body if there is a chevron. While
  // an unread card is opening, it therefore stays visible with a chevron and gives way to the
  // spinner without one.
  const dot = !isRead && (
    <View role="img" accessibilityLabel={unreadLabel} style={styles.dot} testID="notification-unread" />
  );
  // The blur comes first, so that the translucent face is drawn over it.
  const lines = (
    <>
      <Blur intensity={15} tint="light" style={StyleSheet.absoluteFill} />
      <View style={styles.face}>
        {glyph && (
          <View style={styles.disc}>
            <Glyph of={glyph} size={20} color={PALETTE.brand} />
          </View>
        )}
        <View style={styles.words}>
          <View style={styles.line}>
            <Text variant="callout" weight="medium" numberOfLines={1} style={styles.title}>
              {/* Without the blank, a browser reads the title and the body as one word. */}
              {`${title} `}
            </Text>
            {isOpening ? (
              <ActivityIndicator size="small" color={PALETTE.brand} />
            ) : showChevron ? (
              <Glyph of={chevronForward} size={20} color={PALETTE.greyViolet} />
            ) : (
              dot
            )}
          </View>
          <View style={styles.line}>
            {/* Few notifications can be read anywhere else. */}
            <Text variant="footnote" weight="regular" numberOfLines={6} style={styles.body}>
              {body}
            </Text>
            {showChevron && dot}
          </View>
        </View>
      </View>
    </>
  );
  return (
    <View style={styles.entry}>
      {isDated && (
        <View style={styles.moment}>
          <Text variant="caption1" weight="regular" style={styles.day}>
            {getDayKey(date).replaceAll('-', '/')}
          </Text>
          <Text variant="caption1" weight="regular" style={styles.day}>
            {formatDate(date, i18n.language, TIME)}
          </Text>
        </View>
      )}
      {press.onPress ? (
        <Pressable
          {...press}
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          style={styles.card}
        >
          {lines}
        </Pressable>
      ) : (
        <View accessible role="group" accessibilityLabel={accessibilityLabel} style={styles.card}>
          {lines}
        </View>
      )}
    </View>
  );
}

/**
 * `overflow` on the card cuts the blur to the round corners. The dot is 8 wide with 6 on either
 * side, 20 in all like the chevron, so both take the same room.
 */
const styles = StyleSheet.create({
  entry: { gap: 8 },
  moment: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  day: { color: PALETTE.inkMuted, textAlign: 'center' },
  card: { borderRadius: 16, overflow: 'hidden' },
  face: {
    minHeight: 81,
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.72)',
  },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: PALETTE.brandTint,
  },
  words: { flex: 1, minWidth: 0, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, color: PALETTE.ink },
  body: { flex: 1, color: PALETTE.inkMuted },
  dot: { width: 8, height: 8, marginHorizontal: 6, borderRadius: 4, backgroundColor: PALETTE.pink },
});
