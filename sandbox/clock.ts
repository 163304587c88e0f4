import { setImmediate as letWorkGoOn } from 'node:timers/promises';

export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;
/** The server's day begins at midnight in UTC+8. */
export const SERVER_DAY_OFFSET_MS = 8 * HOUR_MS;

const LONGEST_TIMEOUT_MS = 2 ** 31 - 1;

interface Timer {
  dueAt: number;
  act: () => void;
}

/** The time of one sandbox. It runs like the machine's, and can be moved ahead. */
export class Clock {
  #aheadMs: number;
  readonly #timers = new Set<Timer>();
  #alarm?: NodeJS.Timeout;
  #isStopped = false;
  #pausedAt: number | null = null;
  readonly #onFault: (error: unknown) => void;

  constructor(startsAt: string | undefined, onFault: (error: unknown) => void) {
    this.#aheadMs = startsAt ? Date.parse(startsAt) - Date.now() : 0;
    this.#onFault = onFault;
  }

  now(): number {
    return (this.#pausedAt ?? Date.now()) + this.#aheadMs;
  }

  /** Time stands still until it goes on. */
  pause() {
    this.#pausedAt ??= Date.now();
    this.#setAlarm();
  }

  resume() {
    if (this.#pausedAt === null) return;
    this.#aheadMs -= Date.now() - this.#pausedAt;
    this.#pausedAt = null;
    this.#setAlarm();
  }

  /** The number of the server's day, by which it counts what is new each day. */
  day(): number {
    return Math.floor((this.now() + SERVER_DAY_OFFSET_MS) / DAY_MS);
  }

  /** Now, or so much later, as the contracts write a time. */
  iso(laterMs = 0): string {
    return new Date(this.now() + laterMs).toISOString();
  }

  /** Acts when so much time has passed. Gives back what calls it off. */
  after(ms: number, act: () => void): () => void {
    const timer = { dueAt: this.now() + ms, act };
    this.#timers.add(timer);
    this.#setAlarm();
    return () => void this.#timers.delete(timer);
  }

  sleep(ms: number): Promise<void> {
    return new Promise((resolve) => this.after(ms, resolve));
  }

  /** Moves ahead. Whatever falls due on the way happens in order, each at its own time. */
  async advance(ms: number): Promise<void> {
    if (!(ms >= 0)) throw new RangeError('The clock only moves ahead');
    let leftMs = ms;
    for (
      let timer = this.#earliest();
      timer && timer.dueAt <= this.now() + leftMs;
      timer = this.#earliest()
    ) {
      const stepMs = Math.min(leftMs, Math.max(0, timer.dueAt - this.now()));
      this.#aheadMs += stepMs;
      leftMs -= stepMs;
      this.#ring(timer);
      await letWorkGoOn();
    }
    this.#aheadMs += leftMs;
    this.#setAlarm();
  }

  /** Nothing that waits happens any more. */
  stop() {
    this.#isStopped = true;
    this.#setAlarm();
  }

  #earliest(): Timer | undefined {
    if (this.#isStopped) return undefined;
    let earliest: Timer | undefined;
    for (const timer of this.#timers) if (!earliest || timer.dueAt < earliest.dueAt) earliest = timer;
    return earliest;
  }

  #ring(timer: Timer) {
    this.#timers.delete(timer);
    try {
      timer.act();
    } catch (error) {
      this.#onFault(error);
    }
  }

  #setAlarm() {
    clearTimeout(this.#alarm);
    const timer = this.#earliest();
    if (!timer || this.#pausedAt !== null) return;
    const waitMs = Math.min(Math.max(0, timer.dueAt - this.now()), LONGEST_TIMEOUT_MS);
    this.#alarm = setTimeout(() => {
      if (this.#timers.has(timer) && timer.dueAt <= this.now()) this.#ring(timer);
      this.#setAlarm();
    }, waitMs).unref();
  }
}
