import type { ContinueNewcomerConsultationResponse } from '@orlavo/shared-types/newcomer-consultation';
import { createStore } from 'zustand/vanilla';
import { isPaidRefusal } from '@/services/paid-command';

interface ContinuationState {
  /** While "checking", the server may or may not have taken the coins. */
  status: 'idle' | 'processing' | 'checking' | 'insufficient_balance';
  isRecharging: boolean;
}

interface ContinuationDependencies {
  newId(): string;
  send(commandId: string): Promise<ContinueNewcomerConsultationResponse>;
  readErrorCode(error: unknown): string | undefined;
  apply(answer: ContinueNewcomerConsultationResponse): void;
  leave(): void;
  onUnknownOutcome(): void;
  onFailure(code: string | undefined): void;
}

/** The newcomer's choice to go on for coins once the free minutes are over. */
export function createContinuation({
  newId,
  send,
  readErrorCode,
  apply,
  leave,
  onUnknownOutcome,
  onFailure,
}: ContinuationDependencies) {
  const store = createStore<ContinuationState>(() => ({ status: 'idle', isRecharging: false }));
  const { getState, setState } = store;
  /** Kept until the server has decided, so that it knows a second press for the same command. */
  let commandId: string | null = null;

  async function continuePaid() {
    if (['processing', 'checking'].includes(getState().status)) return;
    setState({ status: 'processing' });
    commandId ??= newId();
    try {
      const answer = await send(commandId);
      commandId = null;
      apply(answer);
      if (answer.status === 'paid_active') setState({ status: 'idle', isRecharging: false });
      if (answer.status === 'insufficient_balance') setState({ status: answer.status });
      if (answer.status === 'window_closed') leave();
    } catch (error) {
      if (!isPaidRefusal(error)) {
        setState({ status: 'checking' });
        return onUnknownOutcome();
      }
      commandId = null;
      const code = readErrorCode(error);
      if (code === 'CONTINUATION_WINDOW_CLOSED') return leave();
      if (code === 'CONTINUATION_INSUFFICIENT_BALANCE') return setState({ status: 'insufficient_balance' });
      setState({ status: 'idle' });
      onFailure(code);
    }
  }

  return {
    store,
    continuePaid,
    /** The call has been asked for since: if it isn't paid by now, the customer may press again. */
    noteCallState: () => getState().status === 'checking' && setState({ status: 'idle' }),
    openRecharge: () => setState({ isRecharging: true }),
    closeRecharge: () => setState({ isRecharging: false }),
    finishRecharge: () => setState({ isRecharging: false, status: 'idle' }),
  };
}
