import { useEffect, useRef, useState } from 'react';

const FRAME_MS = 30;

const durationOf = (steps: number) => Math.min(420, 120 + 20 * Math.abs(steps));

/** Runs up to each new count from the one that is shown. A smaller one is a new beginning. */
export function useRunningCount(target: number): number {
  const [shown, setShown] = useState(target);
  const latest = useRef(shown);
  latest.current = shown;

  useEffect(() => {
    const from = latest.current;
    if (target <= from) {
      setShown(target);
      return;
    }
    const startedAt = Date.now();
    const timer = setInterval(() => {
      const share = Math.min(1, (Date.now() - startedAt) / durationOf(target - from));
      setShown(Math.floor(from + (target - from) * share));
      if (share === 1) clearInterval(timer);
    }, FRAME_MS);
    return () => clearInterval(timer);
  }, [target]);

  return shown;
}
