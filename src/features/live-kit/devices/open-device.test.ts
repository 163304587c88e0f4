/*
 * Tests how opening and closing the camera overlap, against a fake native bridge that records the
 * calls by name. A test holds back the native answer, lets something else happen, then releases it
 * and checks both the calls made and what the caller was told. Fake timers make the order of the
 * steps exact.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { askBeforeOpening } from '@/platform/media/permissions';
import { loginStore } from '../session/login-store';
import { resetLiveSessionState } from '../session/resets';
import { holdNextCall, nativeCalls } from '../testing/native';
import { closeDevice, openDevice } from './open-device';

vi.mock('@/platform/live-bridge', () => import('../testing/native'));
vi.mock('@/platform/media/permissions', () => ({ askBeforeOpening: vi.fn() }));

const [onSuccess, onError] = [vi.fn(), vi.fn()];
/**
 * The number of successes told, then of errors.
 */
const reports = () => [onSuccess.mock.calls.length, onError.mock.calls.length];
const open = () => openDevice('camera')({ onSuccess, onError });
const close = () => closeDevice('camera')();
/**
 * Advancing by 0 ms moves no clock time but lets the pending promises run on.
 */
const settled = () => vi.advanceTimersByTimeAsync(0);

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetAllMocks();
  vi.mocked(askBeforeOpening).mockResolvedValue();
  resetLiveSessionState();
});

// The close comes while the open still waits for the permission step, so the open call is not sent
// and its caller hears nothing.
test('opens nothing that was closed before the permission came', async () => {
  const opening = open();
  await close();
  await opening;
  expect([nativeCalls(), reports()]).toEqual([['closeLocalCamera'], [0, 0]]);
});

// In the first row the second close is the one owed for the late open. In the second row the newer
// open succeeds, so that close is dropped and only the newer caller is told.
test.each([
  ['there is no newer open', false, ['openLocalCamera', 'closeLocalCamera', 'closeLocalCamera'], [0, 0]],
  ['a newer open is under way', true, ['openLocalCamera', 'closeLocalCamera', 'openLocalCamera'], [1, 0]],
])('closes a camera again that opened after its close, when %s', async (_case, opensAgain, calls, told) => {
  const answer = holdNextCall();
  void open();
  await settled();
  await close();
  // Has to be set before the second open, whose native call it holds.
  const answerNewer = opensAgain ? holdNextCall() : undefined;
  if (opensAgain) void open();
  await settled();
  answer();
  await settled();
  answerNewer?.();
  await settled();
  expect([nativeCalls(), reports()]).toEqual([calls, told]);
});

test('tells nothing to another user, and a time-out to its own', async () => {
  const answer = holdNextCall();
  void open();
  await settled();
  // An open belongs to the user who started it; with another user logged in, its answer is not
  // reported.
  loginStore.setState({ loginUserInfo: { userID: 'other' } });
  answer();
  await settled();
  expect(reports()).toEqual([0, 0]);

  const answerLate = holdNextCall();
  void open();
  await vi.advanceTimersByTimeAsync(30_000);
  expect(reports()).toEqual([0, 1]);
  await close();
  answerLate();
  await settled();
  // The first is the user's own close; the second follows when the late answer says that the
  // camera opened after all.
  expect(nativeCalls().slice(-2)).toEqual(['closeLocalCamera', 'closeLocalCamera']);
});
