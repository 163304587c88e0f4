import type { Clock } from '@/core/time/clock';
import type { likes } from './like-state';

const TAP_GAP_MS = 100;
const SEND_GAP_MS = 6000;

interface LikeSenderOptions {
  liveID: string;
  send: typeof likes.operations.sendLike;
  clock: Clock;
  onSent(count: number): void;
  onFailed(): void;
}

/** Counts the taps in one room, and sends the first at once and the others together, now and then. */
export function createLikeSender({ liveID, send, clock, onSent, onFailed }: LikeSenderOptions) {
  const ending = new AbortController();
  let counted = 0;
  let lastTapAt = Number.NEGATIVE_INFINITY;
  let isSending = false;

  /** Answers whether they have arrived. */
  const deliver = (count: number) =>
    new Promise<boolean>((resolve) => {
      void send({ liveID, count, onSuccess: () => resolve(true), onError: () => resolve(false) });
    });

  /** Until a pause has brought no more. */
  async function sendCounted() {
    isSending = true;
    while (counted > 0 && !ending.signal.aborted) {
      const count = counted;
      counted = 0;
      const haveArrived = await deliver(count);
      if (ending.signal.aborted) return;
      if (haveArrived) onSent(count);
      else onFailed();
      await clock.wait(SEND_GAP_MS, ending.signal).catch(() => {});
    }
    isSending = false;
  }

  return {
    /** False for the second tap of a tremble. */
    tap(): boolean {
      const now = clock.now();
      if (now - lastTapAt < TAP_GAP_MS) return false;
      lastTapAt = now;
      counted += 1;
      if (!isSending) void sendCounted();
      return true;
    },

    /** What was counted and not yet sent is lost. */
    end() {
      ending.abort();
    },
  };
}
