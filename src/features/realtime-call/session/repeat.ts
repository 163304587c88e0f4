import type { Clock } from '@/core/time/clock';

/** How often a call asks the server how it stands. */
export const POLL_EVERY_MS = 2000;

/**
 * Runs at once and then at every interval, leaving out a turn while the last still runs. Unlike a screen's
 * polling it goes on in the background, as a call does. Gives back its own end.
 */
export function repeat(
  clock: Clock,
  intervalMs: number,
  run: (isStopped: () => boolean) => Promise<unknown>,
): () => void {
  let isRunning = false;
  let isStopped = false;
  async function turn() {
    if (isRunning) return;
    isRunning = true;
    await run(() => isStopped).catch(() => {});
    isRunning = false;
  }
  const stop = clock.every(intervalMs, turn);
  void turn();
  return () => {
    isStopped = true;
    stop();
  };
}
