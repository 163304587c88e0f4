/*
 * Joins the package list, the recharge button and the wallet choice in a bottom sheet. One
 * controller keeps the packages and the selection and submits the recharge, and the checkout hook
 * supplies the list's state and the props of the button and the second sheet. When a recharge
 * ends, submit reports its result to the caller's listener. A payment may outlast the open sheet,
 * so neither the locks nor the report depend on its staying open.
 */
import type { NativePaymentProvider } from '@orlavo/shared-types/payment';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sendBehaviorEvent } from '@/core/analytics';
import { useTranslation } from '@/i18n';
import { BackButton } from '@/ui/buttons/BackButton';
import { DARK_SHEET, LIGHT_SHEET } from '@/ui/look/sheet-colors';
import { BOTTOM_SHEET_HANDLE_HEIGHT, BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { useEdgeBackGestureLock } from '@/ui/page/edge-back-gesture';
import { Text } from '@/ui/text/Text';
import { usePaymentPresentationBlocker } from '../presentation-lock';
import { CatalogNotice } from './CatalogNotice';
import { NativePaymentMethodSheet } from './NativePaymentMethodSheet';
import { PackageGrid } from './PackageGrid';
import { RechargeButton } from './RechargeButton';
import { type RechargeListener, reportRecharge } from './report-recharge';
import { useMissingCoins } from './use-missing-coins';
import { useRechargeCheckout } from './use-recharge-checkout';
import { useRechargePackagesController } from './use-recharge-packages-controller';

/**
 * The grid's width takes this padding off twice, so the style and that sum must use the same
 * value.
 */
const SIDE = 16;

export interface RechargePackageSheetProps extends RechargeListener {
  /**
   * Setting this to false hides the sheet but, while the component stays mounted, a payment under
   * way is still awaited and reported.
   */
  visible: boolean;
  /** The user closed it. After a purchase it never closes itself. */
  onClose: () => void;
  initialStoreProductId?: string | null;
  /** Of what the coins are for, where it is known. The package that covers it is chosen from the start. */
  priceCoins?: number | null;
  /** Why it has opened. A toast would cover its title. */
  note?: string;
  analyticsContext?: string;
  /** Over a room or a call. */
  onDark?: boolean;
  /** Not read: the sheet goes by the balance in `billing.store`. */
  currentBalance?: number | null;
}

/** Sells coins without leaving the page. */
export function RechargePackageSheet({
  visible,
  onClose,
  initialStoreProductId,
  priceCoins,
  analyticsContext = 'payment.recharge_sheet',
  onDark = false,
  note,
  ...listener
}: RechargePackageSheetProps) {
  const { t } = useTranslation('home');
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // The window's width is a first guess until onLayout measures the content. That measure includes
  // the padding, so 390 gives the grid 390 - 32 = 358.
  const [width, setWidth] = useState(window.width);
  const controller = useRechargePackagesController({
    enabled: visible,
    initialStoreProductId,
    missingCoins: useMissingCoins(visible, priceCoins),
    priceUnavailableLabel: t('payment.priceUnavailable'),
  });
  // While a recharge is being submitted a press on a package does nothing, so the selection can't
  // change under the payment.
  const { selectedPackage, isSubmitting, paymentProducts } = controller;
  // Hoisting lets submit be passed before its declaration further down. A const arrow there would
  // not be usable yet.
  const { state, button, methodSheet } = useRechargeCheckout({ controller, isShown: visible, submit });

  // Both hold while a payment runs, even after the sheet has been closed.
  usePaymentPresentationBlocker(visible || isSubmitting);
  useEdgeBackGestureLock(visible || isSubmitting);
  // Depends on visible alone, so the event is sent when the sheet opens and not on other renders.
  useEffect(() => {
    if (visible) void sendBehaviorEvent({ pointId: 'sheet1.p34' });
  }, [visible]);

  // A payment takes a while, and its caller may have moved on.
  const latestListener = useRef(listener);
  latestListener.current = listener;

  async function submit(provider: NativePaymentProvider | null) {
    const result = await controller.submitRecharge(provider);
    // The ref is read after the wait, so callbacks that changed during the payment are called in
    // their newest form.
    await reportRecharge(result, latestListener.current);
  }

  const { text: color, soft } = onDark ? DARK_SHEET : LIGHT_SHEET;
  // Takes 86 percent of the window, but at least 320, before the handle comes off. A window 800
  // high gives 688, and one of 360 gives 310, which is raised to 320.
  const maxHeight = Math.max(320, Math.round(0.86 * window.height)) - BOTTOM_SHEET_HANDLE_HEIGHT;
  return (
    <>
      <BottomSheet visible={visible} onClose={onClose} onDark={onDark}>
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
            <Text accessibilityRole="header" weight="semiBold" style={[styles.title, { color }]}>
              {t('payment.rechargeTitle')}
            </Text>
          </View>
          {note && (
            <Text variant="footnote" role="status" style={[styles.note, { color: soft }]}>
              {note}
            </Text>
          )}
          <SheetScrollView bounces={false} contentContainerStyle={styles.packages}>
            <CatalogNotice
              state={state}
              analytics={`${analyticsContext}.retry_products`}
              onRetry={paymentProducts.refetch}
            />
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
          <RechargeButton {...button} analytics={`${analyticsContext}.start_recharge`} />
        </View>
      </BottomSheet>
      <NativePaymentMethodSheet {...methodSheet} onDark={onDark} />
    </>
  );
}

/**
 * The minimum height keeps the list area from shrinking while a short notice stands in for the
 * packages.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: SIDE },
  header: { flexDirection: 'row', alignItems: 'center', paddingRight: 40 },
  title: { flex: 1, fontSize: 18, lineHeight: 26, textAlign: 'center' },
  note: { textAlign: 'center' },
  packages: { minHeight: 315, justifyContent: 'center' },
});
