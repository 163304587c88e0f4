/*
 * Runs the preview against a mocked native bridge and fake timers, and takes the order of native
 * calls as proof. Each test starts signed in with fresh session state, because a release compares
 * the signed-in user before and after it waits.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loginStore } from '../session/login-store';
import { resetLiveSessionState } from '../session/resets';
import { holdNextCall, nativeCalls } from '../testing/native';
import { createPreview } from './create-preview';

vi.mock('@/platform/live-bridge', () => import('../testing/native'));
vi.mock('@/platform/media/permissions', () => ({ askBeforeOpening: vi.fn(async () => {}) }));

const signIn = (userID: string) => loginStore.setState({ loginUserInfo: { userID } });
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
const outcomeOf = (promise: Promise<void>) =>
  promise.then(
    () => 'released',
    (error: Error) => error.message,
  );

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  resetLiveSessionState();
  signIn('lin');
});

test('opens the camera, then the microphone, and closes each once for everybody who asks', async () => {
  const preview = createPreview(vi.fn());
  preview.open(true);
  // The microphone's delay is 300 ms, so this is just long enough for both opens to reach the
  // bridge.
  await pass(300);
  // The second call comes before the first has settled and gets the same promise, so each device
  // is closed once.
  const outcomes = [preview.release(), preview.release()].map(outcomeOf);
  await pass(0);
  expect(await Promise.all(outcomes)).toEqual(['released', 'released']);
  expect(nativeCalls()).toEqual([
    'openLocalCamera',
    'openLocalMicrophone',
    'closeLocalCamera',
    'closeLocalMicrophone',
  ]);
});

test('closes nothing of another user, and tells a device that stays open', async () => {
  const preview = createPreview(vi.fn());
  const answerOpen = holdNextCall();
  preview.open(true);
  await pass(0);
  const outcome = outcomeOf(preview.release());
  // The release is still waiting for the held open. Once that is answered the owners differ, and
  // no close is sent.
  signIn('chen');
  answerOpen();
  await pass(0);
  expect([await outcome, nativeCalls()]).toEqual(['PREVIEW_OWNER_CHANGED', ['openLocalCamera']]);

  // The next native call is the camera's close, so its refusal becomes the release's error.
  holdNextCall()({ code: 5, message: 'Camera busy' });
  expect(await outcomeOf(preview.release())).toBe('Camera busy');
});
