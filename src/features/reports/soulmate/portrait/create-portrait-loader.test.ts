/*
 * Tests the portrait loader with fake timers, so that minutes of polling pass at once. A scripted
 * answer stands in for the request, and each test reads the number of requests, the elapsed time
 * or the store's phase.
 */
import type { SoulmatePortrait, SoulmatePortraitResponse } from '@orlavo/shared-types/soulmate';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createPortraitLoader } from './create-portrait-loader';

/**
 * The cast allows a portrait with just the one field; the loader hands it on without looking
 * inside.
 */
const PORTRAIT = { imageDataUri: 'data:' } as SoulmatePortrait;
const SUCCEEDED = { status: 'succeeded', profileId: 'p', portrait: PORTRAIT } as const;

/**
 * Wraps the answer in a spy, which records the id and the abort signal of each request.
 */
function loaderOf(answer: () => Promise<SoulmatePortraitResponse>) {
  const get = vi.fn((_id: string, _signal: AbortSignal) => answer());
  const loader = createPortraitLoader(get);
  return { ...loader, get, state: loader.store.getState };
}
const invalidProfile = () =>
  Promise.reject(Object.assign(new Error('No'), { code: 'SOULMATE_PROFILE_INVALID' }));
/**
 * With 90 seconds between requests, they go out at 0, 90, 180 and 270 seconds. A fifth would fall
 * at 360, past the limit of 300, hence the 4 requests in the table.
 */
const slow = async () => ({ status: 'processing', profileId: 'p', retryAfterMs: 90_000 }) as const;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// In the first case the missing result is asked for every 5 seconds, at 0, 5 and so on up to 295,
// which makes 60 requests. Without `retryMissingResult` the same error ends the load at the first
// one.
it.each([
  ['a fresh purchase whose result never appears', invalidProfile, true, 60, 300_000, 'failed'],
  ['an old result that is unknown', invalidProfile, false, 1, 0, 'invalidProfile'],
  ['a portrait that is never finished', slow, false, 4, 300_000, 'failed'],
])('gives up on %s', async (_case, answer, retryMissingResult, requests, afterMs, error) => {
  const { loadResult, get, state } = loaderOf(answer);
  const start = Date.now();
  void loadResult('r', { retryMissingResult });
  await vi.runAllTimersAsync();
  expect([get.mock.calls.length, Date.now() - start, state().error]).toEqual([requests, afterMs, error]);
});

it('runs one load at a time, and drops the answer of one that was given up', async () => {
  const { loadResult, interrupt, get, state } = loaderOf(
    () => new Promise((resolve) => setTimeout(resolve, 1000, SUCCEEDED)),
  );
  void loadResult('first');
  void loadResult('second');
  interrupt();
  await vi.runAllTimersAsync();
  // The second call never reaches the request, and the signal of the first was aborted by
  // `interrupt`.
  expect(get.mock.calls.map(([id, signal]) => [id, signal.aborted])).toEqual([['first', true]]);
  expect(state()).toEqual({ phase: 'idle', portrait: null, error: null });
});

it('reveals only what has arrived, and keeps it from then on', async () => {
  const loader = loaderOf(async () => SUCCEEDED);
  const after = (step: () => void) => {
    step();
    return loader.state().phase;
  };
  // Not awaited yet, so no portrait is there and neither event may move the phase.
  const loading = loader.loadResult('r');
  expect([loader.imageLoaded, loader.revealComplete].map(after)).toEqual(['loading', 'loading']);
  await loading;
  // The order matters: each step starts from the phase that the one before it left. `interrupt`
  // comes first to show that it doesn't touch a portrait that has arrived.
  const steps = [loader.interrupt, loader.imageLoaded, loader.revealComplete, loader.imageFailed];
  expect(steps.map(after)).toEqual(['loading', 'revealing', 'ready', 'error']);
  expect(loader.state()).toMatchObject({ portrait: PORTRAIT, error: 'imageFailed' });
});
