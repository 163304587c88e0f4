/*
 * Runs the hook with a stubbed router and fake timers to check when it offers a handler and when
 * it withholds it. Focus never comes by itself here: the test calls the captured callback.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { renderHook } from '@/core/testing/render-hook';
import { signInAs } from '@/store/testing/device';
import { SCAN_RETRY_DELAY_MS, useScannedCode } from './use-scanned-code';

/**
 * Hoisted because vi.mock factories are moved above the imports and would otherwise run into a
 * variable that isn't set up yet.
 */
const page = vi.hoisted(() => ({ push: vi.fn(), onFocus: (): unknown => undefined }));
vi.mock('expo-router', () => ({
  router: page,
  // Keeps the latest focus callback without running it.
  useFocusEffect: (onFocus: () => unknown) => Object.assign(page, { onFocus }),
}));
vi.mock('@/core/analytics', () => ({ sendBehaviorEvent: async () => {} }));
afterEach(() => void vi.useRealTimers());

test('deals with one code at a time: until the page is seen again, or for a moment after a useless one', async () => {
  vi.useFakeTimers();
  signInAs('lin');
  const hook = renderHook(() => useScannedCode());
  const onCode = await hook.render(null);

  // The camera reports twice before the page has rendered.
  const opened = await hook.act(() => {
    onCode?.('https://stranger.example/');
    onCode?.('https://stranger.example/');
  });
  // The second report went to the same handler, so only the lock inside it could stop a second
  // push.
  expect(opened).toBeUndefined();
  expect(page.push).toHaveBeenCalledOnce();

  const seenAgain = await hook.act(() => page.onFocus());
  await hook.act(() => seenAgain?.('a shopping list'));
  // Still withheld after 1199 ms, and back with the next one.
  expect(await hook.wait(SCAN_RETRY_DELAY_MS - 1)).toBeUndefined();
  expect(await hook.wait(1)).toBeDefined();
  expect(page.push).toHaveBeenCalledOnce();
});
