/*
 * Drives the wallet page: it loads packages while the page is focused, refreshes the balance on
 * focus and carries a recharge from the press to its outcome. A press runs through
 * `handleRechargePress`, which submits by way of the controller, logs the result and hands it to
 * `tell` for the user. An attempt held back by an unfinished purchase is remembered in state, and
 * the page shows a notice for as long as that attempt is current.
 */
import type { NativePaymentProvider } from '@orlavo/shared-types/payment';
import { useFocusEffect, useIsFocused } from 'expo-router';
import { useCallback, useState } from 'react';
import { useRechargeCheckout } from '@/features/billing/public/checkout';
import {
  type RechargeSubmitResult,
  showRechargeFailureToast,
  useRechargePackagesController,
} from '@/features/billing/public/payments';
import { usePaymentPresentationBlocker } from '@/features/billing/public/presentation';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { updateBillingWalletSnapshot } from '@/store/billing.store';
import { showInfoToast } from '@/store/toast.store';
import { useEdgeBackGestureLock } from '@/ui/page/edge-back-gesture';
import { logRechargeResult, logWallet, useWalletStateLog } from './wallet-log';

// The store keeps the last balance, and knows of the failure.
const refreshBalance = () => void refreshBillingSnapshot().catch(() => {});

export function useWallet() {
  const { t } = useTranslation('home');
  const userId = useUserId();
  const isFocused = useIsFocused();
  const controller = useRechargePackagesController({
    enabled: isFocused,
    priceUnavailableLabel: t('payment.priceUnavailable'),
  });
  const { selectedPackage, activeNativeProvider, activeStoreProductId, isSubmitting } = controller;
  // The recharge that didn't start, because an earlier one is still unsettled.
  const [heldBack, setHeldBack] = useState<{ isCurrent(): boolean } | null>(null);

  // Runs at each focus and again if the user changes while the page is focused. It drops the
  // notice of a held back recharge, so coming back from the history starts without it until
  // another attempt is held back. `useCallback` is needed: a new function at every render would
  // run the effect every time.
  useFocusEffect(
    useCallback(() => {
      setHeldBack(null);
      if (userId) refreshBalance();
    }, [userId]),
  );

  // The order of the checks matters. An unfinished purchase becomes the notice and no toast. Any
  // result with a response clears that notice, even a failure. Only then do failures leave with
  // their toast, so the last lines see completed recharges alone.
  function tell(result: RechargeSubmitResult) {
    if (result.status === 'blocked') {
      const { reason } = result;
      // Of the blocked results only these two are told to the user; the others end silently here.
      if (reason === 'store_price_changed' || reason === 'store_price_unavailable')
        showRechargeFailureToast({ reason });
      return;
    }
    if (result.status === 'failure' && result.reason === 'unfinished_purchase') return setHeldBack(result);
    if (result.response) setHeldBack(null);
    if (result.status === 'failure') return showRechargeFailureToast(result);
    // Reading the balance anew may have failed.
    if (result.response.walletSnapshot) updateBillingWalletSnapshot(result.response.walletSnapshot);
    showInfoToast(t('common:payments.success.rechargeCompleted'));
  }

  async function handleRechargePress(nativeProvider: NativePaymentProvider | null) {
    // Null means that no provider was picked for this press, so the active one is used.
    const selectedProvider = nativeProvider ?? activeNativeProvider;
    const press = { activeStoreProductId, selectedPackageId: selectedPackage?.id ?? null, selectedProvider };
    logWallet('recharge:press', { ...press, activeNativeProvider, isSubmitting, nativeProvider });
    // `isRechargeDisabled` is declared further down, which works because a press comes after the
    // hook has run through. Calling this function during the render, before that declaration,
    // would throw.
    if (!selectedPackage || isRechargeDisabled)
      return logWallet('recharge:blocked', {
        ...press,
        reason: selectedPackage ? 'submitting' : 'missing_package',
      });

    const attempt = { selectedProvider, storeProductId: selectedPackage.id };
    logWallet('recharge:mutation_start', attempt);
    const result = await controller.submitRecharge(selectedProvider);
    logRechargeResult(result, attempt);
    tell(result);
    logWallet('recharge:finished', attempt);
  }

  const checkout = useRechargeCheckout({ controller, isShown: isFocused, submit: handleRechargePress });
  // Adds the running submission to the checkout's own reasons, for the guard in
  // `handleRechargePress` and for the log.
  const isRechargeDisabled: boolean = checkout.button.disabled || isSubmitting;
  usePaymentPresentationBlocker(isSubmitting || checkout.methodSheet.visible);
  useEdgeBackGestureLock(isSubmitting);
  useWalletStateLog(controller, isRechargeDisabled);

  // `isCurrent` is asked at each render, so an outdated notice goes away with the next render and
  // not by itself.
  return { controller, checkout, refreshBalance, hasUnsettledPurchase: heldBack?.isCurrent() ?? false };
}
