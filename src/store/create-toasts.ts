import { create } from 'zustand';
import type { Clock } from '@/core/time/clock';

export type ToastVariant = 'success' | 'error' | 'info' | 'invite-copied';

export interface Toast {
  id: number;
  message: string;
  title?: string;
  variant: ToastVariant;
  duration: number;
  priority: number;
  // Waits for its turn, and goes with its room.
  isOfRoom: boolean;
  expiresAt: number;
}

type ToastContent = Pick<Toast, 'message' | 'title' | 'variant' | 'duration'>;

interface RoomToastOptions {
  // For the next seconds, no other toast with this key is shown. Without one, toasts are told apart by their text.
  key?: string;
  // A higher one takes the place of what is shown. 0 by default.
  priority?: number;
}

// That of the app's own. What matters more in a live room outlasts them.
const APP_PRIORITY = 2;

const ROOM_DURATION_MS = 2000;
const SHORTEST_MS = 500;
const LONGEST_MS = 10_000;
// For as long may a toast wait for its turn, or for somebody to draw it.
const LIFE_MS = 8000;
const KEY_BLOCKS_MS = 5000;
const MOST_KEYS = 100;
const MOST_WAITING = 5;

// Shows one toast at a time: one of the app's at once, one of a live room when those before it have gone.
export function createToasts(clock: Clock) {
  const useToastStore = create<{ toast: Toast | null }>(() => ({ toast: null }));
  const getCurrent = () => useToastStore.getState().toast;
  let sequence = 0;
  let waiting: Toast[] = [];
  // Each with the time until which it blocks, oldest first.
  const keys = new Map<string, number>();

  let hosts = 0;
  let remaining = 0;
  let deadline = 0;
  let disarm = () => {};

  // A toast has its whole time from the moment somebody draws it. One of the app waits for that as long as it takes.
  function arm() {
    disarm();
    const current = getCurrent();
    if (!current || (hosts === 0 && !current.isOfRoom)) return;
    deadline = hosts > 0 ? clock.now() + remaining : current.expiresAt;
    disarm = clock.at(deadline, showNext);
  }

  function present(toast: Toast) {
    useToastStore.setState({ toast });
    remaining = toast.duration;
    arm();
  }

  function dropExpired() {
    const now = clock.now();
    waiting = waiting.filter(({ expiresAt }) => expiresAt > now);
    for (const [key, until] of keys) if (until <= now) keys.delete(key);
  }

  function showNext() {
    disarm();
    dropExpired();
    const next = waiting.shift();
    if (next) present(next);
    else useToastStore.setState({ toast: null });
  }

  const findSame = ({ message, title, variant }: ToastContent) =>
    [getCurrent(), ...waiting].find(
      (toast) => toast?.message === message && toast.title === title && toast.variant === variant,
    );

  function add(content: ToastContent, priority: number, isOfRoom: boolean): number {
    const current = getCurrent();
    const toast = { ...content, id: ++sequence, priority, isOfRoom, expiresAt: clock.now() + LIFE_MS };
    const mayReplace =
      !current || priority > current.priority || (priority === current.priority && !isOfRoom);
    if (mayReplace) present(toast);
    else {
      waiting = [...waiting, toast]
        .sort((a, b) => b.priority - a.priority || a.id - b.id)
        .slice(0, MOST_WAITING);
    }
    return toast.id;
  }

  function remember(key: string) {
    keys.set(key, clock.now() + KEY_BLOCKS_MS);
    const [oldest] = keys.keys();
    if (keys.size > MOST_KEYS && oldest !== undefined) keys.delete(oldest);
  }

  return {
    useToastStore,

    // Gives back the toast's id.
    show(content: ToastContent): number {
      dropExpired();
      return findSame(content)?.id ?? add(content, APP_PRIORITY, false);
    },

    showInRoom(message: string, duration = ROOM_DURATION_MS, { key, priority = 0 }: RoomToastOptions = {}) {
      if (!message.trim()) return;
      const content: ToastContent = {
        message,
        variant: 'info',
        duration: Number.isFinite(duration)
          ? Math.min(Math.max(duration, SHORTEST_MS), LONGEST_MS)
          : ROOM_DURATION_MS,
      };
      dropExpired();
      if (key === undefined ? findSame(content) : keys.has(key)) return;
      if (key !== undefined) remember(key);
      add(content, Number.isFinite(priority) ? priority : 0, true);
    },

    // Of what a live room has said, only a toast of the given priority or a higher one stays on the screen.
    clearRoom({ preservePriority = Number.POSITIVE_INFINITY }: { preservePriority?: number } = {}) {
      waiting = waiting.filter(({ isOfRoom }) => !isOfRoom);
      keys.clear();
      const current = getCurrent();
      if (current?.isOfRoom && current.priority < preservePriority) showNext();
    },

    hide: showNext,

    clear(id: number) {
      if (getCurrent()?.id === id) showNext();
    },

    // For a toast that is shown elsewhere.
    takeId: () => ++sequence,

    // For whoever draws the toasts. Gives back its own end.
    draw() {
      hosts += 1;
      if (hosts === 1) arm();
      return () => {
        hosts -= 1;
        if (hosts > 0) return;
        remaining = Math.max(0, deadline - clock.now());
        arm();
      };
    },
  };
}
