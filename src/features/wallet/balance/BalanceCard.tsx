/*
 * Shows the wallet's coins on a decorated card, or an error with a retry in their place. Both the
 * amount and the failure are read from the billing store, so whoever refreshes that store updates
 * the card. The card itself loads nothing, and a retry goes to the parent.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useBillingStore } from '@/store/billing.store';
import { PALETTE } from '@/ui/look/colors';
import { paymentImages } from '@/ui/pictures/images/payment-images';
import { StateAction } from '@/ui/states/StateAction';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

// Without `onRetry`, the page says elsewhere that the server is out of reach.
export function BalanceCard({ onRetry }: { onRetry?: () => void }) {
  const { t } = useTranslation('home');
  // Undefined until the first bootstrap data has arrived, and passed on to `CoinAmount` like that.
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  // A failed refresh counts only while there is no data at all. Once a balance of, say, 300 has
  // been loaded, a later error leaves 300 on the card.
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
          <CoinAmount
            variant="largeTitle"
            minimumFontScale={0.5}
            amount={coins}
            coinSize={30}
            style={styles.amount}
            textStyle={[styles.deep, styles.balance]}
            testID="wallet-balance"
          />
        )}
      </View>
      <Image source={paymentImages.walletBalanceMascot} resizeMode="contain" style={styles.mascot} />
    </View>
  );
}

/**
 * `ground` comes first in the card and is taken out of the row, so the texts and the mascot lie
 * over it, and `overflow` cuts it to the round corners. The mascot takes 110 + 12 = 122 points: on
 * a card 343 wide the texts get 221, of which 20 are padding. `minWidth: 0` lets them shrink to
 * that.
 */
const styles = StyleSheet.create({
  card: { minHeight: 140, flexDirection: 'row', alignItems: 'center', borderRadius: 20, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  texts: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 6, paddingLeft: 20, paddingVertical: 16 },
  amount: { maxWidth: '100%', gap: 8 },
  deep: { color: PALETTE.brandDeep },
  balance: { lineHeight: 48 },
  mascot: { width: 110, height: 110, marginRight: 12 },
});
