/*
 * Runs the host sync on a fake clock against a real coordinator and a fake server. `broadcast`
 * builds the set and ticks every 15 seconds as an owner would; each test then changes what the
 * heartbeat or statistics mock answers and checks the phase, the warning or the times of the
 * calls.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { HOST, hostingServer, startInput } from '../testing/hosting';
import { createLiveRoomHostSync, type HostSyncPorts, warningOf } from './create-live-room-host-sync';

async function broadcast() {
  const { room, server, openCoordinator } = hostingServer();
  const coordinator = openCoordinator();
  // The sync needs an identity with a binding, which only exists once a start has been answered.
  await coordinator.beforeStart(startInput);
  // Reads the status at each call, so heartbeats follow the fake server's room.
  const live = async () => ({ status: room.status, version: 1, leaseExpiresAt: null });
  const heartbeat = vi.fn<HostSyncPorts['heartbeat']>(live);
  const statisticsEvent = vi.fn<HostSyncPorts['statisticsEvent']>(async () => {});
  const sync = createLiveRoomHostSync({
    coordinator,
    heartbeat,
    statisticsEvent,
    makeRequestId: () => 'request',
    isCurrent: () => true,
    clock: systemClock,
  });
  sync.setActive(true);
  setInterval(() => void sync.tick(), 15_000);
  const begin = () => sync.started('sdk-room', HOST);
  const at: number[] = [];
  /** Notes when heartbeats come from now on, and refuses them. */
  const refuseHeartbeats = () => {
    // Times in `at` are seconds from this moment, not from the start of the test.
    const from = Date.now();
    heartbeat.mockImplementation(async () => {
      at.push((Date.now() - from) / 1000);
      throw new Error('Offline');
    });
  };
  const phase = () => sync.store.getState().phase;
  const warning = () => warningOf(phase());
  return { phase, warning, room, server, sync, heartbeat, statisticsEvent, begin, at, refuseHeartbeats };
}

beforeEach(() => {
  // Comes before `broadcast`, so that its interval runs on the fake clock.
  vi.useFakeTimers({ now: 0 });
  wipeDevice();
  signInAs('me');
});

test('confirms the room until the server calls it live, and says when heartbeats fail for long', async () => {
  const { phase, warning, server, heartbeat, begin, refuseHeartbeats, at } = await broadcast();
  // Only the first confirmation fails; the tick at 15 seconds repeats it and gets through.
  server.confirm.mockRejectedValueOnce(new Error('Offline'));
  await begin();
  expect(phase().name).toBe('confirming');
  await vi.advanceTimersByTimeAsync(15_000);
  expect(phase().name).toBe('live');
  expect(heartbeat).not.toHaveBeenCalled();

  refuseHeartbeats();
  // Failures come at 15, 30 and 45 seconds. The warning needs 30 seconds since the first, so it is
  // due at 45 and not a millisecond before.
  await vi.advanceTimersByTimeAsync(44_999);
  expect(warning()).toBeNull();
  await vi.advanceTimersByTimeAsync(1);
  expect(warning()).toBe('heartbeat');
  expect(at).toEqual([15, 30, 45]);
  heartbeat.mockResolvedValue({ status: 'live', version: 1, leaseExpiresAt: null });
  await vi.advanceTimersByTimeAsync(15_000);
  expect([phase().name, warning()]).toEqual(['live', null]);
});

test('asks less often while the SDK is cut off too, and at once when it is back', async () => {
  const { sync, begin, refuseHeartbeats, at } = await broadcast();
  await begin();
  refuseHeartbeats();
  sync.onSdkConnection('lost');
  // Fails at 0, which holds the timer off until 15. Each later failure holds it off for 30
  // seconds, so the ticks at 30 and 60 are skipped, and the recovery at 80 asks without waiting.
  await sync.tick();
  await vi.advanceTimersByTimeAsync(80_000);
  sync.onSdkConnection('recovered');
  await vi.advanceTimersByTimeAsync(0);
  expect(at).toEqual([0, 15, 45, 75, 80]);
});

test('wake-ups during a heartbeat cause one more, and a pause cancels it', async () => {
  const { sync, warning, heartbeat, begin } = await broadcast();
  await begin();
  const signals: AbortSignal[] = [];
  heartbeat.mockImplementation((_room, _session, signal) => {
    signals.push(signal);
    // Never settles, so only the deadline or a pause can finish the heartbeat.
    return new Promise(() => {});
  });
  void sync.tick();
  void sync.tick('foreground');
  sync.onSdkConnection('recovered');
  void sync.tick('foreground');
  await vi.advanceTimersByTimeAsync(10_000);
  // The first was cut off at its 10-second deadline, and the three wake-ups together caused just
  // one more.
  expect(signals.map(({ aborted }) => aborted)).toEqual([true, false]);
  sync.setActive(false);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(signals.map(({ aborted }) => aborted)).toEqual([true, true]);
  // The first timeout is a single failure, and the one cancelled by the pause isn't counted.
  expect(warning()).toBeNull();
});

test.each([
  ['a closing room', async () => ({ status: 'closing', version: 1, leaseExpiresAt: null }) as const, true],
  ['a stale session', () => Promise.reject({ code: 'LIVE_ROOM_SESSION_STALE' }), true],
  ['a busy server', () => Promise.reject({ code: 'LIVE_ROOM_UNAVAILABLE' }), false],
])('%s ends it: %s', async (_, answer, ended) => {
  const { sync, phase, heartbeat, begin } = await broadcast();
  await begin();
  heartbeat.mockImplementationOnce(answer);
  await sync.tick();
  // A busy server counts as trouble only, so the phase stays "live".
  expect(phase().name === 'ended').toBe(ended);
});

test('reports the entry until it has arrived, and waits for the last report no longer than 3 seconds', async () => {
  const { sync, statisticsEvent, begin } = await broadcast();
  statisticsEvent.mockRejectedValueOnce(new Error('Offline'));
  await begin();
  await vi.advanceTimersByTimeAsync(45_000);
  const entered = { sessionId: 'session', requestId: 'request', kind: 'host_entered', entryKind: 'initial' };
  // The report at 0 fails and the one at 15 arrives, so the heartbeats at 30 and 45 send none.
  expect(statisticsEvent.mock.calls).toEqual([
    ['room', entered],
    ['room', entered],
  ]);
  statisticsEvent.mockReturnValue(new Promise(() => {}));
  const done = vi.fn();
  void Promise.all([sync.beforeEnd(), sync.beforeEnd()]).then(done);
  await vi.advanceTimersByTimeAsync(3000);
  expect(done).toHaveBeenCalled();
  // Two entry reports and one ending report, which both `beforeEnd` calls share.
  expect(statisticsEvent).toHaveBeenCalledTimes(3);
});
