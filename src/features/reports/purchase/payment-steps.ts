import type {
  ConfirmReportPurchaseRequest as Evidence,
  ReportPurchaseNextAction,
  ReportPurchaseSnapshot as Snapshot,
} from '@orlavo/shared-types/report-purchase';
import { getErrorCode } from '@/core/failure';
import {
  isUserCancelledPurchaseError,
  readReportIapTransactionId,
} from '@/features/billing/public/report-payments';
import { evidenceFields } from './new-command';
import type { PendingReportPurchaseCommand as Command } from './pending-command';
import { isPaidFor, isTerminal } from './purchase-rules';
import { MAX_FINISH_ATTEMPTS, type PurchaseRun, RETRY_DELAY_MS } from './purchase-run';
import type { PurchaseServices } from './purchase-services';

type Action<Type> = Extract<ReportPurchaseNextAction, { type: Type }>;

interface Continuation {
  continueFrom(snapshot: Snapshot): Promise<Snapshot | null>;
  ingestSnapshot(snapshot: Snapshot): void;
}

/** What has happened to the payment of one purchase. */
interface Payment {
  storePurchase?: Parameters<PurchaseServices['finalizePurchase']>[0];
  startedIapActionKey?: string;
  startedNativeActionKey?: string;
  finishedTransactionId?: string;
  lastConfirmation?: { purchaseId: string; evidence: Evidence };
}

const UNOPENED_SHEET_CODES = [
  'init-connection',
  'query-product',
  'sku-not-found',
  'item-unavailable',
  'e_item_unavailable',
  'already-owned',
];

/** Apple says so in place of showing its sheet: nothing can have been paid. */
const isUnopenedSheetError = (error: unknown) =>
  UNOPENED_SHEET_CODES.includes(getErrorCode(error)?.trim().toLowerCase() ?? '');

const productOf = ({ storeProductId, productType, appAccountToken }: Action<'iap_purchase'> | Evidence) => ({
  storeProductId,
  productType,
  appAccountToken,
});

/**
 * Paying outside the coin wallet. Once the store has taken the money, only another user stops these steps:
 * the evidence is kept, confirmed and finished even when the screen has gone.
 */
export function createPaymentSteps(run: PurchaseRun, services: PurchaseServices, flow: Continuation) {
  let payment: Payment = {};

  async function handleIap(command: Command, snapshot: Snapshot, action: Action<'iap_purchase'>) {
    const { purchaseId } = snapshot;
    const current = run.currentCommand() ?? command;
    if (current.confirmation) return confirmWithEvidence(purchaseId, current.confirmation);

    const product = productOf(action);
    const actionKey = `${product.storeProductId}:${product.appAccountToken}`;
    const isApple = action.provider === 'apple';
    let bought = isApple
      ? await services.recoverFrozenNativePurchase({
          ...product,
          transactionId: current.nativeTransactionId ?? undefined,
        })
      : undefined;
    if (!bought) {
      run.changeCommand({ purchaseId });
      if (isApple && (current.nativeAttempted || payment.startedIapActionKey === actionKey)) return snapshot;
      const onSheet = () => {
        // What somebody else pays there would reach nobody.
        if (!run.isOwner()) throw new Error('The user has changed');
        const { request } = current;
        services.storeOrders.open({ purchaseId, request, product, openedAt: services.now() });
        payment.startedIapActionKey = actionKey;
        run.changeCommand({ nativeAttempted: true });
      };
      bought = await services.startFrozenNativePurchase(product, onSheet).catch((error) => {
        const isCancelled = isUserCancelledPurchaseError(error);
        if (isCancelled) services.storeOrders.cancel(purchaseId);
        else if (isApple && isUnopenedSheetError(error)) services.storeOrders.close(product);
        else throw error;
        run.changeCommand({ nativeAttempted: false });
        throw error;
      });
    }
    if (!run.isOwner()) return snapshot;
    payment.storePurchase = bought.purchase;
    return confirmWithEvidence(purchaseId, bought.confirmation);
  }

  /** The app may have been closed between Google's sheet and its answer. Keeps the evidence that the store has then. */
  async function recoverGoogleEvidence(purchaseId: string) {
    const opened = services.storeOrders.list().find((order) => order.purchaseId === purchaseId);
    const { nextAction } = opened ? {} : await services.getPurchase(purchaseId);
    const product = opened?.product ?? (nextAction?.type === 'iap_purchase' ? productOf(nextAction) : null);
    if (!product) return;
    const bought = await services.recoverFrozenNativePurchase(product);
    if (bought) keepEvidence(purchaseId, bought.confirmation);
  }

  async function handleNative(snapshot: Snapshot, action: Action<'native_payment'>) {
    const actionKey = JSON.stringify(action.clientPayParams);
    if (actionKey === payment.startedNativeActionKey) return awaitWalletNotice(snapshot);
    payment.startedNativeActionKey = actionKey;
    try {
      await services.invokeNativePayment(action);
    } catch (error) {
      // Whatever else the wallet says, only the server knows whether it was paid.
      if (isUserCancelledPurchaseError(error)) {
        payment.startedNativeActionKey = undefined;
        throw error;
      }
    }
    return run.isOwner() ? flow.continueFrom(await services.getPurchase(snapshot.purchaseId)) : snapshot;
  }

  async function awaitWalletNotice(snapshot: Snapshot) {
    await services.wait(RETRY_DELAY_MS);
    if (run.isStopped()) return snapshot;
    const latest = await services.getPurchase(snapshot.purchaseId);
    if (latest.nextAction.type !== 'native_payment') return flow.continueFrom(latest);
    if (!run.isStopped()) flow.ingestSnapshot(latest);
    return latest;
  }

  /** Gives the id by which the store knows the purchase. */
  function keepEvidence(purchaseId: string, evidence: Evidence) {
    const fields = evidenceFields(evidence, run.currentCommand()?.nativeTransactionId);
    run.changeCommand({ purchaseId, ...fields, finishPending: true });
    return fields.nativeTransactionId;
  }

  async function confirmWithEvidence(purchaseId: string, evidence: Evidence) {
    payment.lastConfirmation = { purchaseId, evidence };
    const transactionId = keepEvidence(purchaseId, evidence);
    const answer = await services.confirmPurchase(purchaseId, evidence);
    if (answer.storeAction !== 'retain') await finishIfNeeded(evidence, transactionId);
    return flow.continueFrom(answer);
  }

  async function finishIfNeeded(evidence: Evidence, transactionId: string | null) {
    if (!payment.storePurchase) {
      const proof =
        evidence.provider === 'google'
          ? { purchaseToken: evidence.purchaseToken }
          : { transactionId: transactionId ?? undefined };
      payment.storePurchase = (
        await services.recoverFrozenNativePurchase({ ...productOf(evidence), ...proof })
      )?.purchase;
    }
    // What the store fails to list time after time was finished just before the app was closed.
    if (!payment.storePurchase && run.finishAttempts >= MAX_FINISH_ATTEMPTS)
      run.changeCommand({ finishPending: false });
    if (!payment.storePurchase || !transactionId) return;
    if (transactionId !== payment.finishedTransactionId) {
      try {
        await services.finalizePurchase(payment.storePurchase, evidence.productType);
      } catch {
        // The command stays `finishPending`.
        return;
      }
      payment.finishedTransactionId = transactionId;
      services.storeOrders.close(productOf(evidence));
    }
    run.changeCommand({
      providerTransactionId: transactionId,
      nativeTransactionId: transactionId,
      finishPending: false,
    });
  }

  /** Whether no purchase of the store is left to finish. */
  async function retryFinishIfPending(command: Command | null, { status, storeAction }: Snapshot) {
    if (!command?.finishPending) return true;
    const { confirmation } = command;
    if (!confirmation || storeAction === 'retain' || !isPaidFor(status)) return false;
    if (run.finishAttempts >= MAX_FINISH_ATTEMPTS) return false;
    run.finishAttempts += 1;
    await finishIfNeeded(
      confirmation,
      readReportIapTransactionId(confirmation) ?? command.nativeTransactionId,
    );
    const isDone = !(run.currentCommand() ?? command).finishPending;
    if (isDone && isTerminal(status)) run.clearCommand(command);
    return isDone;
  }

  return {
    handleIap,
    recoverGoogleEvidence,
    handleNative,
    confirmWithEvidence,
    retryFinishIfPending,
    lastConfirmation: () => payment.lastConfirmation,
    hasOpenedWallet: () => payment.startedNativeActionKey !== undefined,
    reset() {
      payment = {};
    },
  };
}
