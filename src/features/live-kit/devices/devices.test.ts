/*
 * Tests the holding of the foreground service and the guards around opening devices, with the
 * platform replaced by mocks. Both modules keep their state at module level, so it outlives a
 * single test. The service is therefore stopped fully after each one.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { acquireForegroundService, foregroundServiceIdle, stopForegroundService } from './foreground-service';
import { invalidatePendingDeviceOpens, startLocalDeviceInitialization, trackDeviceOpen } from './open-guard';

/**
 * Hoisted because vi.mock factories are moved above the imports and could not reach ordinary
 * constants.
 */
const { start, stop, watchers } = vi.hoisted(() => ({
  start: vi.fn(async () => true),
  stop: vi.fn(async () => true),
  watchers: new Set<(activity: string) => void>(),
}));
vi.mock('@/platform/foreground-service', () => ({
  foregroundService: { startForegroundService: start, stopForegroundService: stop },
}));
vi.mock('@/platform/app-state', () => ({
  // Collects the watchers so that a test can play the app's return to the foreground and count who
  // still listens.
  subscribeAppActivity(watcher: () => void) {
    watchers.add(watcher);
    return () => watchers.delete(watcher);
  },
}));

afterEach(async () => {
  // Comes before the reset, so that this stop is not counted in the next test.
  await stopForegroundService();
  vi.resetAllMocks();
});

// The refusal leaves the service unapplied, so the "active" event queues a second start with the
// same texts.
test('runs the service while anybody holds it, and asks again in the foreground after a refusal', async () => {
  start.mockResolvedValueOnce(false);
  const releaseFirst = acquireForegroundService('Live', 'On air');
  await foregroundServiceIdle();
  for (const watcher of watchers) watcher('active');
  await foregroundServiceIdle();
  expect(start.mock.calls).toEqual([
    ['Live', 'On air'],
    ['Live', 'On air'],
  ]);

  const releaseSecond = acquireForegroundService();
  releaseFirst();
  // A second release of the same hold must do nothing; the other holder still keeps the service
  // running.
  releaseFirst();
  await foregroundServiceIdle();
  expect(stop).not.toHaveBeenCalled();
  releaseSecond();
  await foregroundServiceIdle();
  // The second holder caused no further start, and the last release both stopped the service and
  // ended the watch.
  expect([start.mock.calls.length, stop.mock.calls.length, watchers.size]).toEqual([2, 1, 0]);
});

test('stops a service again whose start a full stop has overtaken', async () => {
  // The full stop happens inside the start and is the first stop counted. The queue then sees that
  // it was overtaken and stops once more, which makes two.
  start.mockImplementationOnce(() => stopForegroundService());
  acquireForegroundService();
  await foregroundServiceIdle();
  expect(stop).toHaveBeenCalledTimes(2);
});

// While a newer open is pending, the close owed for the stale one waits for its outcome: a failure
// carries it out, a success drops it.
test.each([
  ['there is no newer open', undefined, 1],
  ['the newer open fails', false, 1],
  ['the newer open succeeds', true, 0],
])('closes a camera that opened too late, or not, when %s', async (_case, newerOpened, closes) => {
  const close = vi.fn();
  const settleStale = trackDeviceOpen('camera', close);
  invalidatePendingDeviceOpens('camera');
  const settleNewer = newerOpened === undefined ? undefined : trackDeviceOpen('camera', close);
  await settleStale(true);
  await settleNewer?.(newerOpened === true);
  expect(close).toHaveBeenCalledTimes(closes);
});

test('ends an initialisation in its wait, without the microphone', async () => {
  const [openCamera, openMicrophone] = [vi.fn(), vi.fn()];
  // With a wait of an hour, done can settle within the test only if the wait is cut short.
  const { done } = startLocalDeviceInitialization({ openCamera, openMicrophone, delayMs: 3_600_000 });
  // One turn of the event loop lets the camera step finish, so that the initialisation is in its
  // wait.
  await new Promise((resolve) => setTimeout(resolve));
  invalidatePendingDeviceOpens();
  await done;
  expect([openCamera.mock.calls.length, openMicrophone.mock.calls.length]).toEqual([1, 0]);
});
