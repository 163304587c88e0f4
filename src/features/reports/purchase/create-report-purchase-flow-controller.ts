import type { ReportPurchaseSnapshot as Snapshot } from '@orlavo/shared-types/report-purchase';
import { isPurchaseAwaitingApproval } from '@/features/billing/public/report-payments';
import { NotStoredError } from '@/platform/key-value-store';
import { isPaidRefusal } from '@/services/paid-command';
import { createPurchaseFollower } from './follow-purchase';
import { commandAtStore, commandOf, evidenceFields } from './new-command';
import { type PendingReportPurchaseCommand as Command, hasExpired } from './pending-command';
import {
  isFree,
  isOpenAtApple,
  isResumable,
  isSamePurchaseInput,
  isSurelyUnpaid,
  isTimeoutError,
  isUnknownPurchaseError,
  isVoid,
  type ReportPurchaseInput,
} from './purchase-rules';
import { createPurchaseRun } from './purchase-run';
import { type PurchaseServices, purchaseServices } from './purchase-services';

type Outcome = Promise<Snapshot | null>;

const MAKES_WAY = Symbol('The leftover is out of the way');

/** What is left to do once other windows may order again. */
type Follow = () => Promise<Snapshot | null | typeof MAKES_WAY>;
/** Asked right before a new order, while no other window can make one. */
type MayOrder = () => Promise<boolean>;

const followNothing: Follow = async () => null;
const makeWay: Follow = async () => MAKES_WAY;

/**
 * Buys one report at a time, for one screen. Three rules keep the money safe:
 * the command is on the device before its order is asked for, and stays until the purchase has settled;
 * a request is sent again only under its old key; and a leftover is cancelled or followed before anything new is bought.
 */
export function createReportPurchaseFlowController(overrides: Partial<PurchaseServices> = {}) {
  const services = { ...purchaseServices, ...overrides };
  const run = createPurchaseRun(services);
  const follower = createPurchaseFollower(run, services);
  const {
    serve,
    hasMadeWay,
    continueFrom,
    handleFailure,
    cancelPendingCommand,
    ingestSnapshot,
    confirmPending,
  } = follower;
  let activeOperation: Outcome | null = null;

  function runSingleFlight(operation: () => Outcome): Outcome {
    if (activeOperation) return activeOperation;
    run.finishAttempts = 0;
    run.emit({ inFlight: true });
    activeOperation = operation().finally(() => {
      activeOperation = null;
      run.emit({ inFlight: false });
    });
    return activeOperation;
  }

  /** Gives the user whose run this is. */
  function begin() {
    const userId = services.getCurrentUserId();
    run.ownerUserId = userId ?? null;
    run.navigationHandedOff = false;
    return userId;
  }

  async function start(input: ReportPurchaseInput, mayOrder: MayOrder): Outcome {
    const userId = begin();
    if (!userId) return null;
    const createWanted = async () =>
      (await takeUpPaidSince(userId, input)) ?? create(userId, input, mayOrder);
    const knownKeys = services.orderTurns.settledKeys();
    const passedKeys: string[] = [];
    for (;;) {
      const follow = await services.orderTurns.take(async (settledMeanwhile) => {
        if (run.isStopped()) return followNothing;
        const leftover = findLeftover(userId, input, settledMeanwhile, passedKeys);
        if (!leftover) return createWanted();
        passedKeys.push(leftover.request.idempotencyKey);
        serve(leftover, isSamePurchaseInput(leftover, input) ? 'wanted' : 'inTheWay');
        return settleLeftover(leftover, input);
      }, knownKeys);
      const reached = await follow();
      if (reached !== MAKES_WAY) return reached;
    }
  }

  /** What lies in the slot comes first. Behind it, several orders for this very report may be open. */
  function findLeftover(
    userId: string,
    input: ReportPurchaseInput,
    settledMeanwhile: Command['request'][],
    passedKeys: string[],
  ) {
    const isLeft = ({ request }: Command) => !passedKeys.includes(request.idempotencyKey);
    const stored = services.readPendingCommand(userId);
    if (stored && isLeft(stored)) return stored;
    const openedAtStore = services.storeOrders.list().filter(({ isCancelled }) => !isCancelled);
    const command = [
      ...services.commandsInWriting.list(),
      ...openedAtStore.map((order) => commandAtStore(userId, order)),
      // Confirm was pressed in another window too, which has let go of its command: this one shows the same report.
      ...settledMeanwhile.map((request) => commandOf(userId, request, services.now())),
    ].find((one) => isLeft(one) && isSamePurchaseInput(one, input));
    if (command) {
      services.writePendingCommand(command);
      services.commandsInWriting.remove(command.purchaseId);
    }
    return command;
  }

  async function settleLeftover(leftover: Command, input: ReportPurchaseInput): Promise<Follow> {
    const isOutdatedGift = isFree(leftover) && hasExpired(leftover, services.now());
    const isOtherAtApple = isOpenAtApple(leftover) && !isSamePurchaseInput(leftover, input);
    if (isResumable(leftover) && !isOutdatedGift && !isOtherAtApple)
      return () => resumeLeftover(leftover, input);
    run.emitFresh(null);
    if (isOtherAtApple && !isSurelyUnpaid(leftover)) return passPending(leftover, input);
    if (leftover.request.paymentMethod === 'google' && leftover.purchaseId) {
      const failure = await follower.recoverGoogleEvidence(leftover.purchaseId).catch((error) => ({ error }));
      if (run.isStopped()) return followNothing;
      if (failure && isPurchaseAwaitingApproval(failure.error)) return passPending(leftover, input);
      if (failure && !isUnknownPurchaseError(failure.error)) return endUnconfirmed();
      const recovered = run.currentCommand();
      if (recovered && isResumable(recovered)) return () => resumeLeftover(recovered, input);
    }
    return cancelLeftover(leftover, input);
  }

  /** It is delivered once it is paid for. Until then only the same report can't be bought. */
  function passPending(leftover: Command, input: ReportPurchaseInput) {
    if (!isSamePurchaseInput(leftover, input)) {
      run.clearCommand(leftover);
      return makeWay;
    }
    return endPending();
  }

  function endPending() {
    run.emit({ origin: 'protected_restore' });
    return followNothing;
  }

  function endUnconfirmed() {
    run.emit({ errorCode: 'UNKNOWN', outcomeUnknown: true });
    return followNothing;
  }

  async function resumeLeftover(leftover: Command, input: ReportPurchaseInput) {
    run.emitFresh(isSamePurchaseInput(leftover, input) ? 'new_purchase' : null);
    run.failure = null;
    const reached = await restoreExisting(leftover);
    if (!reached || !hasMadeWay(reached)) {
      const isAnswered = run.failure ? isPaidRefusal(run.failure) : reached?.status === 'pending_payment';
      if (!isAnswered || run.isStopped() || !hasExpired(leftover, services.now())) return reached;
      run.clearCommand(leftover);
      return MAKES_WAY;
    }
    if (isOpenAtApple(leftover) && isVoid(reached.status)) {
      services.storeOrders.cancel(reached.purchaseId);
      return MAKES_WAY;
    }
    const hasFailedForFree = isFree(leftover) && reached.status === 'generation_failed';
    return isSamePurchaseInput(leftover, input) && !hasFailedForFree ? reached : MAKES_WAY;
  }

  async function cancelLeftover(leftover: Command, input: ReportPurchaseInput): Promise<Follow> {
    const answer = await cancelPendingCommand(leftover, 'user_cancelled');
    if (run.isStopped()) return followNothing;
    if (!answer) {
      // Another window may have let go of it meanwhile, because its report is there.
      if (!run.currentCommand()) services.writePendingCommand(leftover);
      return endUnconfirmed();
    }
    if (answer.outcome !== 'protected') return makeWay;
    const { purchaseId, status } = answer;
    const isOutdated = status === 'pending_payment' && hasExpired(leftover, services.now());
    if (isOutdated || isVoid(status)) {
      run.clearCommand(leftover);
      return makeWay;
    }
    if (status === 'pending_payment') return endPending();
    run.emit({ origin: 'protected_restore' });
    return async () => {
      try {
        const reached = await continueFrom(await services.getPurchase(purchaseId));
        return reached && hasMadeWay(reached) && !isSamePurchaseInput(leftover, input) ? MAKES_WAY : reached;
      } catch (error) {
        return handleFailure({ ...leftover, purchaseId }, error);
      }
    };
  }

  /** The store's sheet was closed for this very report, and it was paid for since. Null where it wasn't. */
  async function takeUpPaidSince(userId: string, input: ReportPurchaseInput): Promise<Follow | null> {
    for (const order of services.storeOrders.list()) {
      if (!order.isCancelled || !isSamePurchaseInput(order, input)) continue;
      let isPending = false;
      const bought = await services.recoverFrozenNativePurchase(order.product).catch((error) => {
        isPending = isPurchaseAwaitingApproval(error);
      });
      if (run.isStopped()) return followNothing;
      if (!bought && !isPending) continue;
      run.emitFresh('new_purchase');
      if (!bought) return endPending();
      const evidence = evidenceFields(bought.confirmation);
      const command = { ...commandAtStore(userId, order), ...evidence, finishPending: true };
      serve(command, 'wanted');
      services.writePendingCommand(command);
      return async () => {
        run.failure = null;
        const reached = await confirmPending();
        if (!isPaidRefusal(run.failure)) return reached;
        // Then the store gives the money back.
        services.storeOrders.close(order.product);
        run.clearCommand(command);
        return MAKES_WAY;
      };
    }
    return null;
  }

  async function create(userId: string, input: ReportPurchaseInput, mayOrder: MayOrder): Promise<Follow> {
    run.emitFresh('new_purchase');
    if (!(await mayOrder()) || run.isStopped()) return followNothing;
    const { reportId, profileIds, paymentMethod, soulmateTargetGender, clientContext } = input;
    const request = {
      idempotencyKey: services.createIdempotencyKey(),
      reportId,
      profileIds,
      paymentMethod,
      ...(soulmateTargetGender && { soulmateTargetGender }),
      clientContext: clientContext ?? services.getClientContext(),
    };
    const command = commandOf(userId, request, services.now());
    serve(command, 'wanted');
    services.writePendingCommand(command);
    services.orderTurns.noteAsked(command.request);
    try {
      const snapshot = await services.createPurchase(command.request);
      return () => continueFrom(snapshot).catch((error: unknown) => handleFailure(command, error));
    } catch (error) {
      const outcome = await handleFailure(command, error);
      return async () => outcome;
    }
  }

  async function restoreExisting(command: Command): Outcome {
    try {
      if (!command.purchaseId) return await lookupThenRetry(command);
      return await continueFrom(await services.getPurchase(command.purchaseId));
    } catch (error) {
      const mayLookUp = run.isOwner() && (isTimeoutError(error) || isUnknownPurchaseError(error));
      return mayLookUp ? lookupThenRetry(command) : handleFailure(command, error);
    }
  }

  function lookupThenRetry(command: Command): Outcome {
    return services
      .getPurchaseByIdempotencyKey(command.request.idempotencyKey)
      .catch((error: unknown) => {
        if (isUnknownPurchaseError(error) && run.isOwner()) return services.createPurchase(command.request);
        throw error;
      })
      .then(continueFrom, (error: unknown) => handleFailure(command, error));
  }

  async function restore(): Outcome {
    const userId = begin();
    const leftover = userId && services.readPendingCommand(userId);
    if (!leftover) return null;
    serve(leftover, 'leftover');
    run.emitFresh('explicit_restore');
    return restoreExisting(leftover);
  }

  function wake(operation: () => Outcome) {
    run.aborted = false;
    return runSingleFlight(operation);
  }

  return {
    /** Rejects where the input makes no valid order. */
    start: (input: ReportPurchaseInput, mayOrder: MayOrder = async () => true) =>
      wake(() =>
        start(input, mayOrder).catch((error) => {
          if (error instanceof NotStoredError) return handleFailure(null, error);
          throw error;
        }),
      ),
    restore: () => wake(restore),
    confirmPending: () => runSingleFlight(confirmPending),
    abort() {
      run.aborted = true;
    },
    handleUiUnmount() {
      if (!run.navigationHandedOff) run.aborted = true;
    },
    getState: () => run.state,
    subscribe: run.subscribe,
    ingestSnapshot,
  };
}
