/*
 * Lets the user see their balance, choose a coin package and start a recharge. `useWallet`
 * supplies the state: the controller holds the packages and the selection, and `checkout` turns
 * them into props for the notice, the button and the payment method sheet. A selection goes back
 * into the controller, which the button's recharge then reads. Pages opened from here pass through
 * one navigation guard.
 */
import { type Href, Stack, useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  CatalogNotice,
  NativePaymentMethodSheet,
  PackageGrid,
  RechargeButton,
} from '@/features/billing/public/checkout';
import { useTranslation } from '@/i18n';
import { GlassIconButton } from '@/ui/buttons/GlassIconButton';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { FADE_HEIGHT, FadeAbove } from '@/ui/look/FadeAbove';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Glyph } from '@/ui/pictures/Glyph';
import { timeOutline } from '@/ui/pictures/glyphs/time-outline';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { StateAction } from '@/ui/states/StateAction';
import { Text } from '@/ui/text/Text';
import { BalanceCard } from './BalanceCard';
import { useWallet } from './use-wallet';

/**
 * Padding of the body and of the bar. The first guess of the grid's width subtracts it too, so the
 * three stay in step.
 */
const SIDE = 16;
const POPULAR_COINS = 620;

export function MyWalletScreen() {
  const { t } = useTranslation('home');
  const router = useRouter();
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const guardNavigation = useNavigationSingleFlight();
  // Unset until the first layout. Until then, and also if the layout reports 0, the grid gets the
  // window's width less both sides: 390 - 2 * 16 = 358. Measured widths are rounded down, so that
  // columns reckoned from them can't come out wider than the space.
  const [gridWidth, setGridWidth] = useState<number>();
  // A new package can't be selected while `controller.isSubmitting` holds: the `||` in `onSelect`
  // then stops before the setter, so the selection stays that of the running recharge.
  const { controller, checkout, refreshBalance, hasUnsettledPurchase } = useWallet();
  // In these two states `CatalogNotice` speaks for the whole page. The balance card then gets no
  // `onRetry`, which keeps it from showing a second error with a second retry.
  const lacksPackages = checkout.state === 'packagesError' || checkout.state === 'storeUnavailable';
  // The history button, the notice of an unsettled purchase and the link to the terms share this
  // guard, so two quick presses, even on different ones, go through the same single flight.
  const open = (href: Href) => guardNavigation(() => router.push(href));

  // The bar stands after the `ScrollView` and not in it, so the recharge button stays in view
  // while the packages scroll. Its lower padding follows the safe area but has a floor: an inset
  // of 34 gives 42, an inset of 0 gives 16. The method sheet comes last, outside the scrolled
  // content.
  return (
    <AppBackground>
      <Stack.Screen options={{ title: t('payment.title') }} />
      <InsetPageHeader
        title={t('payment.title')}
        accessibilityLabel={t('payment.back')}
        backButtonAnalytics="payment.my_wallet.back"
        onBackPress={() => goBackOr('/')}
        rightSlot={
          <GlassIconButton
            accessibilityLabel={t('payment.history')}
            analytics="payment.my_wallet.open_history"
            hitSlop={4}
            onPress={() => open('/my-wallet-history')}
          >
            <Glyph of={timeOutline} size={22} color={PALETTE.ink} />
          </GlassIconButton>
        }
      />
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        <BalanceCard onRetry={lacksPackages ? undefined : refreshBalance} />
        {hasUnsettledPurchase && (
          <View style={styles.notice}>
            <Text role="alert" variant="footnote" weight="regular" style={styles.ink}>
              {t('payment.reconciliation.storePendingDescription')}
            </Text>
            <StateAction
              compact
              analytics="payment.my_wallet.review_order"
              label={t('payment.reconciliation.recheck')}
              onPress={() => open('/my-wallet-history')}
            />
          </View>
        )}
        <View
          onLayout={({ nativeEvent }) => setGridWidth(Math.floor(nativeEvent.layout.width))}
          style={styles.packages}
        >
          <Text accessibilityRole="header" variant="callout" weight="semiBold" style={styles.ink}>
            {t('payment.choosePackage')}
          </Text>
          <CatalogNotice
            state={checkout.state}
            analytics="payment.my_wallet.retry_products"
            onRetry={() => {
              // This retry stands in for the balance card's as well, which is hidden in the states
              // that lack packages. The balance is refreshed on the side, and only the promise of
              // the products goes back to the notice.
              refreshBalance();
              return controller.paymentProducts.refetch();
            }}
          />
          <PackageGrid
            analytics="payment.my_wallet.select_package"
            packages={controller.packages}
            popularCoins={POPULAR_COINS}
            selectedId={controller.selectedPackage?.id}
            width={gridWidth || window.width - 2 * SIDE}
            onSelect={(id) => controller.isSubmitting || controller.setSelectedStoreProductId(id)}
          />
        </View>
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: Math.max(16, bottom + 8) }]}>
        <FadeAbove />
        <RechargeButton {...checkout.button} analytics="payment.my_wallet.start_recharge" />
        <View style={styles.terms}>
          <Text variant="caption1" weight="regular" style={styles.muted}>
            {`${t('payment.termsPrefix')} `}
          </Text>
          <Pressable
            accessibilityRole="link"
            hitSlop={{ top: 8, bottom: 16 }}
            onPress={() => open({ pathname: '/legal-webview', params: { legalType: 'rechargeAgreement' } })}
          >
            <Text variant="caption1" weight="medium" style={styles.link}>
              {t('payment.termsLink')}
            </Text>
          </Pressable>
        </View>
      </View>
      <NativePaymentMethodSheet {...checkout.methodSheet} analyticsContext="payment.my_wallet" />
    </AppBackground>
  );
}

/**
 * In `body`, `paddingBottom` overrides `padding` at the lower end and leaves the height of the
 * fade there, so that the last packages can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  body: { gap: 20, padding: SIDE, paddingBottom: FADE_HEIGHT },
  notice: { alignItems: 'flex-start', gap: 10, borderRadius: 16, padding: 14, backgroundColor: '#FFF4D6' },
  packages: { gap: 16 },
  bar: { gap: 10, paddingHorizontal: SIDE, paddingTop: 10 },
  terms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  ink: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
  link: { color: PALETTE.brand },
});
