import { queryClient } from '@/core/query-client';
import { appI18n } from '@/i18n';
import { appInfo } from '@/platform/app-info';
import type { StorePurchase } from '@/platform/store-purchase';
import { captureAuthGeneration } from '@/services/auth';
import { getUserId } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { refreshBillingSnapshot } from '../balance/billing.service';
import { PAYMENT_PURCHASE_HISTORY_QUERY_KEY } from '../catalog/query-keys';
import { logFailure } from '../log';
import { recoverAppleIap } from '../purchase/payments.service';
import { toAppleIapCredential } from './purchase-evidence';
import {
  finalizeNativePurchase,
  isNativePurchaseFlowActive,
  listAvailableNativePurchases,
} from './store-purchases';

export const APPLE_IAP_RECOVERY_COOLDOWN_MS = 30_000;
const MOST_CREDENTIALS = 100;

export class AppleIapRecoveryPendingError extends Error {
  override name = 'AppleIapRecoveryPendingError';
  readonly code = 'apple_iap_recovery_pending';

  constructor() {
    super('Apple IAP recovery is still processing');
  }
}

export const isAppleIapIntentEnabled = (): boolean => appInfo.platform === 'ios';

export const shouldAttemptAppleIapRecovery = (
  lastAttemptAt: number | null,
  now = Date.now(),
  force = false,
): boolean => force || lastAttemptAt === null || now - lastAttemptAt >= APPLE_IAP_RECOVERY_COOLDOWN_MS;

/** Shows the server what the store still holds, and finishes what it has honoured. False when it had to stand back. */
export async function recoverUnfinishedAppleIapPurchases(
  isCurrent = () => true,
  ownerUserId = getUserId(),
  purchases?: StorePurchase[],
): Promise<boolean> {
  if (!isAppleIapIntentEnabled()) return true;
  const unfinished = (purchases ?? (await listAvailableNativePurchases())).slice(0, MOST_CREDENTIALS);
  if (unfinished.length === 0) return true;
  if (!isCurrent() || getUserId() !== ownerUserId || isNativePurchaseFlowActive()) return false;

  const { results, completedLegacyTransactions = [] } = await recoverAppleIap({
    credentials: unfinished.map((one, index) => ({
      ...toAppleIapCredential(one),
      clientReference: `${index}`,
    })),
    includeLegacyTransactions: true,
  });
  for (const { clientReference, storeAction } of [...results, ...completedLegacyTransactions]) {
    const purchase = unfinished[Number(clientReference)];
    if (purchase && storeAction === 'finish') await finalizeNativePurchase(purchase, 'consumable');
  }
  if (results.some(({ walletSnapshot }) => walletSnapshot)) {
    await refreshBillingSnapshot(isCurrent).catch(logFailure('purchase_result_sync_failed'));
    void queryClient.invalidateQueries({ queryKey: PAYMENT_PURCHASE_HISTORY_QUERY_KEY });
  }
  if (isCurrent() && results.some(({ outcome, grantedCoins }) => outcome === 'fulfilled' && grantedCoins > 0))
    showInfoToast(appI18n.t('payments.success.rechargeCompleted'));
  if (results.some(({ outcome }) => outcome === 'processing')) throw new AppleIapRecoveryPendingError();
  return true;
}

let lastRecovery: { userId: string | undefined; at: number } | null = null;

/** To be called before Apple's sheet opens: what is paid for there is looked for at once. */
export function expectPurchase(): void {
  lastRecovery = null;
}

async function deliver(): Promise<void> {
  if (isNativePurchaseFlowActive()) return;
  const { isCurrent } = captureAuthGeneration();
  const userId = getUserId();
  const earlier = lastRecovery?.userId === userId ? lastRecovery : null;
  if (!shouldAttemptAppleIapRecovery(earlier?.at ?? null)) return;
  lastRecovery = { userId, at: Date.now() };
  try {
    const unfinished = await listAvailableNativePurchases();
    // A purchase that Apple has interrupted may come at any moment, and an empty list has asked nothing of the server.
    const hasAsked =
      unfinished.length > 0 && (await recoverUnfinishedAppleIapPurchases(isCurrent, userId, unfinished));
    if (!hasAsked) lastRecovery = null;
  } catch (error) {
    // Without an answer it doesn't count. The store keeps what is unfinished.
    if (!(error instanceof AppleIapRecoveryPendingError)) lastRecovery = null;
  }
}

let lastDelivery = Promise.resolve();

/** Brings the coins that Apple was paid for and the user hasn't got. Where an earlier attempt is still to fail, it waits. */
export function deliverFromApple(): Promise<void> {
  lastDelivery = lastDelivery.then(deliver);
  return lastDelivery;
}

/** False while an earlier purchase of the product waits to be settled. */
export async function prepareAppleIapPurchase(
  storeProductId: string,
  isCurrent: () => boolean,
  ownerUserId: string,
): Promise<boolean> {
  function checkOwner() {
    if (!isCurrent()) throw new Error('Purchase account changed during recovery');
  }
  async function isFree() {
    const unfinished = await listAvailableNativePurchases();
    checkOwner();
    return unfinished.every(({ productId }) => productId !== storeProductId);
  }
  if (await isFree()) return true;
  await recoverUnfinishedAppleIapPurchases(isCurrent, ownerUserId).catch((error) => {
    if (!(error instanceof AppleIapRecoveryPendingError)) throw error;
  });
  checkOwner();
  return isFree();
}
