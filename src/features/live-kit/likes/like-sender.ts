import type { Clock } from '@/core/clock';
import type { likes } from '../state/like-state';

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
  let counted = 0;
  let isSending = false;
  let isOver = false;
  let lastTapAt = Number.NEGATIVE_INFINITY;
  let nextSendAt = Number.NEGATIVE_INFINITY;
  let stopWaiting: (() => void) | undefined;

  function flush() {
    if (isOver || isSending || counted === 0) return;
    if (clock.now() < nextSendAt) {
      stopWaiting ??= clock.at(nextSendAt, () => {
        stopWaiting = undefined;
        flush();
      });
      return;
    }

    const count = counted;
    counted = 0;
    isSending = true;
    let isSettled = false;
    const settle = (report: () => void) => {
      if (isSettled || isOver) return;
      isSettled = true;
      isSending = false;
      nextSendAt = clock.now() + SEND_GAP_MS;
      report();
      flush();
    };
    void send({
      liveID,
      count,
      onSuccess: () => settle(() => onSent(count)),
      onError: () => settle(onFailed),
    });
  }

  return {
    /** False for the second tap of a tremble. */
    tap(): boolean {
      const now = clock.now();
      if (now - lastTapAt < TAP_GAP_MS) return false;
      lastTapAt = now;
      counted += 1;
      flush();
      return true;
    },

    /** What was counted and not yet sent is lost. */
    end() {
      isOver = true;
      stopWaiting?.();
    },
  };
}
