/*
 * Draws one order row for a master, as a text chat card or a voice call card. Both open with the
 * same customer header and end with an amount. The text card adds the last message and an action
 * button, and hands the chosen route to its caller instead of navigating itself. The voice card
 * has no button, but swaps in benefit wording and a subsidy for newcomer orders.
 */
import type { Href } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { Card } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { commonIcons } from '@/ui/pictures/images/common-icons';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { StatusTag } from '@/ui/text/StatusTag';
import { Text } from '@/ui/text/Text';
import { UnreadBadge } from '@/ui/text/UnreadBadge';
import { BenefitTag, cardStyles, OrderAvatar } from '../order-parts';
import type { MasterOrderRow } from '../order-views';
import { formatTimeAgo } from '../time-ago';

/**
 * Keyed by the view status from order-views, so a paid order arrives here as inProcess.
 */
const TAGS = { inProcess: 'padding', completed: 'success', cancelled: 'muted' } as const;

/**
 * Takes a row that withChatPreviews has already filled, since the unread count comes from there.
 * Voice orders have no chat route and so carry a count of 0 into the badge.
 */
function Customer({ order, showOnlineDot }: { order: MasterOrderRow; showOnlineDot?: boolean }) {
  const { t, i18n } = useTranslation('master');
  return (
    <View style={cardStyles.row}>
      <OrderAvatar avatarUrl={order.avatarUrl} showOnlineDot={showOnlineDot} />
      <View style={cardStyles.wide}>
        <View style={styles.line}>
          <Text variant="subhead" weight="semiBold" numberOfLines={1} style={styles.name}>
            {order.customerName}
          </Text>
          <UnreadBadge count={order.unreadCount} testID="master-text-order-unread-badge" />
        </View>
        <View style={styles.line}>
          <commonIcons.history width={12} color={PALETTE.grey} />
          <Text variant="caption1" weight="regular" numberOfLines={1} style={cardStyles.muted}>
            {formatTimeAgo(order.timestamp, i18n.language)}
          </Text>
        </View>
      </View>
      <StatusTag variant={TAGS[order.status]}>{t(`masterOrders.status.${order.status}`)}</StatusTag>
    </View>
  );
}

export function MasterTextOrderCard({
  order,
  onPressAction,
}: {
  order: MasterOrderRow;
  onPressAction: (route: Href) => void;
}) {
  const { t } = useTranslation('master');
  // As a const, actionRoute stays narrowed to non-null inside the press handler.
  const { action, actionRoute, lastMessageText } = order;
  // An empty message is skipped just like null, so no blank bubble appears. The button needs both
  // an action and a route: a cancelled text order can still have its route, but its action is
  // 'none'.
  return (
    <Card>
      <Customer order={order} showOnlineDot={order.customerOnlineStatus === 'online'} />
      {lastMessageText ? (
        <View style={styles.bubble}>
          <Text variant="footnote" weight="regular" numberOfLines={5} style={cardStyles.ink}>
            {lastMessageText}
          </Text>
        </View>
      ) : null}
      <View style={styles.footer}>
        <View style={[styles.total, styles.footer]}>
          <Text variant="footnote" weight="regular" style={cardStyles.muted}>
            {t('masterOrders.total')}
          </Text>
          <CoinAmount amount={order.amount} decimals={2} />
        </View>
        {action !== 'none' && actionRoute && (
          <View style={styles.action} testID="master-text-order-action-frame">
            <OrlavoButton
              variant="theme"
              size="small"
              analytics="master.master_orders.open_text_order"
              hitSlop={6}
              onPress={() => onPressAction(actionRoute)}
            >
              {t(`masterOrders.actions.${action}`)}
            </OrlavoButton>
          </View>
        )}
      </View>
    </Card>
  );
}

export function MasterVoiceOrderCard({ order }: { order: MasterOrderRow }) {
  const { t } = useTranslation('master');
  const isBenefit = order.programType === 'newcomer_benefit';
  // Stays undefined for ordinary orders, which then show their amount. With ?? below, a subsidy of
  // 0 is kept: for amount 5 and subsidy 0 the card reads 0, where || would give 5.
  const subsidy = isBenefit ? order.masterSubsidyCoins : undefined;
  return (
    <Card>
      <Customer order={order} />
      {isBenefit && order.benefitLabel ? (
        <BenefitTag
          label={order.benefitLabel}
          freeSeconds={order.freeDurationSeconds}
          testID="master-order-newcomer-benefit"
        />
      ) : null}
      <View style={styles.footer}>
        <Text variant="footnote" weight="regular" style={cardStyles.muted}>
          {t(isBenefit ? 'newcomerConsultation:orders.masterSubsidy' : 'masterOrders.total')}
        </Text>
        <CoinAmount amount={subsidy ?? order.amount} decimals={2} />
      </View>
    </Card>
  );
}

/**
 * The name may shrink, so a long one is cut to its single line and leaves room for the unread
 * badge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, color: PALETTE.ink },
  bubble: { padding: 12, borderRadius: 14, borderTopLeftRadius: 4, backgroundColor: PALETTE.page },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  // A long amount goes below its label.
  total: { flexGrow: 1, flexShrink: 1, flexWrap: 'wrap', rowGap: 0 },
  action: { width: 104 },
});
