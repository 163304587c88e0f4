/*
 * Draws a banner that floats over the screen for an order still waiting for its first reply, with
 * the customer, the time left and a close button. Its only changing value of its own is the
 * countdown to the deadline; the caller chooses the order and decides what opening and dismissing
 * do. Both actions pass through withoutSecondTap and report the order's id to analytics.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isolateText } from '@/core/text/isolate-text';
import { useCountdown } from '@/core/time/countdown';
import { formatTimeLeft } from '@/core/time/duration';
import { useTranslation } from '@/i18n';
import { withoutSecondTap } from '@/platform/modal';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chatbubbleEllipsesOutline } from '@/ui/pictures/glyphs/chatbubble-ellipses-outline';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { close } from '@/ui/pictures/glyphs/close';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * The distance below the safe area: with a top inset of 47 the banner starts at 103. The inbox
 * relies on this gap to keep its filter button reachable, so a smaller value could cover it.
 */
const TOP_OFFSET = 56;

export interface PendingOrderBannerProps {
  /**
   * Used only for the analytics parameters; the callbacks don't receive it, so the caller must
   * already know which order they concern.
   */
  orderId: string;
  customerName: string;
  // On the device's clock.
  deadline: number;
  /**
   * A number above 1 takes the place of the chevron; with 1 or less the chevron shows.
   */
  count: number;
  onOpen: () => void;
  onDismiss: () => void;
}

export function PendingOrderBanner({
  orderId,
  customerName,
  deadline,
  count,
  onOpen,
  onDismiss,
}: PendingOrderBannerProps) {
  const { t } = useTranslation('masterChat');
  // The close button borrows its label from the embedded browser's texts, so a change to that
  // translation is heard here as well.
  const { t: common } = useTranslation('common');
  const { top } = useSafeAreaInsets();
  const seconds = useCountdown(deadline);
  // Builds the event for one button: 'open' gives master_chat.pending_order_banner.open with the
  // order's id.
  const analytics = (action: string) => ({
    name: `master_chat.pending_order_banner.${action}`,
    params: { order_id: orderId },
  });

  // The two buttons are siblings, not nested, so a press on close doesn't open the order too.
  return (
    <View style={[styles.banner, { top: top + TOP_OFFSET }]} testID="pending-order-banner">
      <Pressable
        role="button"
        analytics={analytics('open')}
        onPress={withoutSecondTap(onOpen)}
        style={styles.body}
      >
        <View style={styles.icon}>
          <Glyph of={chatbubbleEllipsesOutline} size={20} color={PALETTE.white} />
        </View>
        <View style={styles.texts}>
          <Text role="status" variant="footnote" weight="semiBold" style={styles.title}>
            {t('pendingOrderBanner.title')}
          </Text>
          <Text role="status" variant="caption1" numberOfLines={1} style={styles.customer}>
            {`${isolateText(customerName)} · ${t('pendingOrderBanner.consultationType')}`}
          </Text>
          <Text variant="caption1" weight="medium" style={styles.time}>
            {t('pendingOrderBanner.firstReplyRemaining', { time: formatTimeLeft(seconds) })}
          </Text>
        </View>
        {count > 1 ? (
          <Text variant="caption1" weight="semiBold" style={styles.count} testID="pending-order-count">
            {count}
          </Text>
        ) : (
          <Glyph of={chevronForward} size={18} color={PALETTE.inkMuted} />
        )}
      </Pressable>
      <Pressable
        role="button"
        aria-label={common('embeddedBrowser.actions.close')}
        analytics={analytics('dismiss')}
        tapGroup="pending-order-banner"
        onPress={withoutSecondTap(onDismiss)}
        style={styles.close}
      >
        <Glyph of={close} size={18} color={PALETTE.inkMuted} />
      </Pressable>
    </View>
  );
}

/**
 * The absolute position keeps the banner from pushing other content down, and zIndex lifts it
 * above its siblings. Tabular figures have equal widths, so the time doesn't shift sideways as it
 * ticks. The count's radius of 11 is half its minimum width of 22, which keeps a single digit in a
 * rounded badge.
 */
const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 12,
    right: 12,
    zIndex: 400,
    flexDirection: 'row',
    borderRadius: 18,
    borderWidth: 1,
    borderColor: PALETTE.brandLight,
    backgroundColor: PALETTE.white,
    boxShadow: '0 8px 24px rgba(75, 28, 156, 0.22)',
  },
  body: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 10,
    paddingLeft: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  icon: { padding: 8, borderRadius: 18, backgroundColor: PALETTE.brand },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { color: PALETTE.ink, lineHeight: 18 },
  customer: { color: PALETTE.inkMuted },
  time: { color: PALETTE.rose, fontVariant: ['tabular-nums'] },
  count: {
    minWidth: 22,
    paddingVertical: 3,
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderRadius: 11,
    color: PALETTE.white,
    backgroundColor: PALETTE.rose,
    textAlign: 'center',
  },
  close: { width: 44, alignItems: 'center', justifyContent: 'center' },
});
