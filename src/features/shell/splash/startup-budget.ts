import { getRuntimeStartTime } from '@/platform/start-clock';

const STARTUP_BUDGET_MS = 3000;

interface StartClock {
  startedAt: number | undefined;
  now: number;
}

const readStartClock = (): StartClock => ({ startedAt: getRuntimeStartTime(), now: performance.now() });

// What is left of the time that a start may take, counted from the start of the script runtime.
export function getRemainingAndroidStartupBudget({ startedAt, now } = readStartClock()): number {
  const elapsed = startedAt !== undefined && Number.isFinite(startedAt) ? Math.max(0, now - startedAt) : 0;
  return Math.max(0, STARTUP_BUDGET_MS - elapsed);
}
