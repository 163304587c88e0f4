/*
 * Pins what callNativeAPI makes of a time-out, a thrown failure, a refusal, a renewal and an
 * overtaken device open. A held call stays pending until the test answers it, so one call can
 * overtake another in a fixed order. The login identity lives in the module and not in the mocks,
 * so the renewal test sets up its own logins.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createDeviceOpenGuard } from '../devices/open-guard';
import { holdNextCall, hybridBridgeProxy, nativeCalls } from '../testing/native';
import { callNativeAPI } from './call-native-api';
import { awaitLateNativeResult } from './state-result';
import { validateRequired } from './validate-required';

vi.mock('@/platform/live-bridge', () => import('../testing/native'));

const { callAPI } = hybridBridgeProxy;
const REFUSED = { success: false, error: 'Credential renewal requires the current SDK identity' };
const renew = (userID: string) => callNativeAPI('login', { sdkAppID: 1, userID }, { loginMode: 'renew' });

beforeEach(() => {
  vi.useFakeTimers();
  // Drops queued one-time answers along with the recorded calls, so that no test inherits them.
  vi.resetAllMocks();
});

test('frees the caller at the time-out, tries nothing again, and hands the answer on late', async () => {
  const answer = holdNextCall();
  const calling = callNativeAPI('sendLike', {}, { timeout: 50, retry: 2 });
  await vi.advanceTimersByTimeAsync(50);
  const result = await calling;
  expect(result).toMatchObject({ success: false, error: 'Request timeout after 50ms', timedOut: true });

  // Both wait for the same late answer. The first gives up after 10 ms and returns the time-out
  // result itself; the second is still waiting when the answer comes.
  const [short, long] = [awaitLateNativeResult(result, 10), awaitLateNativeResult(result, 20)];
  await vi.advanceTimersByTimeAsync(10);
  answer();
  expect(await short).toBe(result);
  expect(await long).toMatchObject({ success: true });
  expect(nativeCalls()).toEqual(['sendLike']);
});

test('tries a thrown failure again, and a refusal never', async () => {
  for (const text of ['first', 'second', 'third']) callAPI.mockRejectedValueOnce(new Error(text));
  const calling = callNativeAPI('sendLike', {}, { retry: 2 });
  // With the default delay of 1000 ms the attempts start at 0, 1000 and 2000 ms, so only two have
  // been made by now.
  await vi.advanceTimersByTimeAsync(1999);
  expect(callAPI).toHaveBeenCalledTimes(2);
  await vi.advanceTimersByTimeAsync(1);
  expect(await calling).toEqual({ success: false, error: 'third' });

  callAPI.mockResolvedValueOnce({ code: 7, message: '' });
  expect(await callNativeAPI('sendLike', {}, { retry: 2 })).toEqual({
    success: false,
    error: 'Unknown error',
    code: 7,
  });
});

test('renews only the latest login, and none once a logout has begun', async () => {
  const answerFirst = holdNextCall();
  const first = callNativeAPI('login', { sdkAppID: 1, userID: 'C' });
  await callNativeAPI('login', { sdkAppID: 1, userID: 'D' });
  // The first login succeeds after the second has begun. Its epoch is out of date by then, so it
  // doesn't replace the identity of D.
  answerFirst();
  await first;
  expect(await renew('C')).toEqual(REFUSED);
  expect(await renew('D')).toMatchObject({ success: true });

  // This logout is never answered: its start alone clears the identity. The refused renewals don't
  // appear among the native calls.
  holdNextCall();
  void callNativeAPI('logout');
  expect(await renew('D')).toEqual(REFUSED);
  expect(nativeCalls()).toEqual(['login', 'login', 'login', 'logout']);
});

// The wanted pair is camera, then microphone. Closing one device leaves the other's open alone,
// leaving a room cancels both, and joining cancels neither.
test.each([
  ['closeLocalCamera', {}, [false, true]],
  ['closeLocalCamera', { preserveDeviceOpens: true }, [true, true]],
  ['leaveLive', {}, [false, false]],
  ['joinLive', {}, [true, true]],
])('%s %o leaves the opens of camera and microphone wanted: %j', async (api, options, wanted) => {
  const guards = [createDeviceOpenGuard(undefined, 'camera'), createDeviceOpenGuard(undefined, 'microphone')];
  await callNativeAPI(api, undefined, options);
  expect(guards.map((guard) => guard())).toEqual(wanted);
});

test('makes no further attempt at an open that was overtaken', async () => {
  callAPI.mockRejectedValueOnce(new Error('Busy'));
  const opening = callNativeAPI('openLocalCamera', {}, { retry: 1 });
  // The close arrives during the pause before the second attempt, which then finds its guard
  // false.
  await callNativeAPI('closeLocalCamera');
  await vi.runAllTimersAsync();
  expect(await opening).toEqual({ success: false, error: 'Device operation cancelled' });
});

test('takes 0 and false for given', () => {
  // The missing names follow the order of the requested fields, not that of the object.
  expect(validateRequired({ a: 0, b: false, c: '', d: null }, ['e', 'a', 'b', 'c', 'd'])).toEqual({
    valid: false,
    missing: ['e', 'c', 'd'],
  });
});
