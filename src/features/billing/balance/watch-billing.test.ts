/*
 * Takes watchBilling through one whole life, with a clock, app activity and network that the test
 * moves by hand. The number of refresh calls tells which events led to a load.
 */
import { expect, it, vi } from 'vitest';
import type { AppActivity } from '@/platform/app-state';
import { watchBilling } from './watch-billing';

const settled = () => new Promise((resolve) => setImmediate(resolve));

it('loads for a sign-in, after half a minute away, after a failure, and when the network is back', async () => {
  let tell = (_activity: AppActivity) => {};
  let tellOfNetwork = () => {};
  let time = 0;
  const refresh = vi.fn<() => Promise<unknown>>(async () => {});
  const setError = vi.fn();
  // Returns the calls since the start, not those of this return alone.
  const comeBackAt = async (now: number) => {
    time = now;
    tell('background');
    tell('active');
    await settled();
    return refresh.mock.calls.length;
  };
  const stop = watchBilling({
    refresh,
    setLoading: () => {},
    setError,
    subscribeAppActivity: (listener) => {
      tell = listener;
      return () => {
        tell = () => {};
      };
    },
    whenNetworkIsBack: (act) => {
      tellOfNetwork = act;
      return () => {
        tellOfNetwork = () => {};
      };
    },
    now: () => time,
  });

  await settled();
  // The first load ended at 0, so at 29,999 its answer is still fresh.
  expect(await comeBackAt(29_999)).toBe(1);
  // A blank message is trimmed to nothing, which brings up the default text.
  refresh.mockRejectedValueOnce(new Error(' '));
  expect(await comeBackAt(30_000)).toBe(2);
  expect(setError).toHaveBeenCalledWith('Billing bootstrap failed');
  // The failure didn't count as a load, so one millisecond later another is due.
  expect(await comeBackAt(30_001)).toBe(3);
  tellOfNetwork();
  // The network's load was the fourth and succeeded at 30,001, so coming back adds none.
  expect(await comeBackAt(30_002)).toBe(4);
  stop();
  expect(await comeBackAt(90_000)).toBe(4);
});
