/*
 * Keeps two independent things for one visit: the timer that takes the typing hint away, and the
 * time of the last signal sent.
 */
import { systemClock } from '@/core/time/clock';
import type { Connection, Stay } from './room-state';

const SHOWN_MS = 4000;
const SIGNAL_GAP_MS = 2500;

/** Shows that the other side is writing, and tells them that the user is. */
export function createTyping({ isCurrent, publish }: Stay) {
  let stopTimer = () => {};
  let lastSignalAt = 0;

  return {
    show() {
      if (!isCurrent()) return;
      publish({ isCounterpartTyping: true });
      // Without this, the timer of an earlier signal would hide the hint too soon.
      stopTimer();
      stopTimer = systemClock.at(Date.now() + SHOWN_MS, () => publish({ isCounterpartTyping: false }));
    },

    signal({ client, peerUserId }: Connection) {
      if (!isCurrent() || Date.now() - lastSignalAt < SIGNAL_GAP_MS) return;
      // Noted before the outcome is known, so a failed signal uses up its gap too.
      lastSignalAt = Date.now();
      client.sendTypingSignal({ conversationId: peerUserId }).catch(() => {});
    },

    stop: () => stopTimer(),
  };
}
