import { Image, StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { useBillingStore } from '@/store/billing.store';
import { PALETTE } from '@/ui/look/colors';
import { Coin } from '@/ui/pictures/Coin';
import { paymentImages } from '@/ui/pictures/images/payment-images';
import { StateAction } from '@/ui/states/StateAction';
import { Text } from '@/ui/text/Text';

// Without `onRetry`, the page says elsewhere that the server is out of reach.
export function BalanceCard({ onRetry }: { onRetry?: () => void }) {
  const { t } = useTranslation('home');
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  const hasFailed = useBillingStore((state) => !state.bootstrapData && state.bootstrapStatus === 'error');
  return (
    <View style={styles.card}>
      <Image source={paymentImages.balanceBackground} resizeMode="cover" style={styles.ground} />
      <View style={styles.texts}>
        <Text variant="subhead" weight="medium" style={styles.deep}>
          {t('payment.totalBalance')}
        </Text>
        {hasFailed && onRetry ? (
          <>
            <Text role="alert" variant="footnote" weight="regular" style={styles.deep}>
              {t('payment.balanceError')}
            </Text>
            <StateAction
              compact
              analytics="payment.my_wallet.retry_balance"
              label={t('payment.retry')}
              onPress={onRetry}
            />
          </>
        ) : (
          <View style={styles.amount}>
            <Coin style={styles.coin} />
            <Text
              variant="largeTitle"
              weight="semiBold"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.5}
              style={[styles.deep, styles.balance]}
              testID="wallet-balance"
            >
              {coins === undefined ? '–' : formatCoins(coins)}
            </Text>
          </View>
        )}
      </View>
      <Image source={paymentImages.walletBalanceMascot} resizeMode="contain" style={styles.mascot} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 140, flexDirection: 'row', alignItems: 'center', borderRadius: 20, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  texts: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 6, paddingLeft: 20, paddingVertical: 16 },
  amount: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  coin: { width: 30, height: 30 },
  deep: { color: PALETTE.brandDeep },
  balance: { flexShrink: 1, lineHeight: 48 },
  mascot: { width: 110, height: 110, marginRight: 12 },
});
