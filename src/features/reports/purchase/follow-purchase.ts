import type {
  CancelReportPurchaseResponse,
  ReportPurchaseCancellationReason,
  ReportPurchaseSnapshot as Snapshot,
} from '@orlavo/shared-types/report-purchase';
import {
  isPurchaseAwaitingApproval,
  isStoreOutcomeUnknownError,
  isUserCancelledPurchaseError,
} from '@/features/billing/public/report-payments';
import { appI18n } from '@/i18n';
import { NotStoredError } from '@/platform/key-value-store';
import { isPaidRefusal } from '@/services/paid-command';
import { createPaymentSteps } from './payment-steps';
import type { PendingReportPurchaseCommand as Command } from './pending-command';
import {
  hasLocalPaymentEvidence,
  isBeingWritten,
  isFree,
  isIapCleanupComplete,
  isOpenAtApple,
  isOverAt,
  isPaidFor,
  isReadable,
  isSettled,
  isSurelyUnpaid,
  isUncertainFreeCreateFailure,
  isUnknownPurchaseError,
  readBusinessError,
} from './purchase-rules';
import {
  type CommandRole,
  MAX_FINISH_ATTEMPTS,
  NO_FAILURE,
  type PurchaseRun,
  RETRY_DELAY_MS,
} from './purchase-run';
import type { PurchaseServices } from './purchase-services';

const snapshotKey = ({
  purchaseId,
  status,
  updatedAt,
  reportDocumentId,
  nextAction,
  storeAction,
}: Snapshot) => JSON.stringify({ purchaseId, status, updatedAt, reportDocumentId, nextAction, storeAction });

/** Does what the server asks for, answer by answer, until a purchase has settled or failed. */
export function createPurchaseFollower(run: PurchaseRun, services: PurchaseServices) {
  const payment = createPaymentSteps(run, services, { continueFrom, ingestSnapshot });
  let lastSnapshotKey: string | null = null;
  let billingRefresh: Promise<unknown> | null = null;

  function ingestSnapshot(snapshot: Snapshot) {
    const key = snapshotKey(snapshot);
    if (key === lastSnapshotKey) return run.state;
    lastSnapshotKey = key;
    const { status, paymentMethod } = snapshot;
    const command = run.currentCommand();
    if (command && isOverAt(command, status)) run.clearCommand(command);
    // The coins have come back since the balance was last asked for.
    if (status === 'generation_failed' || status === 'refunded') billingRefresh = null;
    if (paymentMethod === 'orlavo-coins' && isPaidFor(status))
      billingRefresh ??= services.refreshBillingSnapshot().catch(() => {});
    run.emit({
      ...NO_FAILURE,
      purchase: snapshot,
      ...(!isReadable(status) && { navigatedDocumentId: null }),
    });
    return run.state;
  }

  function exposeDocument(
    { status, reportDocumentId }: Snapshot,
    command: Command | null,
    finishDone: boolean,
  ) {
    // Its buyer has asked for another report.
    if (run.served?.role === 'inTheWay') return;
    const isOwn = run.served?.role === 'wanted' && command !== null;
    const isExposed = isOwn
      ? isReadable(status) && isIapCleanupComplete(command, finishDone)
      : status === 'completed' && finishDone;
    const navigatedDocumentId = isExposed ? reportDocumentId : null;
    if (navigatedDocumentId && status === 'generating') run.navigationHandedOff = true;
    if (navigatedDocumentId !== run.state.navigatedDocumentId) run.emit({ navigatedDocumentId });
  }

  /** A report that is paid for is written by itself: whoever wants another one needn't wait for it. */
  const hasMadeWay = (snapshot: Snapshot) =>
    isSettled(snapshot) || (run.served?.role === 'inTheWay' && isBeingWritten(snapshot.status));

  async function continueFrom(snapshot: Snapshot): Promise<Snapshot | null> {
    if (run.isStopped()) return snapshot;
    const { purchaseId, nextAction, status, storeAction } = snapshot;
    if (run.currentCommand()?.purchaseId !== purchaseId) run.changeCommand({ purchaseId });
    const command = run.currentCommand();
    // Its buyer asks for another one, and won't see it now.
    if (command && run.served?.role === 'inTheWay' && (isBeingWritten(status) || status === 'completed'))
      services.keepForLater({ ...command, isWritten: status === 'completed' });
    ingestSnapshot(snapshot);
    if (run.aborted) return snapshot;

    const finishDone = await payment.retryFinishIfPending(command, snapshot);
    if (!run.isOwner()) return snapshot;
    exposeDocument(snapshot, command, finishDone);
    if (command && finishDone && hasMadeWay(snapshot)) {
      if (!isSettled(snapshot)) void services.announceReport(purchaseId);
      run.clearCommand(command);
      return snapshot;
    }
    await billingRefresh;
    if (run.isStopped()) return snapshot;

    if (nextAction.type === 'none') {
      const mayFinish = !finishDone && command?.confirmation && storeAction !== 'retain';
      if (!mayFinish || run.finishAttempts >= MAX_FINISH_ATTEMPTS) return snapshot;
      // Nothing was tried in this status. The pass counts all the same, or there would be no end.
      if (!isPaidFor(status)) run.finishAttempts += 1;
      await services.wait(RETRY_DELAY_MS);
      return continueFrom(snapshot);
    }
    if (nextAction.type === 'poll_status') {
      await services.wait(nextAction.retryAfterMs);
      return run.isStopped() ? snapshot : continueFrom(await services.getPurchase(purchaseId));
    }
    const unpaid = run.currentCommand();
    if (!unpaid) return snapshot;
    const paying =
      nextAction.type === 'iap_purchase'
        ? payment.handleIap(unpaid, snapshot, nextAction)
        : payment.handleNative(snapshot, nextAction);
    return paying.catch((error: unknown) => handlePaymentFailure(unpaid, snapshot, error));
  }

  async function handlePaymentFailure(command: Command, snapshot: Snapshot, error: unknown) {
    if (!run.isOwner()) return run.state.purchase;
    const current = run.currentCommand() ?? command;
    if (isUserCancelledPurchaseError(error)) {
      await cancelPendingCommand(current, 'user_cancelled');
      if (run.isOwner()) run.emit({ ...NO_FAILURE, purchase: snapshot, userCancelled: true });
      return null;
    }
    const mayComeLater = isOpenAtApple(current) && !isSurelyUnpaid(current);
    if (!mayComeLater && !isPurchaseAwaitingApproval(error)) return handleFailure(command, error);
    run.changeCommand({ purchaseId: snapshot.purchaseId, nativeAttempted: true });
    run.emit({ ...NO_FAILURE, purchase: snapshot });
    return snapshot;
  }

  /** Without an answer the command stays: its key is all that leads to an order that may be paid. */
  async function cancelPendingCommand(command: Command, reason: ReportPurchaseCancellationReason) {
    if (hasLocalPaymentEvidence(command)) return null;
    const answer = await services
      .cancelPurchase({ idempotencyKey: command.request.idempotencyKey, reason })
      .catch((error: unknown): CancelReportPurchaseResponse | null => {
        const isUnpaid = isUnknownPurchaseError(error) || isSurelyUnpaid(run.currentCommand() ?? command);
        return isUnpaid ? { outcome: 'no_order' } : null;
      });
    if (answer?.outcome === 'protected') run.changeCommand({ purchaseId: answer.purchaseId });
    else if (answer) run.clearCommand(command);
    return answer;
  }

  async function handleFailure(command: Command | null, error: unknown): Promise<Snapshot | null> {
    const isForeign = () => command !== null && command.userId !== services.getCurrentUserId();
    if (isForeign()) return run.state.purchase;
    run.failure = error;
    const refusal = readBusinessError(error);
    const isRefundPending = refusal?.code === 'REPORT_REFUND_PENDING';
    // The server may not have heard yet of money that a wallet or the store has taken.
    const mayBePaid = payment.hasOpenedWallet() || isStoreOutcomeUnknownError(error);
    if (command && !isRefundPending && !mayBePaid) {
      const current = run.currentCommand() ?? command;
      if (!isUncertainFreeCreateFailure(current, refusal))
        await cancelPendingCommand(current, 'create_failed');
      if (isForeign()) return run.state.purchase;
    }
    const open = run.currentCommand();
    const isRefused = refusal !== null && (isPaidRefusal(error) || (open !== null && isFree(open)));
    const outcomeUnknown = open !== null && !isRefused;
    // The coins may have gone without a word.
    if (outcomeUnknown && open.request.paymentMethod === 'orlavo-coins')
      services.refreshBillingSnapshot().catch(() => {});
    if (!refusal) {
      const errorFallbackMessage = error instanceof NotStoredError ? appI18n.t('common:notStored') : null;
      run.emit({ errorCode: 'UNKNOWN', errorFallbackMessage, outcomeUnknown });
      return command && run.state.purchase;
    }
    const { code, fallbackMessage } = refusal;
    run.emit({ ...NO_FAILURE, errorCode: code, errorFallbackMessage: fallbackMessage, outcomeUnknown });
    return isRefundPending && command?.purchaseId ? run.state.purchase : null;
  }

  /** Sends the store's evidence again, if there is any. */
  async function confirmPending() {
    const command = run.currentCommand();
    const last = payment.lastConfirmation();
    const evidence = command?.confirmation ?? last?.evidence;
    const purchaseId = command?.purchaseId ?? last?.purchaseId;
    if (!evidence || !purchaseId) return run.state.purchase;
    if (command) run.served ??= { key: command.request.idempotencyKey, role: 'leftover' };
    return payment
      .confirmWithEvidence(purchaseId, evidence)
      .catch((error: unknown) => handleFailure(command, error));
  }

  /** From now on it follows the purchase of this command, and remembers nothing of an earlier one. */
  function serve({ request }: Command, role: CommandRole) {
    const key = request.idempotencyKey;
    if (key !== run.served?.key) payment.reset();
    run.served = { key, role };
    lastSnapshotKey = null;
    billingRefresh = null;
  }

  const { recoverGoogleEvidence } = payment;
  return {
    serve,
    hasMadeWay,
    recoverGoogleEvidence,
    ingestSnapshot,
    continueFrom,
    cancelPendingCommand,
    handleFailure,
    confirmPending,
  };
}
