/*
 * Drives the real binding code and its stored records against a mocked server and plugin, on a
 * fake clock. The tests cover when a binding is renewed, what a silent plugin does to later calls,
 * how a failed unbind is kept and dropped, and the spacing of retries.
 */
import type { AuthSession } from '@orlavo/shared-types/auth';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useAuthStore } from '@/store/auth.store';
import { signInAs, wipeDevice } from '@/store/testing/device';
import {
  registerTimPushLiveReminderForCurrentUser as register,
  retryPendingTimPushLiveReminderUnbinds,
  unregisterTimPushLiveReminderForUser as unregister,
} from './binding';
import { binding, readPendingUnbinds, writePendingUnbinds } from './binding-records';
import { keepBound } from './keep-bound';

const { server, plugin } = vi.hoisted(() => ({
  server: {
    registerLivePushCapabilities: vi.fn(),
    registerLivePushDevice: vi.fn(),
    unregisterLivePushDevice: vi.fn(),
  },
  plugin: {
    getClientConfig: () => ({ sdkAppId: 1, appKey: 'key' }),
    // Registration succeeds at once, so the tests that need trouble make it elsewhere.
    registerPush: (_id: number, _key: string, done: () => void) => done(),
    getRegistrationID: vi.fn((answer: (id: string) => void) => answer('device')),
    unRegisterPush: vi.fn((done: () => void) => done()),
  },
}));
vi.mock('./live-push.service', () => server);
vi.mock('@/platform/push/delivery', () => ({ getImPush: () => plugin }));
// Activity never changes here, which leaves the timer as the one source of repeated attempts.
vi.mock('@/platform/app-state', () => ({ subscribeAppActivity: () => () => {} }));
// With permission granted, keepBound doesn't get as far as hasSystemAsked, which this mock lacks.
vi.mock('../device/permission', () => ({ ensurePushNotificationPermission: async () => true }));

const refusal = (status?: number) => Object.assign(new Error('Refused'), { status });
/**
 * The binding module keeps its tokens in memory across tests. A new token for each test stops an
 * earlier one from counting as already bound.
 */
let signIns = 0;

beforeEach(async () => {
  vi.useFakeTimers();
  // The tests rely on this giving the plugin's callbacks back the implementations they were
  // created with.
  vi.resetAllMocks();
  server.unregisterLivePushDevice.mockResolvedValue({});
  wipeDevice();
  await writePendingUnbinds([]);
  const authSession = { accessToken: `token-${++signIns}`, user: { id: 'lin' } } as AuthSession;
  useAuthStore.setState({ isAuthenticated: true, authSession });
});
afterEach(() => void vi.useRealTimers());

it('binds once, and again for another language or on another day', async () => {
  // The second call waits for the first, finds its binding and sends nothing.
  expect(await Promise.all([register('en'), register('en')])).toEqual([true, true]);
  expect(server.registerLivePushDevice).toHaveBeenCalledTimes(1);
  await register('th');
  // Exactly one day is already too old, since the age must be below the lifetime.
  vi.advanceTimersByTime(86_400_000);
  await register('th');
  expect(server.registerLivePushDevice.mock.calls.map((call) => call[2])).toEqual(['en', 'th', 'th']);
  expect(server.registerLivePushCapabilities).toHaveBeenCalledTimes(1);
});

it('gives up on a silent plugin, and is not blocked by it', async () => {
  plugin.getRegistrationID.mockImplementationOnce(() => {});
  // The expectation is attached before the clock moves, so the rejection has a handler when it
  // comes.
  const silent = expect(register()).rejects.toThrow('TIMPush callback timed out');
  await vi.advanceTimersByTimeAsync(8000);
  await silent;
  expect(await register()).toBe(true);
});

it('queues an unbind that the server didn’t hear, until its token is dead', async () => {
  await register();
  signInAs(null);
  // The held binding is lin's, so this call does nothing.
  await unregister('mei', 'other');
  // Without a status the refusal isn't final, and the entry stays queued.
  server.unregisterLivePushDevice.mockRejectedValue(refusal());
  await expect(unregister('lin', 'old')).rejects.toThrow('Refused');
  // The plugin is left although the server refused.
  expect(plugin.unRegisterPush).toHaveBeenCalledTimes(1);
  await retryPendingTimPushLiveReminderUnbinds();
  expect(readPendingUnbinds()).toEqual([{ userId: 'lin', registrationId: 'device', accessToken: 'old' }]);
  expect(binding.get()?.userId).toBe('lin');

  // A 401 counts as done, so the retry clears both the queue and the binding.
  server.unregisterLivePushDevice.mockRejectedValue(refusal(401));
  await retryPendingTimPushLiveReminderUnbinds();
  expect([readPendingUnbinds(), binding.get()]).toEqual([[], undefined]);
});

it('tries five more times, each twice as late', async () => {
  const start = Date.now();
  const seconds: number[] = [];
  server.registerLivePushDevice.mockImplementation(async () => {
    seconds.push((Date.now() - start) / 1000);
    throw refusal(503);
  });
  const stop = keepBound('en', () => {});
  await vi.advanceTimersByTimeAsync(3_600_000);
  stop();
  // The waits are 15, 30, 60, 120 and 240 seconds, and these are their sums. The rest of the hour
  // brings no sixth retry.
  expect(seconds).toEqual([0, 15, 45, 105, 225, 465]);
});
