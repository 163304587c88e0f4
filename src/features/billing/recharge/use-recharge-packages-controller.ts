/*
 * Holds the state behind the recharge screens: the packages on sale, the selected one, the payment
 * method, and the running purchase. Products, store prices and device capabilities are combined
 * into packages on render, and selections fall back to a suggestion when they don't fit.
 * Submitting freezes the current choice into an attempt, runs the purchase flow, and turns
 * whatever happens into a result value. A ref admits one purchase at a time, and the result is
 * dropped if the sign-in has changed meanwhile.
 */
import type { NativePaymentProvider } from '@orlavo/shared-types/payment';
import { useEffect, useMemo, useRef, useState } from 'react';
import { captureAuthGeneration } from '@/services/auth';
import { getRechargeProductAvailability } from '../catalog/availability';
import { usePaymentProducts } from '../catalog/use-payment-products';
import {
  getPurchaseErrorCause,
  getRechargeFailureReason,
  type RechargeFailureReason,
} from '../purchase/purchase-errors';
import type { PurchaseFlowResult } from '../purchase/purchase-run';
import { usePurchaseFlow } from '../purchase/use-purchase-flow';
import { usePaymentCapabilities } from '../wallet-apps/use-payment-capabilities';
import {
  buildRechargePackageOptions,
  getNativeProviderOptions,
  type RechargePackageOption,
  resolveActiveNativeProvider,
  suggestRechargePackage,
} from './recharge-options';

/**
 * What was being bought, fixed at the moment of submission. It travels with the result because the
 * selection on screen may move on before the purchase ends.
 */
interface Attempt {
  packageOption: RechargePackageOption;
  provider: NativePaymentProvider | null;
  storeProductId: string;
  /** False once another sign-in has taken over. */
  isCurrent(): boolean;
}

type BlockedReason =
  'missing_package' | 'submitting' | 'store_price_unavailable' | 'store_price_changed' | 'account_changed';

/**
 * Blocked results carry no attempt, so a reader must check the status before using packageOption
 * or isCurrent.
 */
export type RechargeSubmitResult =
  | { status: 'blocked'; reason: BlockedReason }
  | (Attempt & { status: 'success'; response: PurchaseFlowResult })
  | (Attempt & {
      status: 'failure';
      reason: RechargeFailureReason;
      response?: PurchaseFlowResult;
      purchaseStatus?: PurchaseFlowResult['purchaseStatus'];
      error?: unknown;
      cause?: unknown;
    });

const blocked = (reason: BlockedReason): RechargeSubmitResult => ({ status: 'blocked', reason });

function judgeResponse(attempt: Attempt, response: PurchaseFlowResult): RechargeSubmitResult {
  const { purchaseStatus, storePurchaseStarted } = response;
  if (purchaseStatus === 'granted') return { ...attempt, status: 'success', response };
  // Only an explicit false means that an older purchase stood in the way. If the flag is missing,
  // the purchase counts as pending.
  const reason = storePurchaseStarted === false ? 'unfinished_purchase' : 'pending';
  return { ...attempt, status: 'failure', reason, response, purchaseStatus };
}

function judgeError(attempt: Attempt, error: unknown): RechargeSubmitResult {
  const reason = getRechargeFailureReason(error);
  // A price problem is a reason to stop and look again, not a failed payment, so it joins the
  // blocked results and loses its attempt.
  if (reason === 'store_price_changed' || reason === 'store_price_unavailable') return blocked(reason);
  return { ...attempt, status: 'failure', reason, error, cause: getPurchaseErrorCause(error) };
}

/**
 * Turns a rejection into a value as well, so whoever awaits this needs no catch for a failed
 * purchase.
 */
export const judgeRecharge = (attempt: Attempt, purchase: Promise<PurchaseFlowResult>) =>
  purchase.then(
    (response) => judgeResponse(attempt, response),
    (error) => judgeError(attempt, error),
  );

interface ControllerOptions {
  enabled?: boolean;
  initialStoreProductId?: string | null;
  /** So many more coins are wanted. */
  missingCoins?: number | null;
  priceUnavailableLabel: string;
}

export type RechargePackagesController = ReturnType<typeof useRechargePackagesController>;

/** The packages on sale, the user's choice among them, and the recharge of it. */
export function useRechargePackagesController({
  enabled = true,
  initialStoreProductId = null,
  missingCoins = null,
  priceUnavailableLabel,
}: ControllerOptions) {
  const paymentProducts = usePaymentProducts({ enabled });
  const capabilities = usePaymentCapabilities(enabled);
  const purchaseFlow = usePurchaseFlow();
  // The initial id is read on the first render only. The effect below carries later changes over.
  const [selectedStoreProductId, setSelectedStoreProductId] = useState(initialStoreProductId);
  const [selectedNativeProvider, setSelectedNativeProvider] = useState<NativePaymentProvider | null>(null);
  // The rendered counterpart of the isRunning ref: it lets the screen show which package is being
  // bought, while the ref does the locking.
  const [activeStoreProductId, setActiveStoreProductId] = useState<string | null>(null);
  // A second tap comes before the next render.
  const isRunning = useRef(false);

  // When both inputs are empty, the user's selection stays. If missingCoins goes from 50 to 200
  // with no initial id, the selection is cleared and the suggestion for 200 takes over.
  useEffect(() => {
    // What was chosen for something else may not cover this.
    if (initialStoreProductId || missingCoins) setSelectedStoreProductId(initialStoreProductId);
  }, [initialStoreProductId, missingCoins]);

  const { products, nativePriceLabels, nativePriceQuotes, isNativePriceLoading, isNativePriceError } =
    paymentProducts;
  const hasWalletApp = capabilities.alipay || capabilities.wechat;
  // The dependencies hold the combined hasWalletApp and not each capability, so a second wallet
  // app doesn't rebuild the packages.
  const packages = useMemo(() => {
    const availability = getRechargeProductAvailability();
    // Writes to the object just returned, so the getter has to hand out a fresh one per call: in a
    // shared one, a false would stick after a wallet app appears.
    availability.allowChinaNativeProducts &&= hasWalletApp;
    return buildRechargePackageOptions(
      products,
      priceUnavailableLabel,
      availability,
      nativePriceLabels,
      isNativePriceLoading,
    );
  }, [products, priceUnavailableLabel, hasWalletApp, nativePriceLabels, isNativePriceLoading]);

  // An explicit choice wins even if it is too small: with 68 coins missing the suggestion is 300,
  // but a tapped 60 stays. An id that is no longer on sale falls through to the suggestion.
  const selectedPackage =
    packages.find(({ id }) => id === selectedStoreProductId) ??
    suggestRechargePackage(packages, missingCoins);
  // The filter is what removes Alipay where it can't be used: with WeChat alone, both are offered
  // first and only WeChat remains.
  const nativeProviderOptions = getNativeProviderOptions(selectedPackage, capabilities.wechat).filter(
    (provider) => capabilities[provider],
  );
  const activeNativeProvider = resolveActiveNativeProvider(selectedNativeProvider, nativeProviderOptions);
  // Apple packages need a label from the store itself. Loading, an error or a missing label each
  // block the purchase, since the price on display is then only a placeholder or fallback.
  const isApplePriceUnavailable =
    selectedPackage?.products.some(({ provider }) => provider === 'apple') === true &&
    (isNativePriceLoading || isNativePriceError || !nativePriceLabels[selectedPackage.id]);

  /** Never rejects. */
  async function submitRecharge(chosen?: NativePaymentProvider | null): Promise<RechargeSubmitResult> {
    if (!selectedPackage) return blocked('missing_package');
    // No await may come between this check and setting the ref below, or two taps could both get
    // through.
    if (isRunning.current) return blocked('submitting');
    if (isApplePriceUnavailable) return blocked('store_price_unavailable');

    // Captured before the purchase starts. Taken afterwards, it would describe whoever is signed
    // in by then.
    const { isCurrent } = captureAuthGeneration();
    // Without a provider from the caller, the active one is used. If that is null too, the
    // purchase goes to the store.
    const [storeProductId, provider] = [selectedPackage.id, chosen ?? activeNativeProvider];
    const attempt = { packageOption: selectedPackage, provider, storeProductId, isCurrent };
    // The quote known at the time of the tap, passed along so the flow can tell that the price has
    // changed.
    const expectedPrice = nativePriceQuotes[storeProductId];
    isRunning.current = true;
    setActiveStoreProductId(storeProductId);
    // Spreading null or undefined adds nothing, so an absent provider or quote leaves its key out
    // of the request altogether.
    const request = {
      storeProductId,
      ...(provider && { provider }),
      ...(expectedPrice && { expectedPrice }),
    };
    const result = await judgeRecharge(attempt, purchaseFlow.mutateAsync(request));
    // Reached after failures too, because judgeRecharge resolves for them. If it could reject, the
    // lock would stay on and block later attempts.
    isRunning.current = false;
    setActiveStoreProductId(null);
    // Even a granted purchase is withheld from a new account. The lock is released before this, so
    // that account can buy.
    return isCurrent() ? result : blocked('account_changed');
  }

  // selectedStoreProductId is the raw choice and may be null or name something not on sale;
  // selectedPackage is what a submission buys.
  return {
    packages,
    selectedStoreProductId,
    setSelectedStoreProductId,
    selectedPackage,
    selectedNativeProvider,
    setSelectedNativeProvider,
    nativeProviderOptions,
    activeNativeProvider,
    activeStoreProductId,
    isSubmitting: activeStoreProductId !== null || purchaseFlow.isPending,
    isApplePriceUnavailable,
    paymentProducts,
    purchaseFlow,
    submitRecharge,
  };
}
