import { getRuntimeStartTime } from '@/platform/start-clock';

const STARTUP_BUDGET_MS = 3000;

// What is left of the time that a start may take, counted from the start of the script runtime.
export function getRemainingAndroidStartupBudget(
  startedAt: number | undefined = getRuntimeStartTime(),
  now: number = performance.now(),
): number {
  const elapsed = Number.isFinite(startedAt) ? Math.max(0, now - Number(startedAt)) : 0;
  return Math.max(0, STARTUP_BUDGET_MS - elapsed);
}
