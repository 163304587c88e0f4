/*
 * Checks createSingleFlight with promises that the test settles by hand: joined calls, the running
 * signal, and reopening after success or failure.
 */
import { expect, it, vi } from 'vitest';
import { createSingleFlight } from './single-flight';

it('lets the second of two taps join the first, and the next one run again', async () => {
  const onRunningChange = vi.fn();
  const flight = createSingleFlight(onRunningChange);
  // Replaced by the promise's own resolve once the action has started.
  let finish = (_result: string) => {};
  const action = vi.fn(() => new Promise<string>((resolve) => (finish = resolve)));

  // Both calls come before the result, so the second must join.
  const taps = [flight.run(action), flight.run(action)];
  finish('saved');
  expect(await Promise.all(taps)).toEqual(['saved', 'saved']);
  expect(action).toHaveBeenCalledTimes(1);
  // Two callers still give just one start and one end.
  expect(onRunningChange.mock.calls).toEqual([[true], [false]]);

  flight.run(action);
  expect(action).toHaveBeenCalledTimes(2);
});

it('opens again after a failure, also one that is thrown at once', async () => {
  const onRunningChange = vi.fn();
  const flight = createSingleFlight(onRunningChange);
  // Throws before any promise exists; run must turn that into a rejection.
  const fail = () => {
    throw new Error('no network');
  };
  await expect(flight.run(fail)).rejects.toThrow('no network');
  expect(onRunningChange).toHaveBeenLastCalledWith(false);
  expect(await flight.run(async () => 'saved')).toBe('saved');
});
