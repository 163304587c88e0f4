import type { ConsultationEndResponse } from '@orlavo/shared-types/billing';
import { isFinalRefusal } from '@/core/failure';
import { whenNetworkIsBack } from '@/core/follow-network';
import type { Clock } from '@/core/time/clock';
import type { StoredRecord } from '@/store/stored/stored-record';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 15_000;

/** Also by an answer that this version can't read. */
const isAnswered = (error: unknown) =>
  isFinalRefusal(error) || (error instanceof Error && error.name === 'ZodError');

interface HangUpsSetup {
  /** The sessions whose end the server hasn't confirmed. */
  record: Pick<StoredRecord<string[]>, 'get' | 'update'>;
  clock: Clock;
  end(sessionId: string): Promise<ConsultationEndResponse>;
  /** The server has heard of one that it had missed at first. */
  onHeardLate(): void;
}

/**
 * The calls that were hung up here. Until the server has heard of it, the other side waits for somebody who has gone,
 * and the master can't be called: so it is asked again, also after a restart.
 */
export function createHangUps({ record, clock, end, onHeardLate }: HangUpsSetup) {
  const hungUp = new Set<string>();
  let pauseMs = FIRST_PAUSE_MS;
  let stopWaiting = () => {};

  const isUnheard = (sessionId: string) => record.get().includes(sessionId);

  function forget(sessionId: string) {
    record.update((ids) => {
      const others = ids.filter((id) => id !== sessionId);
      return others.length > 0 ? others : null;
    });
  }

  function askAgainSoon() {
    stopWaiting();
    const stopTimer = clock.at(clock.now() + pauseMs, askAgain);
    pauseMs = Math.min(2 * pauseMs, LONGEST_PAUSE_MS);
    const stopListening = whenNetworkIsBack(askAgain);
    stopWaiting = () => {
      stopTimer();
      stopListening();
    };
  }

  /** For all that the server hasn't heard of. A sign-out leaves none. */
  function askAgain() {
    stopWaiting();
    for (const sessionId of record.get()) hangUp(sessionId).catch(() => {});
  }

  async function hangUp(sessionId: string): Promise<ConsultationEndResponse> {
    const isLate = isUnheard(sessionId);
    hungUp.add(sessionId);
    if (!isLate) record.update((ids) => [...ids, sessionId]);
    const answer = end(sessionId);
    if (await answer.then(() => true, isAnswered)) {
      pauseMs = FIRST_PAUSE_MS;
      forget(sessionId);
      if (isLate) onHeardLate();
    } else askAgainSoon();
    return answer;
  }

  return {
    hangUp,
    askAgain,
    /** Before anything is read of a call that may have been hung up here. Rejects while the server can't be told. */
    async ensureHeard(sessionId: string): Promise<void> {
      if (!isUnheard(sessionId)) return;
      await hangUp(sessionId).catch((error) => {
        if (isUnheard(sessionId)) throw error;
      });
    },
    /** Here, or in another window that the server hasn't heard yet. */
    isHungUp: (sessionId: string | null) =>
      sessionId !== null && (hungUp.has(sessionId) || isUnheard(sessionId)),
  };
}

export type HangUps = ReturnType<typeof createHangUps>;
