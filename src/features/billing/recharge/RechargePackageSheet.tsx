import type { NativePaymentProvider } from '@orlavo/shared-types/payment';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sendBehaviorEvent } from '@/core/analytics';
import { useTranslation } from '@/i18n';
import { BackButton } from '@/ui/BackButton';
import { BottomSheet, SheetScrollView } from '@/ui/BottomSheet';
import { PALETTE } from '@/ui/colors';
import { Empty } from '@/ui/Empty';
import { useEdgeBackGestureLock } from '@/ui/edge-back-gesture';
import { GradientActionButton } from '@/ui/GradientActionButton';
import { LoadFailed } from '@/ui/LoadFailed';
import { Loading } from '@/ui/Loading';
import { Text } from '@/ui/Text';
import { usePaymentPresentationBlocker } from '../presentation-lock';
import { NativePaymentMethodSheet, RECHARGE_TAP_GROUP } from './NativePaymentMethodSheet';
import { PackageGrid } from './PackageGrid';
import { getNativeProviderLabel, isNativeRechargeProduct } from './recharge-options';
import { type RechargeListener, reportRecharge } from './report-recharge';
import {
  type RechargePackagesController,
  useRechargePackagesController,
} from './use-recharge-packages-controller';

const SIDE = 16;
const HANDLE_HEIGHT = 28;
const PRICE_COLOR = '#FFF1B8';

export interface RechargePackageSheetProps extends RechargeListener {
  visible: boolean;
  /** The user closed it. After a purchase it never closes itself. */
  onClose: () => void;
  initialStoreProductId?: string | null;
  analyticsContext?: string;
  /** Not shown. */
  currentBalance?: number | null;
}

function catalogStateOf({ paymentProducts, packages }: RechargePackagesController) {
  if (paymentProducts.isLoading) return 'loading';
  if (paymentProducts.error) return 'packagesError';
  const needsStore = !packages.some(({ products }) => products.some(isNativeRechargeProduct));
  if (paymentProducts.isNativePriceError && needsStore) return 'storeUnavailable';
  return packages.length > 0 ? 'ready' : 'empty';
}

/** Sells coins without leaving the page. */
export function RechargePackageSheet({
  visible,
  onClose,
  initialStoreProductId,
  analyticsContext = 'payment.recharge_sheet',
  ...listener
}: RechargePackageSheetProps) {
  const { t } = useTranslation('home');
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [width, setWidth] = useState(window.width);
  const priceUnavailableLabel = t('payment.priceUnavailable');
  const controller = useRechargePackagesController({
    enabled: visible,
    initialStoreProductId,
    priceUnavailableLabel,
  });
  const { selectedPackage, nativeProviderOptions, activeNativeProvider, isSubmitting, paymentProducts } =
    controller;
  const state = catalogStateOf(controller);
  const price = selectedPackage?.price ?? priceUnavailableLabel;

  const [isChoosingMethod, setChoosingMethod] = useState(false);
  if (isChoosingMethod && !(visible && activeNativeProvider)) setChoosingMethod(false);

  usePaymentPresentationBlocker(visible || isSubmitting);
  useEdgeBackGestureLock(visible || isSubmitting);
  useEffect(() => {
    if (visible) void sendBehaviorEvent({ pointId: 'sheet1.p34' });
  }, [visible]);

  // A payment takes a while, and its caller may have moved on.
  const latestListener = useRef(listener);
  latestListener.current = listener;

  async function submit(provider: NativePaymentProvider | null) {
    setChoosingMethod(false);
    const result = await controller.submitRecharge(provider);
    await reportRecharge(result, latestListener.current);
  }

  function recharge() {
    void sendBehaviorEvent({ pointId: 'sheet1.p35' });
    if (!activeNativeProvider) return void submit(null);
    controller.setSelectedNativeProvider(activeNativeProvider);
    setChoosingMethod(true);
  }

  const maxHeight = Math.max(320, Math.round(0.86 * window.height)) - HANDLE_HEIGHT;
  return (
    <>
      <BottomSheet visible={visible} onClose={onClose}>
        <View
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={[styles.content, { maxHeight, paddingBottom: bottom + 20 }]}
          testID="recharge-package-sheet"
        >
          <View style={styles.header}>
            <BackButton
              accessibilityLabel={t('payment.back')}
              analytics={`${analyticsContext}.close`}
              onPress={onClose}
            />
            <Text accessibilityRole="header" weight="semiBold" style={styles.title}>
              {t('payment.rechargeTitle')}
            </Text>
          </View>
          <SheetScrollView bounces={false} contentContainerStyle={styles.packages}>
            {state === 'loading' && <Loading compact message={t('payment.packagesLoading')} />}
            {(state === 'packagesError' || state === 'storeUnavailable') && (
              <LoadFailed
                compact
                analytics={`${analyticsContext}.retry_products`}
                message={t(`payment.${state}`)}
                retryLabel={t('payment.retry')}
                onRetry={paymentProducts.refetch}
              />
            )}
            {state === 'empty' && <Empty compact title={t('payment.packagesEmpty')} />}
            {state === 'ready' && (
              <PackageGrid
                analytics={`${analyticsContext}.select_package`}
                packages={controller.packages}
                selectedId={selectedPackage?.id}
                width={Math.max(0, width - 2 * SIDE)}
                onSelect={(id) => isSubmitting || controller.setSelectedStoreProductId(id)}
              />
            )}
          </SheetScrollView>
          <GradientActionButton
            accessibilityLabel={t('payment.ctaA11y', { price })}
            analytics={`${analyticsContext}.start_recharge`}
            disabled={state !== 'ready' || controller.isApplePriceUnavailable}
            loading={isSubmitting}
            onPress={recharge}
            tapGroup={RECHARGE_TAP_GROUP}
          >
            <Text weight="semiBold" style={styles.action}>
              {`${t('payment.rechargeNow')}   `}
              <Text weight="semiBold" style={[styles.action, state === 'ready' && styles.price]}>
                {price}
              </Text>
            </Text>
          </GradientActionButton>
        </View>
      </BottomSheet>
      <NativePaymentMethodSheet
        visible={isChoosingMethod}
        title={t('payment.confirmPayment')}
        closeLabel={t('payment.closePaymentSheet')}
        amountCaption={t('payment.actualPaymentAmount')}
        confirmLabel={t('payment.confirmPaymentProvider')}
        price={price}
        providers={nativeProviderOptions}
        selectedProvider={activeNativeProvider}
        translateProvider={(provider) => getNativeProviderLabel(provider, t)}
        onSelectProvider={controller.setSelectedNativeProvider}
        onConfirm={() => void submit(activeNativeProvider)}
        onClose={() => setChoosingMethod(false)}
        disabled={isSubmitting}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: SIDE },
  header: { flexDirection: 'row', alignItems: 'center', paddingRight: 40 },
  title: { flex: 1, color: PALETTE.ink, fontSize: 18, lineHeight: 26, textAlign: 'center' },
  packages: { minHeight: 315, justifyContent: 'center' },
  action: { color: PALETTE.white, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  price: { color: PRICE_COLOR },
});
