import { type Clock, systemClock } from '@/core/clock';

const DEFAULT_DURATION_MS = 2000;
const SHORTEST_MS = 500;
const LONGEST_MS = 10_000;
/** For as long may a toast wait for its turn, or for a place to be drawn in. */
const LIFE_MS = 8000;
const KEY_BLOCKS_MS = 5000;
const MOST_KEYS = 100;
const MOST_WAITING = 5;

interface LiveToast {
  id: number;
  message: string;
  duration: number;
  priority: number;
  expiresAt: number;
}

interface ToastOptions {
  /** For the next seconds, no other toast with this key is shown. Without one, toasts are told apart by their text. */
  key?: string;
  /** A higher one takes the place of what is shown. 0 by default. */
  priority?: number;
}

interface Shown {
  current: LiveToast | null;
  /** The host that draws it. */
  hostID: number | null;
}

/** Shows one toast at a time, in the host of highest priority: that of the sheet or dialog on top. */
export function createToastQueue(clock: Clock) {
  let sequence = 0;
  let current: LiveToast | null = null;
  let waiting: LiveToast[] = [];
  /** Each with the time until which it blocks, oldest first. */
  const keys = new Map<string, number>();
  /** Each with its priority, oldest first. */
  const hosts = new Map<number, number>();
  const listeners = new Set<() => void>();
  let shown: Shown = { current, hostID: null };

  let remaining = 0;
  let deadline = 0;
  let disarm = () => {};

  function notify() {
    const highest = Math.max(...hosts.values());
    const hostID = [...hosts].findLast(([, priority]) => priority === highest)?.[0] ?? null;
    shown = { current, hostID };
    for (const listener of listeners) listener();
  }

  /** A toast has its whole time from the moment somebody draws it. */
  function arm() {
    disarm();
    if (!current) return;
    deadline = hosts.size > 0 ? clock.now() + remaining : current.expiresAt;
    disarm = clock.at(deadline, showNext);
  }

  function present(toast: LiveToast) {
    current = toast;
    remaining = toast.duration;
    arm();
    notify();
  }

  function dropExpired() {
    const now = clock.now();
    waiting = waiting.filter(({ expiresAt }) => expiresAt > now);
    for (const [key, until] of keys) if (until <= now) keys.delete(key);
  }

  function showNext() {
    disarm();
    dropExpired();
    current = null;
    const next = waiting.shift();
    if (next) present(next);
    else notify();
  }

  function isRepeated(message: string, key: string | undefined) {
    if (key !== undefined) return keys.has(key);
    return [current, ...waiting].some((toast) => toast?.message === message);
  }

  function remember(key: string) {
    keys.set(key, clock.now() + KEY_BLOCKS_MS);
    const [oldest] = keys.keys();
    if (keys.size > MOST_KEYS && oldest !== undefined) keys.delete(oldest);
  }

  return {
    show(message: string, duration = DEFAULT_DURATION_MS, { key, priority = 0 }: ToastOptions = {}) {
      if (!message.trim()) return;
      dropExpired();
      if (isRepeated(message, key)) return;
      if (key !== undefined) remember(key);

      const toast: LiveToast = {
        id: ++sequence,
        message,
        duration: Number.isFinite(duration)
          ? Math.min(Math.max(duration, SHORTEST_MS), LONGEST_MS)
          : DEFAULT_DURATION_MS,
        priority: Number.isFinite(priority) ? priority : 0,
        expiresAt: clock.now() + LIFE_MS,
      };
      if (!current || toast.priority > current.priority) present(toast);
      else {
        waiting = [...waiting, toast]
          .sort((a, b) => b.priority - a.priority || a.id - b.id)
          .slice(0, MOST_WAITING);
      }
    },

    /** Whatever has the given priority or a higher one stays on the screen. */
    clear({ preservePriority = Number.POSITIVE_INFINITY }: { preservePriority?: number } = {}) {
      waiting = [];
      keys.clear();
      if (current && current.priority < preservePriority) {
        disarm();
        current = null;
      }
      notify();
    },

    registerHost(priority = 0): number {
      const isFirst = hosts.size === 0;
      const id = ++sequence;
      hosts.set(id, priority);
      if (isFirst && current && current.expiresAt <= clock.now()) showNext();
      else {
        if (isFirst) arm();
        notify();
      }
      return id;
    },

    unregisterHost(id: number) {
      if (!hosts.delete(id)) return;
      if (hosts.size === 0 && current) {
        remaining = Math.max(0, deadline - clock.now());
        arm();
      }
      notify();
    },

    getShown: () => shown,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const toastQueue = createToastQueue(systemClock);

/** Says something in a live room. The app's other pages have toasts of their own. */
export const showToast = toastQueue.show;
export const clearToasts = toastQueue.clear;
