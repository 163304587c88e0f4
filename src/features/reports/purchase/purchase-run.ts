import type { ReportPurchaseErrorCode, ReportPurchaseSnapshot } from '@orlavo/shared-types/report-purchase';
import { createStore } from 'zustand/vanilla';
import type { PendingReportPurchaseCommand as Command } from './pending-command';
import type { PurchaseServices } from './purchase-services';

export const RETRY_DELAY_MS = 1500;
export const MAX_FINISH_ATTEMPTS = 3;

export interface ReportPurchaseState {
  purchase: ReportPurchaseSnapshot | null;
  errorCode: ReportPurchaseErrorCode | 'UNKNOWN' | null;
  errorFallbackMessage: string | null;
  /** The failure has left an order that may be paid. The next start finds out. */
  outcomeUnknown: boolean;
  userCancelled: boolean;
  /** The document that the screen may open now. */
  navigatedDocumentId: string | null;
  inFlight: boolean;
  origin: 'new_purchase' | 'explicit_restore' | 'protected_restore' | null;
}

export const NO_FAILURE = {
  errorCode: null,
  errorFallbackMessage: null,
  outcomeUnknown: false,
  userCancelled: false,
};
const INITIAL_STATE: ReportPurchaseState = {
  ...NO_FAILURE,
  purchase: null,
  navigatedDocumentId: null,
  inFlight: false,
  origin: null,
};

/**
 * A command is for what the user has asked for on this screen, or a leftover of an earlier run: "inTheWay" where it is
 * for another report than the one that the user wants now.
 */
export type CommandRole = 'wanted' | 'leftover' | 'inTheWay';

/** What the steps of one controller share: its state, whose purchase it is, and its way to the stored command. */
export function createPurchaseRun(services: PurchaseServices) {
  const store = createStore<ReportPurchaseState>(() => INITIAL_STATE);

  const run = {
    get state() {
      return store.getState();
    },
    aborted: false,
    ownerUserId: null as string | null,
    /** Every screen has a controller, and all share one slot: a run touches only the command that it serves. */
    served: null as { key: string; role: CommandRole } | null,
    navigationHandedOff: false,
    finishAttempts: 0,
    /** What the last step failed with, if it did. */
    failure: null as unknown,

    isOwner: () => run.ownerUserId !== null && services.getCurrentUserId() === run.ownerUserId,
    isStopped: () => run.aborted || !run.isOwner(),

    /** Read anew at every step: anything may have happened during a wait. */
    currentCommand(): Command | null {
      const userId = services.getCurrentUserId();
      if (!userId || (run.ownerUserId !== null && !run.isOwner())) return null;
      const command = services.readPendingCommand(userId);
      return run.served === null || command?.request.idempotencyKey === run.served.key ? command : null;
    },

    changeCommand(changes: Partial<Command>): void {
      const command = run.currentCommand();
      if (command) services.writePendingCommand({ ...command, ...changes });
    },

    clearCommand({ userId, request }: Command): void {
      if (userId !== services.getCurrentUserId()) return;
      services.orderTurns.noteSettled(request);
      try {
        services.clearPendingCommand(request.idempotencyKey);
      } catch {
        // The next start asks the server about what stays behind.
      }
    },

    emit: (changes: Partial<ReportPurchaseState>): void => store.setState(changes),

    emitFresh: (origin: ReportPurchaseState['origin']): void =>
      run.emit({ ...INITIAL_STATE, inFlight: true, origin }),

    /** Tells of the state as it is, and then of every change. */
    subscribe(listener: (state: ReportPurchaseState) => void): () => void {
      listener(store.getState());
      return store.subscribe(listener);
    },
  };
  return run;
}

export type PurchaseRun = ReturnType<typeof createPurchaseRun>;
