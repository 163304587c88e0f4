import { whileAppActive } from '../foreground';
import { type Clock, systemClock } from './clock';

export interface Polling {
  intervalMs: number;
  /** Also runs at the start and on each return to the foreground, not only an interval later. */
  immediately?: boolean;
  /** The signal is aborted when the polling ends: look at it before writing what has arrived. */
  run(signal: AbortSignal): unknown;
}

/**
 * Repeats while the app is in the foreground. A turn is left out while the one before still runs, and a
 * failure waits for the next. Gives back its own end.
 */
export function startPolling({ intervalMs, immediately, run }: Polling, clock = systemClock): () => void {
  const ending = new AbortController();
  let isRunning = false;

  async function turn() {
    if (isRunning) return;
    isRunning = true;
    try {
      await run(ending.signal);
    } catch {
      // The next turn asks again.
    }
    isRunning = false;
  }

  const stop = whileAppActive(() => {
    if (immediately) void turn();
    return clock.every(intervalMs, turn);
  });
  return () => {
    stop();
    ending.abort();
  };
}

interface PollUntil<Answer> {
  ask(): Promise<Answer>;
  /** How long to wait before asking again, or null for the answer that was waited for. */
  retryAfterMs(answer: Answer): number | null;
  timeoutMs: number;
  signal?: AbortSignal;
}

/**
 * Asks until the answer is final, and gives null when the time is up first. Rejects with a failure of `ask`,
 * and with "Cancelled" once the signal is aborted.
 */
export async function pollUntil<Answer>(
  { ask, retryAfterMs, timeoutMs, signal }: PollUntil<Answer>,
  clock: Pick<Clock, 'now' | 'wait'> = systemClock,
): Promise<Answer | null> {
  const deadline = clock.now() + timeoutMs;
  const throwIfCancelled = () => {
    if (signal?.aborted) throw new Error('Cancelled');
  };
  do {
    throwIfCancelled();
    const answer = await ask();
    throwIfCancelled();
    const delay = retryAfterMs(answer);
    if (delay === null) return answer;
    await clock.wait(Math.max(0, Math.min(delay, deadline - clock.now())), signal);
  } while (clock.now() < deadline);
  return null;
}
