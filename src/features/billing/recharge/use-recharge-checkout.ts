/*
 * Connects the Recharge button and the payment method sheet to the packages controller. A press
 * either submits at once, when no native provider is active, or opens the sheet, whose
 * confirmation submits with the provider shown. The only state kept here is whether the sheet is
 * open. Selection, prices and progress are read from the controller on each render.
 */
import type { NativePaymentProvider } from '@orlavo/shared-types/payment';
import { useState } from 'react';
import { sendBehaviorEvent } from '@/core/analytics';
import { useTranslation } from '@/i18n';
import type { NativePaymentMethodSheetProps } from './NativePaymentMethodSheet';
import { getNativeProviderLabel, isNativeRechargeProduct } from './recharge-options';
import type { RechargePackagesController } from './use-recharge-packages-controller';

export type CatalogState = 'loading' | 'packagesError' | 'storeUnavailable' | 'empty' | 'ready';

/**
 * The order matters: loading hides errors and emptiness, and a catalog error hides trouble with
 * the store.
 */
function catalogStateOf({ paymentProducts, packages }: RechargePackagesController): CatalogState {
  if (paymentProducts.isLoading) return 'loading';
  if (paymentProducts.error) return 'packagesError';
  // One package payable natively is enough to go on without store prices. With no packages at all
  // this is true, so a store error is then shown as storeUnavailable and not as empty.
  const needsStore = !packages.some(({ products }) => products.some(isNativeRechargeProduct));
  if (paymentProducts.isNativePriceError && needsStore) return 'storeUnavailable';
  return packages.length > 0 ? 'ready' : 'empty';
}

interface CheckoutOptions {
  controller: RechargePackagesController;
  isShown: boolean;
  submit: (provider: NativePaymentProvider | null) => unknown;
}

/** From the Recharge button to the payment: at once in a store, or by way of the method sheet. Gives the props of both. */
export function useRechargeCheckout({ controller, isShown, submit }: CheckoutOptions) {
  const { t } = useTranslation('home');
  const { selectedPackage, activeNativeProvider, isSubmitting } = controller;
  const state = catalogStateOf(controller);
  const price = selectedPackage?.price ?? t('payment.priceUnavailable');

  const [isChoosingMethod, setChoosingMethod] = useState(false);
  // Set during rendering, so React renders again before a stale sheet is painted. It closes when
  // the parent is hidden or the last provider disappears. The first condition is false on the next
  // pass, which ends the loop.
  if (isChoosingMethod && !(isShown && activeNativeProvider)) setChoosingMethod(false);

  const button = {
    price,
    disabled: state !== 'ready' || controller.isApplePriceUnavailable,
    loading: isSubmitting,
    onPress() {
      void sendBehaviorEvent({ pointId: 'sheet1.p35' });
      // Null stands for payment in the store, which shows its own confirmation.
      if (!activeNativeProvider) return void submit(null);
      // Makes the preselected provider an explicit choice. Without it, an offer growing from
      // WeChat to Alipay and WeChat would switch the open sheet to Alipay, the first in the list.
      controller.setSelectedNativeProvider(activeNativeProvider);
      setChoosingMethod(true);
    },
  };

  const methodSheet: NativePaymentMethodSheetProps = {
    visible: isChoosingMethod,
    title: t('payment.confirmPayment'),
    closeLabel: t('payment.closePaymentSheet'),
    amountCaption: t('payment.actualPaymentAmount'),
    confirmLabel: t('payment.confirmPaymentProvider'),
    price,
    providers: controller.nativeProviderOptions,
    selectedProvider: activeNativeProvider,
    translateProvider: (provider) => getNativeProviderLabel(provider, t),
    onSelectProvider: controller.setSelectedNativeProvider,
    onConfirm() {
      // Closed before submitting, so the sheet doesn't lie over what the payment opens.
      setChoosingMethod(false);
      submit(activeNativeProvider);
    },
    onClose: () => setChoosingMethod(false),
    disabled: isSubmitting,
  };

  return { state, button, methodSheet };
}
