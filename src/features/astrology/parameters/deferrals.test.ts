/*
 * Pins the timing of two hooks on fake timers: one that lets a long table grow in batches, and one
 * that holds back the later sections of a screen. The idle callback is replaced by a plain
 * one-second timer, so a test can step to the exact millisecond before and after a change.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { renderHook } from '@/core/testing/render-hook';
import type { ParameterSection } from './sections/section';
import { useVisibleRowCount } from './tables/use-visible-row-count';
import { useDeferredReveal } from './use-deferred-reveal';

const IDLE_AFTER_MS = 1000;

vi.mock('@/platform/idle', () => ({
  whenIdle(work: () => void) {
    const timer = setTimeout(work, IDLE_AFTER_MS);
    return () => clearTimeout(timer);
  },
}));

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test('a long table grows batch by batch, starts again for other rows, and stops when it is closed', async () => {
  const table = renderHook((rows: unknown[]) => useVisibleRowCount(rows, { initialRows: 10, batchSize: 10 }));
  const counts = [await table.render(Array(25))];
  // A wait covers the idle second and 48 ms more. Two batches reach 25 rows, so the third wait
  // changes nothing.
  for (let step = 0; step < 3; step++) counts.push(await table.wait(IDLE_AFTER_MS + 48));
  expect(counts).toEqual([10, 20, 25, 25]);

  expect(await table.render(Array(25))).toBe(10);
  expect(await table.wait(IDLE_AFTER_MS + 47)).toBe(10);
  await table.close();
  expect(vi.getTimerCount()).toBe(0);
});

test('a drag brings the deferred sections early, and they wait again only when their size changes', async () => {
  const screen = renderHook((deferredRowCount: number) =>
    useDeferredReveal({
      immediateSections: [],
      deferredSections: [{} as ParameterSection],
      deferredRowCount,
    }),
  );
  const { startReveal } = await screen.render(40);
  await screen.act(startReveal);
  expect((await screen.wait(119)).isAllShown).toBe(false);
  expect((await screen.wait(1)).isAllShown).toBe(true);

  // The sections array is new on each render, so it is the equal row count that keeps them shown.
  // Going from 40 to 12 hides them again.
  expect((await screen.render(40)).isAllShown).toBe(true);
  expect((await screen.render(12)).isAllShown).toBe(false);
  await screen.wait(IDLE_AFTER_MS);
  expect((await screen.wait(120)).isAllShown).toBe(true);
});
