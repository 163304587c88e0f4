import { type Store, shelf } from '../store';

/** What a call meets instead of, or around, its operation's own answer. */
export interface Mishap {
  /** Answer with this code and `message`, without acting. */
  code?: number;
  message?: string;
  /** Wait this long first. */
  delayMs?: number;
  /** Wait for this first, such as a flow's `cue()`. */
  until?: PromiseLike<unknown>;
  /** Act, then cut the socket in place of the answer. */
  loseAnswer?: boolean;
  /** Act before any waiting, and let the pushes overtake the answer. */
  answerLast?: boolean;
}

export const mishaps = shelf(() => [] as (Mishap & { name: string })[]);

/** Until when each window's sockets are turned away. */
export const barredWindows = shelf(() => new Map<string, number>());

/** The name of every call so far. */
export const callLog = shelf(() => [] as string[]);

export function takeMishap(store: Store, name: string): Mishap {
  const upcoming = store.get(mishaps);
  const index = upcoming.findIndex((mishap) => mishap.name === name);
  return index < 0 ? {} : (upcoming.splice(index, 1)[0] ?? {});
}
