/*
 * Shows the recharge action and its price on one gradient button. The price has a colour of its
 * own, and the spoken label names it too.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { RECHARGE_TAP_GROUP } from './NativePaymentMethodSheet';

const PRICE_COLOR = '#FFF1B8';

interface RechargeButtonProps {
  analytics: string;
  price: string;
  disabled: boolean;
  loading: boolean;
  onPress: () => void;
}

/**
 * All props but the price pass through to the gradient button. The disabled flag is also read
 * here: without the price style, a disabled button shows the price in the label's white.
 */
export function RechargeButton({ price, ...button }: RechargeButtonProps) {
  const { t } = useTranslation('home');
  return (
    <GradientActionButton
      {...button}
      accessibilityLabel={t('payment.ctaA11y', { price })}
      tapGroup={RECHARGE_TAP_GROUP}
    >
      <Text weight="semiBold" style={styles.label}>
        {`${t('payment.rechargeNow')}   `}
        <Text weight="semiBold" style={[styles.label, !button.disabled && styles.price]}>
          {price}
        </Text>
      </Text>
    </GradientActionButton>
  );
}

const styles = StyleSheet.create({
  label: { color: PALETTE.white, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  price: { color: PRICE_COLOR },
});
