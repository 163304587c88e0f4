/*
 * Takes one coin purchase through Apple's store, from settling earlier purchases to the refreshed
 * wallet. `buyFromApple` clears what is unfinished, checks the price again and gets an intent;
 * `payIntent` then opens the sheet, has the server confirm the purchase and finishes it at the
 * store. Once an intent exists, a failure or delay is also reported to the server under it.
 * Purchases that are paid but not settled are handed to the recovery in the background, after the
 * foreground flow has ended.
 */
import type {
  AppleIapIntentResponse,
  AppleIapServerOutcome,
  PaymentPurchaseStatus,
  UpdateAppleIapIntentOutcomeRequest,
} from '@orlavo/shared-types/payment';
import { getErrorCode } from '@/core/failure';
import { newUuid } from '@/platform/ids';
import {
  deliverFromApple,
  expectPurchase,
  prepareAppleIapPurchase,
  recoverUnfinishedAppleIapPurchases,
} from '../store/apple-recovery';
import { toAppleIapCredential } from '../store/purchase-evidence';
import {
  beginNativePurchaseFlow,
  NativePurchaseRecoveryRequiredError,
  startNativePurchase,
} from '../store/store-purchases';
import { confirmAppleIapIntent, createAppleIapIntent, recordAppleIapIntentOutcome } from './payments.service';
import {
  getPurchaseErrorCause,
  isPurchaseAwaitingApproval,
  isPurchaseFlowError,
  isUserCancelledPurchaseError,
} from './purchase-errors';
import {
  announceSuccess,
  finishPurchase,
  type PurchaseFlowResult,
  type PurchaseRun,
  RECEIVED,
  recheckApplePrice,
  refreshWallet,
  trackPending,
} from './purchase-run';

type ClientOutcome = UpdateAppleIapIntentOutcomeRequest['clientOutcome'];

/**
 * A replayed confirmation counts as granted like the first one. `processing` and `manual_review`
 * aren't failures: the purchase has arrived and the coins may still follow.
 */
const STATUS_OF_OUTCOME: Record<AppleIapServerOutcome, PaymentPurchaseStatus> = {
  fulfilled: 'granted',
  already_fulfilled: 'granted',
  permanently_rejected: 'rejected',
  processing: 'received',
  manual_review: 'received',
};

function outcomeOfFailure(cause: unknown): ClientOutcome {
  // Comes first, so a cancellation is recognised whatever its type or wording.
  if (isUserCancelledPurchaseError(cause)) return 'cancelled';
  if (!(cause instanceof Error)) return 'failed';
  // Looks at name, message and code together, since a timeout may show in one of them alone.
  // `Timed-Out`, `timeout` and `TIMED_OUT` all match; a missing code joins as an empty string.
  const words = [cause.name, cause.message, getErrorCode(cause)].join(' ');
  return /TIMED?[ _-]?OUT|ECONNABORTED/i.test(words) ? 'timeout' : 'failed';
}

// Such a step fails only when the account has changed, and then nobody is left to tell.
const inBackground = (step: Promise<unknown>) => void step.catch(() => {});

const reportOutcome = (
  { owner }: PurchaseRun,
  { intentId }: AppleIapIntentResponse,
  clientOutcome: ClientOutcome,
) => owner.attempt('apple_iap_outcome', () => recordAppleIapIntentOutcome(intentId, { clientOutcome }));

const reportPending = (run: PurchaseRun, intent: AppleIapIntentResponse, status: PaymentPurchaseStatus) =>
  Promise.all([reportOutcome(run, intent, 'pending'), trackPending(run, status)]);

async function payIntent(run: PurchaseRun, intent: AppleIapIntentResponse): Promise<PurchaseFlowResult> {
  const { owner, product } = run;
  // The stage name becomes the code of the error if the step fails. `buyFromApple` relies on this
  // to tell a failed sheet from a failed confirmation, which needs a recovery.
  const purchase = await owner.stage('store_purchase_failed', () =>
    startNativePurchase(product, intent.appAccountToken, {
      signal: owner.signal,
      allowMissingAccountToken: true,
      recoverMismatchedAccountToken: true,
    }),
  );
  // Confirmation has to come before the finish: a finished consumable no longer turns up among the
  // store's unfinished transactions, so a lost confirmation would leave nothing to recover from.
  const { outcome, storeAction, walletSnapshot, grantedCoins, idempotentReplay } = await owner.stage(
    'purchase_verification_failed',
    () => confirmAppleIapIntent(intent.intentId, { credential: toAppleIapCredential(purchase) }),
  );
  const purchaseStatus = STATUS_OF_OUTCOME[outcome];
  const result = { ...RECEIVED, purchaseStatus, walletSnapshot, grantedCoins, idempotentReplay };
  // Whatever isn't granted leaves before `finishPurchase`, so the purchase stays unfinished at the
  // store. The server is told `pending`, while tracking gets the actual status.
  if (purchaseStatus !== 'granted') {
    await reportPending(run, intent, purchaseStatus);
    return result;
  }
  // Finishes when the server asks for it; otherwise the `false` in the array simply counts as
  // done.
  await Promise.all([storeAction === 'finish' && finishPurchase(run, purchase), refreshWallet(run)]);
  // Looks at the account once more after the waits, before success is announced to whoever is
  // there now.
  owner.check();
  inBackground(announceSuccess(run));
  return { ...result, clientAction: 'refresh_wallet' };
}

/** The server issues an intent, Apple ties the purchase to its token, and the server confirms the two. */
export async function buyFromApple(run: PurchaseRun): Promise<PurchaseFlowResult> {
  const { owner, product } = run;
  const isReady = await owner.stage('purchase_not_started', () => {
    if (!owner.userId) throw new Error('Purchase requires an authenticated account');
    return prepareAppleIapPurchase(product.storeProductId, owner.isCurrent, owner.userId);
  });
  // An earlier purchase is still unsettled. No intent is made and no sheet opens, so the user
  // can't pay a second time meanwhile.
  if (!isReady) {
    await trackPending(run, 'received');
    return { ...RECEIVED, storePurchaseStarted: false };
  }

  const endForegroundPurchase = beginNativePurchaseFlow();
  expectPurchase();
  // Declared outside the `try` so that the `catch` can tell whether the server knows of this
  // attempt. If the price check or the intent itself fails, there is nothing to report on and the
  // error goes straight up.
  let intent: AppleIapIntentResponse | undefined;
  try {
    await recheckApplePrice(run);
    intent = await owner.stage('purchase_not_started', () =>
      createAppleIapIntent({ clientRequestId: newUuid(), productKey: product.productKey }),
    );
    return await payIntent(run, intent);
  } catch (error) {
    if (!intent) throw error;
    const cause = getPurchaseErrorCause(error);
    // Waiting for approval, by a parent for example, is thrown by the store but returned as
    // `received`, as the payment may still come.
    if (isPurchaseAwaitingApproval(cause)) {
      await reportPending(run, intent, 'received');
      return RECEIVED;
    }
    if (!(cause instanceof NativePurchaseRecoveryRequiredError)) {
      await reportOutcome(run, intent, outcomeOfFailure(cause));
      // Apple has the money: without these coins, the next press would buy a second pack.
      if (isPurchaseFlowError(error) && error.code === 'purchase_verification_failed') {
        // The flow must end before the recovery starts, or the recovery would run while a purchase
        // still counts as active. The `finally` calls the same function again, so a second call
        // has to do no harm.
        endForegroundPurchase();
        inBackground(deliverFromApple());
      }
      throw error;
    }
    // The store gave a purchase that carries another account token. It can't confirm this intent,
    // which stays `pending`, so that purchase is sent through the recovery by itself and the
    // caller doesn't wait for it.
    inBackground(reportOutcome(run, intent, 'pending'));
    endForegroundPurchase();
    const replay = () => recoverUnfinishedAppleIapPurchases(owner.isCurrent, owner.userId, [cause.purchase]);
    inBackground(owner.attempt('apple_iap_replay_recovery', replay));
    return RECEIVED;
  } finally {
    endForegroundPurchase();
  }
}
