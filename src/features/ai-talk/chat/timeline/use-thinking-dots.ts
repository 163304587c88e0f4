/*
 * Drives the dots behind a status text: the count steps 0, 1, 2, 3, 0 every 400 ms while thinking
 * lasts, and reads 0 otherwise.
 */
import { useEffect, useState } from 'react';
import { systemClock } from '@/core/time/clock';

const STEP = 400;
const MOST = 3;

/** Counts from no dot to three, over and over. */
export function useThinkingDots(isThinking: boolean): number {
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (isThinking) return systemClock.every(STEP, () => setCount((now) => (now + 1) % (MOST + 1)));
  }, [isThinking]);
  return isThinking ? count : 0;
}

/**
 * Dots at the end of the text are replaced, not added to: 'Reading...' with a count of 1 becomes
 * 'Reading.'.
 */
export const withDots = (text: string, count: number): string => text.replace(/\.+$/, '') + '.'.repeat(count);
