/*
 * Writes the wallet's payment log: single events, the outcome of a recharge, and the state of the
 * page whenever it changes. All of it goes through `logWallet`, which puts the same prefix before
 * each event.
 */
import { useEffect } from 'react';
import {
  logPayment,
  type RechargePackagesController,
  type RechargeSubmitResult,
} from '@/features/billing/public/payments';

export const logWallet = (event: string, details: object): void => logPayment(`[wallet] ${event}`, details);

export function logRechargeResult(result: RechargeSubmitResult, attempt: object): void {
  if (result.status === 'blocked') {
    const { reason } = result;
    // The controller keeps the error of a price that has changed or gone to itself.
    if (reason.startsWith('store_price'))
      logWallet('recharge:error', { ...attempt, message: reason, name: 'PurchaseFlowError' });
  } else if (result.response) {
    // A failure that carries a response is logged here as a result, not below as an error, because
    // the response is checked first.
    const { response } = result;
    const { clientAction, purchaseStatus } = response;
    const orderStatus = 'orderStatus' in response ? response.orderStatus : undefined;
    logWallet('recharge:mutation_result', { ...attempt, clientAction, orderStatus, purchaseStatus });
  } else if (result.status === 'failure') {
    const { error } = result;
    // Anything can be thrown, not only an `Error`. A thrown string 'timeout' is logged with the
    // message 'timeout' and the name 'string'.
    const { message, name } = error instanceof Error ? error : { message: String(error), name: typeof error };
    logWallet('recharge:error', { ...attempt, message, name });
  }
}

export function useWalletStateLog(controller: RechargePackagesController, isRechargeDisabled: boolean): void {
  const { activeNativeProvider, activeStoreProductId, isSubmitting, nativeProviderOptions } = controller;
  // The state is turned into text so that the effect compares contents. `nativeProviderOptions`
  // may be a new array with the same entries, which as text is still equal and logs nothing.
  const state = JSON.stringify({
    activeNativeProvider,
    activeStoreProductId,
    isRechargeDisabled,
    isSubmitting,
    nativeProviderOptions,
    packagesCount: controller.packages.length,
    paymentProductsLoading: controller.paymentProducts.isLoading,
    selectedPackageId: controller.selectedPackage?.id ?? null,
  });
  // Parsed back, so that the log receives an object. Fields that were undefined are absent from
  // it, since JSON leaves them out.
  useEffect(() => logWallet('state', JSON.parse(state)), [state]);
}
