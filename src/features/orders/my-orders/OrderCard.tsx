/*
 * Draws one consultation order and offers up to two ways out of it: the whole card and an action
 * button. The two routes are worked out separately, so a completed text order with the 'rate'
 * action opens the plain chat from the card and the review from the button. Either may be absent.
 * Navigation itself is left to the caller through onOpen.
 */
import type { Href } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { formatOrderDate } from '@/core/time/format-order-date';
import { useTranslation } from '@/i18n';
import { Card } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { BenefitTag, cardStyles, OrderAvatar } from '../order-parts';
import { getConsultationCardRoute, type MyOrderView } from '../order-views';
import { OrderHead } from './OrderHead';

const TAGS = { inProcess: 'default', completed: 'success', cancelled: 'muted' } as const;

export function OrderCard({ order, onOpen }: { order: MyOrderView; onOpen: (route: Href) => void }) {
  const { t, i18n } = useTranslation('profile');
  const { id, status, action, actionRoute } = order;
  // Null for cancelled orders, for voice calls and for in-process orders whose action isn't
  // 'enter'; the card is then not pressable. Hence a route with a status other than completed
  // means in process, which the analytics names and test ids below rely on.
  const cardRoute = getConsultationCardRoute(order);
  const service = t(`myOrders.service.${order.serviceType}`);
  // The key is set when the server sent one of its no-master texts, which is then replaced by a
  // translated one.
  const masterName = order.masterNameKey ? t(order.masterNameKey) : order.masterName;
  // Later siblings are drawn on top, so the button has to come after the full-card press area, or
  // its taps would go to the card. An action without a route, as on a voice order with 'enter',
  // leaves the button visible but dimmed and disabled.
  return (
    <Card style={styles.card}>
      <OrderHead
        number={order.displayOrderNo ?? id}
        status={t(`myOrders.status.${status}`)}
        variant={TAGS[status]}
      />
      <View style={cardStyles.row}>
        <OrderAvatar avatarUrl={order.avatarUrl} />
        <View style={cardStyles.wide}>
          <Text variant="subhead" weight="semiBold" style={cardStyles.ink}>
            {service}
          </Text>
          <Text variant="footnote" weight="regular" numberOfLines={1} style={cardStyles.muted}>
            {masterName}
          </Text>
        </View>
        <CoinAmount amount={order.amount} decimals={2} />
      </View>
      {order.programType === 'newcomer_benefit' && (
        <BenefitTag
          label={t('newcomerConsultation:vouchers.freeConsultation')}
          freeSeconds={order.freeDurationSeconds}
          testID="my-order-newcomer-benefit"
        />
      )}
      <Text
        variant="caption1"
        weight="regular"
        style={[cardStyles.muted, action !== 'none' && styles.besideButton]}
      >
        {formatOrderDate(order.timestamp, i18n.language)}
      </Text>
      {/* The two lie over the card, one over the other: a button can't stand inside a button. */}
      {cardRoute && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${service}, ${masterName}`}
          analytics={`profile.my_orders.open_${status === 'completed' ? 'completed' : 'in_process'}_card`}
          testID={`my-order-${status === 'completed' ? 'completed' : 'in-process'}-card-${id}`}
          onPress={() => onOpen(cardRoute)}
          style={StyleSheet.absoluteFill}
        />
      )}
      {action !== 'none' && (
        <Pressable
          accessibilityRole={actionRoute ? 'button' : undefined}
          analytics="profile.my_orders.open_order_action"
          disabled={!actionRoute}
          hitSlop={6}
          onPress={() => actionRoute && onOpen(actionRoute)}
          style={[styles.button, !actionRoute && styles.dimmed]}
        >
          <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.buttonLabel}>
            {t(`myOrders.actions.${action}`)}
          </Text>
        </Pressable>
      )}
    </Card>
  );
}

const BUTTON_WIDTH = 96;

/**
 * Being absolutely placed, the button takes up no room in the layout. The date line therefore
 * keeps a right margin of the same 96 free for it.
 */
const styles = StyleSheet.create({
  card: { gap: 10, paddingTop: 12 },
  besideButton: { marginVertical: 8, marginRight: BUTTON_WIDTH },
  button: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: BUTTON_WIDTH,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: PALETTE.brand,
  },
  dimmed: { opacity: 0.4 },
  buttonLabel: { color: PALETTE.brand },
});
