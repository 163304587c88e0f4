// Calls back at the last of so many taps, none of which came later than `pauseMs` after the one before.
export function createTapCounter(taps: number, pauseMs: number, onComplete: () => void) {
  let count = 0;
  let lastTap = 0;
  return (now = Date.now()) => {
    count = now - lastTap > pauseMs ? 1 : count + 1;
    lastTap = now;
    if (count < taps) return;
    count = 0;
    onComplete();
  };
}
