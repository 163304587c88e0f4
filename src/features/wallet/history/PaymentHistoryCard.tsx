/*
 * Draws one payment of the history: order number and status at the top, then picture, title, coins
 * and time, and below them an explanation and a recheck button where they apply. The texts arrive
 * already translated, apart from the time, which is formatted here. The card holds no state, and
 * whether a check is running comes from the list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { formatHistoryTimestamp, type PaymentHistoryItem } from './history-item';
import { StatusPill } from './StatusPill';

interface PaymentHistoryCardProps {
  item: PaymentHistoryItem;
  orderNumberPrefix: string;
  statusLabel: string;
  title: string;
  /**
   * Left out for statuses that need no explanation.
   */
  description?: string;
  actionLabel: string;
  /**
   * Takes the place of `actionLabel` on the button while `busy`. The accessibility label stays
   * `actionLabel`, and the running check is told through the accessibility state.
   */
  checkingLabel: string;
  // Any order is being checked, this one or another.
  busy: boolean;
  /**
   * Gets the `intentId` of the reconciliation, not the `id` shown as the order number. Whatever it
   * returns is dropped, so it has to deal with its own failures.
   */
  onRecheck: (intentId: string) => unknown;
}

/**
 * `memo` compares the props shallowly. An item must therefore be replaced and not changed in
 * place, or the card keeps showing the old one. A change of `busy` redraws every card it is passed
 * to.
 */
export const PaymentHistoryCard = memo(function PaymentHistoryCard({
  item: { id, coins, status, reconciliation, timestamp, avatarUrl },
  orderNumberPrefix,
  statusLabel,
  title,
  description,
  actionLabel,
  checkingLabel,
  busy,
  onRecheck,
}: PaymentHistoryCardProps) {
  // The recheck button needs a reconciliation that allows it, so an item without one has no
  // button. While busy it stays in place, dimmed and disabled, which keeps the card from changing
  // its shape during a check.
  return (
    <View style={styles.card} testID="payment-history-card">
      <View style={[styles.row, styles.top]}>
        <Text selectable variant="caption1" weight="regular" style={[styles.muted, styles.rest]}>
          {`${orderNumberPrefix} ${id}`}
        </Text>
        <StatusPill status={status} label={statusLabel} />
      </View>
      <View style={styles.row}>
        <RemotePicture url={avatarUrl} fallback={profileImages.avatar} style={styles.avatar} />
        <View style={styles.rest}>
          <View style={styles.line}>
            <Text variant="subhead" weight="medium" style={[styles.ink, styles.rest]}>
              {title}
            </Text>
            <CoinAmount amount={coins} />
          </View>
          {timestamp && (
            <Text variant="caption1" weight="regular" style={styles.muted}>
              {formatHistoryTimestamp(timestamp)}
            </Text>
          )}
        </View>
      </View>
      {description && (
        <Text variant="footnote" weight="regular" style={styles.muted}>
          {description}
        </Text>
      )}
      {reconciliation?.canRecheck && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={actionLabel}
          accessibilityState={{ busy, disabled: busy }}
          analytics="payment.my_wallet_history.recheck_order"
          disabled={busy}
          hitSlop={6}
          onPress={() => void onRecheck(reconciliation.intentId)}
          style={[styles.action, busy && styles.dimmed]}
        >
          <Text variant="footnote" weight="medium" style={styles.actionLabel}>
            {busy ? checkingLabel : actionLabel}
          </Text>
        </Pressable>
      )}
    </View>
  );
});

/**
 * `rest` serves twice: in the top row it gives the order number the space left by the pill, and
 * lower down it does so for the title beside the coins. With `minWidth: 0` a long number wraps and
 * the pill stays inside the card.
 */
const styles = StyleSheet.create({
  card: { gap: 12, borderRadius: 20, padding: 16, backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  top: { paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: PALETTE.brandTint },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  rest: { flex: 1, minWidth: 0 },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  ink: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
  action: {
    alignSelf: 'flex-start',
    borderRadius: 17,
    borderWidth: 1,
    borderColor: PALETTE.brandLight,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  actionLabel: { color: PALETTE.brand },
  dimmed: { opacity: 0.6 },
});
