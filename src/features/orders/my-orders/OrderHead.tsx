/*
 * Heads an order card with its number on the left and a status tag on the right, both already
 * chosen by the calling card.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { StatusTag, type StatusTagVariant } from '@/ui/text/StatusTag';
import { Text } from '@/ui/text/Text';
import { cardStyles } from '../order-parts';

export function OrderHead({
  number,
  status,
  variant,
}: {
  number: string;
  status: string;
  variant: StatusTagVariant;
}) {
  const { t } = useTranslation('profile');
  // The number takes the free width, which pushes the tag to the right edge.
  return (
    <View style={cardStyles.row}>
      <Text
        variant="caption2"
        weight="regular"
        style={[cardStyles.wide, cardStyles.muted]}
        testID="my-order-number"
      >
        {t('myOrders.orderNumber')} {number}
      </Text>
      <StatusTag variant={variant}>{status}</StatusTag>
    </View>
  );
}
