/*
 * Lets a table appear in batches instead of all at once. Each growth runs the effect again, which
 * waits for an idle moment and then for the delay, until all rows are counted. Without a plan they
 * all count from the start.
 */
import { startTransition, useEffect, useState } from 'react';
import { whenIdle } from '@/platform/idle';

export interface ProgressiveRendering {
  initialRows: number;
  batchSize: number;
  batchDelayMs?: number;
}

const BATCH_DELAY_MS = 48;

export const getInitialVisibleRowCount = (rowCount: number, plan?: ProgressiveRendering) =>
  plan ? Math.min(rowCount, Math.max(0, plan.initialRows)) : rowCount;

/** Grows batch by batch while nothing else is to do, and starts again for other rows. */
export function useVisibleRowCount(rows: readonly unknown[], plan?: ProgressiveRendering): number {
  const initial = getInitialVisibleRowCount(rows.length, plan);
  const [grown, setGrown] = useState({ rows, initial, count: initial });
  // Rows are compared by identity, so a count grown for another array is dropped in this very
  // render.
  const count = grown.rows === rows && grown.initial === initial ? grown.count : initial;
  const { batchSize, batchDelayMs = BATCH_DELAY_MS } = plan ?? {};

  useEffect(() => {
    if (!batchSize || count >= rows.length) return;
    // With 50 rows, 10 at first and batches of 25, the count goes 10, 35, 50.
    const next = { rows, initial, count: Math.min(rows.length, count + batchSize) };
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopWaiting = whenIdle(() => {
      timer = setTimeout(() => startTransition(() => setGrown(next)), batchDelayMs);
    });
    return () => {
      stopWaiting();
      clearTimeout(timer);
    };
  }, [rows, initial, count, batchSize, batchDelayMs]);

  return count;
}
