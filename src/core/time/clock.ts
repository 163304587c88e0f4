/** What a state machine is given in place of `Date` and the timers. */
export interface Clock {
  now(): number;
  /** Rejects with "Cancelled" once the signal is aborted. */
  wait(milliseconds: number, signal?: AbortSignal): Promise<void>;
  /** Runs once, when `now()` has reached the time. Gives back its own end. */
  at(time: number, run: () => void): () => void;
  /** Gives back its own end. */
  every(milliseconds: number, run: () => void): () => void;
}

// A timer that is set for longer fires at once.
const LONGEST_TIMER = 2 ** 31 - 1;

/** Looks up `Date` and the timers at each call, so fake timers and a browser's test clock move it. */
export const systemClock: Clock = {
  now: () => Date.now(),

  wait: (milliseconds, signal) =>
    new Promise((resolve, reject) => {
      const timer = setTimeout(() => {
        signal?.removeEventListener('abort', cancel);
        resolve();
      }, milliseconds);
      function cancel() {
        clearTimeout(timer);
        reject(new Error('Cancelled'));
      }
      if (signal?.aborted) cancel();
      else signal?.addEventListener('abort', cancel, { once: true });
    }),

  at(time, run) {
    const arm = (): ReturnType<typeof setTimeout> =>
      setTimeout(
        () => {
          if (Date.now() < time) timer = arm();
          else run();
        },
        Math.min(Math.max(0, time - Date.now()), LONGEST_TIMER),
      );
    let timer = arm();
    return () => clearTimeout(timer);
  },

  every(milliseconds, run) {
    const timer = setInterval(run, milliseconds);
    return () => clearInterval(timer);
  },
};
