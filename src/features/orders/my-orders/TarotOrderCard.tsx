/*
 * Draws one purchased tarot pack: head, product line, three quantity figures and date. The
 * quantities are shown as the order item holds them, with no sums done here, so purchased, used
 * and remaining agree only as far as the item does. The card has no press handling of its own.
 */
import type { TarotPackOrderListItem } from '@orlavo/shared-types/tarot';
import { Image, StyleSheet, View } from 'react-native';
import { formatOrderDate } from '@/core/time/format-order-date';
import { tarotBillingImages } from '@/features/tarot/public/billing-images';
import { useTranslation } from '@/i18n';
import { Card } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { cardStyles } from '../order-parts';
import { OrderHead } from './OrderHead';

export function TarotOrderCard({ order }: { order: TarotPackOrderListItem }) {
  const { t, i18n } = useTranslation('profile');
  // Whatever isn't 'active' counts as used up, for the text as well as the tag variant.
  const isInUse = order.usageStatus === 'active';
  // When displayOrderNo is missing, the purchase id stands in for it. The tag is nested inside the
  // name's Text so that both flow as one line and are cut together. The reserved line appears only
  // for a quantity above 0.
  return (
    <Card style={styles.card}>
      <OrderHead
        number={order.displayOrderNo ?? order.purchaseId}
        status={t(`myOrders.tarot.status.${isInUse ? 'inUse' : 'usedUp'}`)}
        variant={isInUse ? 'default' : 'muted'}
      />
      <View style={cardStyles.row}>
        <Image source={tarotBillingImages.packCardBack} resizeMode="contain" style={styles.pack} />
        <View style={[cardStyles.wide, styles.product]}>
          <Text variant="subhead" weight="semiBold" numberOfLines={1} style={cardStyles.ink}>
            <Text variant="subhead" weight="semiBold" style={styles.accent}>
              {t('myOrders.tarot.tag')}
            </Text>{' '}
            · {order.packName}
          </Text>
          <CoinAmount amount={order.coinAmount} />
          {order.reservedQuantity > 0 && (
            <Text variant="caption1" weight="regular" style={cardStyles.muted}>
              {t('myOrders.tarot.reserved', { count: order.reservedQuantity })}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.metrics}>
        <TarotMetric label={t('myOrders.tarot.purchased')} value={order.grantedQuantity} />
        <View style={styles.divider} />
        <TarotMetric label={t('myOrders.tarot.used')} value={order.consumedQuantity} />
        <View style={styles.divider} />
        <TarotMetric label={t('myOrders.tarot.remaining')} value={order.availableQuantity} emphasized />
      </View>
      <Text variant="caption1" weight="regular" style={cardStyles.muted}>
        {formatOrderDate(order.createdAt, i18n.language)}
      </Text>
    </Card>
  );
}

/**
 * TarotOrderCard can use this const from above its declaration because it reads it only when
 * rendering, after the module has loaded.
 */
const TarotMetric = ({
  label,
  value,
  emphasized,
}: {
  label: string;
  value: number;
  emphasized?: boolean;
}) => (
  <View style={styles.metric}>
    <Text variant="callout" weight="semiBold" style={emphasized ? styles.accent : cardStyles.ink}>
      {value}
    </Text>
    <Text variant="caption1" weight="regular" style={cardStyles.muted}>
      {label}
    </Text>
  </View>
);

/**
 * The divider sets no height: a row stretches its children by default, so it grows as tall as the
 * metrics beside it. With flex 1 each, the metrics share the remaining width equally.
 */
const styles = StyleSheet.create({
  card: { gap: 10, paddingTop: 12 },
  pack: { width: 51, height: 76 },
  product: { gap: 4 },
  accent: { color: PALETTE.brand },
  metrics: { flexDirection: 'row', paddingVertical: 10, borderRadius: 14, backgroundColor: PALETTE.page },
  metric: { flex: 1, alignItems: 'center' },
  divider: { width: StyleSheet.hairlineWidth, backgroundColor: PALETTE.edge },
});
