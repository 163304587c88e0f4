/*
 * Tests the connection keeper against fake services and a fake clock: retry pauses, renewal,
 * kicks, clearing and the change of user. Each test starts a run with keep, sends events through
 * the channels, and compares the seconds at which connecting was tried. Time moves only through
 * pass, which also lets waiting promises settle.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import type { RecoveryReason } from '../client/client-types';
import { createConnectionKeeper } from './create-connection-keeper';

const LIN = { appUserId: 'lin', appSessionKey: 'token' };
const HOUR_MS = 3_600_000;
const pass = (ms = 0) => vi.advanceTimersByTimeAsync(ms);

// The clock starts at 0, so the recorded attempts read as seconds since the test began.
beforeEach(() => void vi.useFakeTimers({ now: 0 }));
afterEach(() => void vi.useRealTimers());

function channel() {
  const listeners = new Set<(reason: RecoveryReason) => void>();
  return {
    listeners,
    // Uses no this, so it can be handed over on its own as a service.
    subscribe(listener: (reason: RecoveryReason) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    // Walks a copy, because a listener may subscribe anew while it is being called. The returned
    // promise lets the reactions finish without moving time.
    emit(reason: RecoveryReason = 'expired') {
      for (const listener of [...listeners]) listener(reason);
      return pass();
    },
  };
}

function setUp(connect: () => Promise<void> = async () => {}) {
  const [recovery, foreground, clearing] = [channel(), channel(), channel()];
  const attempts: number[] = [];
  const services = {
    clock: systemClock,
    ensureConnected() {
      attempts.push(Date.now() / 1000);
      return connect();
    },
    retryReceipts: async () => {},
    refreshMessageCenter: vi.fn(),
    preloadInbox: vi.fn(async () => {}),
    clearRuntime: vi.fn(async () => {}),
    subscribeIncoming: vi.fn(() => () => {}),
    subscribeRecovery: (_id: string, listener: (reason: RecoveryReason) => void) =>
      recovery.subscribe(listener),
    subscribeForeground: foreground.subscribe,
    subscribeClearing: clearing.subscribe,
  };
  return { keep: createConnectionKeeper(services), services, attempts, recovery, foreground, clearing };
}

// The pauses double from 15 s: 15, 30, 60, 120 and 240 give attempts at 0, 15, 45, 105, 225 and
// 465, and five retries are the most. The other two failures aren't retried. The inbox is warmed
// once, after the first attempt, as retries don't preload.
test.each([
  [{ status: 503 }, [0, 15, 45, 105, 225, 465]],
  [{ status: 403 }, [0]],
  [{ code: 'MASTER_CHAT_APP_SESSION_CHANGED' }, [0]],
])('failing with %j, it tries at these seconds and still warms the inbox', async (failure, seconds) => {
  const { keep, services, attempts } = setUp(() => Promise.reject(failure));
  keep(LIN);
  await pass(HOUR_MS);
  expect(attempts).toEqual(seconds);
  expect(services.preloadInbox).toHaveBeenCalledOnce();
});

// The first retry was due at 15 s, but the foreground event at 5 s replaces it. The kick then
// cancels the next pause and blocks later attempts.
test('the foreground cuts a pause short, and after a kick nothing connects', async () => {
  const { keep, attempts, foreground, recovery } = setUp(() => Promise.reject(new Error('offline')));
  keep(LIN);
  await pass(5000);
  await foreground.emit();
  await recovery.emit('kickedOffline');
  await foreground.emit();
  await pass(HOUR_MS);
  expect(attempts).toEqual([0, 5]);
});

// Both expiries fall within the 2 s attempt and set the same pending flag, so one renewal follows
// at second 2.
test('a login that expires during an attempt is renewed once after it', async () => {
  const { keep, attempts, recovery } = setUp(() => systemClock.wait(2000));
  keep(LIN);
  await pass();
  await recovery.emit();
  await recovery.emit();
  await pass(HOUR_MS);
  expect(attempts).toEqual([0, 2]);
});

test('listens and connects anew when a room has cleared the runtime, and leaves no listener behind', async () => {
  const { keep, services, attempts, recovery, foreground, clearing } = setUp();
  const end = keep(LIN);
  await pass();
  // Stands in for a room's clearing, which takes the recovery listeners along; the clearing event
  // must bring one back for the next emit to be heard.
  recovery.listeners.clear();
  await clearing.emit();
  await recovery.emit();
  // One attempt each for the start, the clearing and the expiry. Every attempt subscribes again,
  // yet a single recovery listener remains.
  expect([attempts.length, services.subscribeIncoming.mock.calls.length, recovery.listeners.size]).toEqual([
    3, 3, 1,
  ]);
  end();
  expect([recovery, foreground, clearing].map(({ listeners }) => listeners.size)).toEqual([0, 0, 0]);
});

// The first two runs end at once, before they could connect. Only the change from lin to chen
// clears, which takes 1 s, so the sole attempt comes at second 1.
test("a new token clears nothing; another user waits until the last one's runtime is cleared", async () => {
  const { keep, services, attempts } = setUp();
  services.clearRuntime.mockImplementation(() => systemClock.wait(1000));
  keep(LIN)();
  keep({ ...LIN, appSessionKey: 'next' })();
  keep({ appUserId: 'chen', appSessionKey: 'his' });
  await pass(HOUR_MS);
  expect(services.clearRuntime).toHaveBeenCalledExactlyOnceWith('lin');
  expect(attempts).toEqual([1]);
});
