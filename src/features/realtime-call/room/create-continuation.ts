/*
 * Builds a small store and the actions that drive one paid continuation. A press sends a command
 * and turns the answer or the error code into a status, into leaving, or into a failure report.
 * The recharge actions only move a flag, except that finishing also makes the status idle again.
 * The command id lives in the closure, not in the store.
 */
import type { ContinueNewcomerConsultationResponse } from '@orlavo/shared-types/newcomer-consultation';
import { createStore } from 'zustand/vanilla';
import { isFinalRefusal } from '@/core/failure';

interface ContinuationState {
  status: 'idle' | 'processing' | 'insufficient_balance';
  isRecharging: boolean;
}

interface ContinuationDependencies {
  newId(): string;
  send(commandId: string): Promise<ContinueNewcomerConsultationResponse>;
  readErrorCode(error: unknown): string | undefined;
  apply(answer: ContinueNewcomerConsultationResponse): void;
  leave(): void;
  onFailure(code: string | undefined): void;
}

/** The newcomer's choice to go on for coins once the free minutes are over. */
export function createContinuation({
  newId,
  send,
  readErrorCode,
  apply,
  leave,
  onFailure,
}: ContinuationDependencies) {
  const store = createStore<ContinuationState>(() => ({ status: 'idle', isRecharging: false }));
  const { getState, setState } = store;
  /** Kept until the server has decided, so that it knows a second press for the same command. */
  let commandId: string | null = null;

  async function continuePaid() {
    // The status changes before the first await, so a second press while a request runs stops
    // here.
    if (getState().status === 'processing') return;
    setState({ status: 'processing' });
    // After a failure that was not final the old id goes out again; an answer or a final refusal
    // makes room for a new one.
    commandId ??= newId();
    try {
      const answer = await send(commandId);
      commandId = null;
      apply(answer);
      if (answer.status === 'paid_active') setState({ status: 'idle', isRecharging: false });
      if (answer.status === 'insufficient_balance') setState({ status: answer.status });
      if (answer.status === 'window_closed') leave();
    } catch (error) {
      if (isFinalRefusal(error)) commandId = null;
      const code = readErrorCode(error);
      if (code === 'CONTINUATION_WINDOW_CLOSED') return leave();
      // The server may refuse by an error code too; these two codes end in a state of their own
      // and do not reach onFailure.
      if (code === 'CONTINUATION_INSUFFICIENT_BALANCE') return setState({ status: 'insufficient_balance' });
      setState({ status: 'idle' });
      onFailure(code);
    }
  }

  return {
    store,
    continuePaid,
    openRecharge: () => setState({ isRecharging: true }),
    closeRecharge: () => setState({ isRecharging: false }),
    finishRecharge: () => setState({ isRecharging: false, status: 'idle' }),
  };
}
