/*
 * Tests login, profile writing and room release together against a simulated native bridge. The
 * modules keep their state between tests, so each test ends with a logout. What counts is the list
 * of native calls and the logged warnings; fake timers let the retries of a profile run without
 * waiting.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { hybridBridgeProxy, nativeCalls, OK, pushField } from '@/features/live-kit/testing/native';
import { loginTencentLive, stopTencentLive } from './kit-login';
import { syncTencentLiveProfile } from './profile-sync';
import { releaseTencentLiveRoom } from './room-release';

vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

const { callAPI } = hybridBridgeProxy;
const credentials = { sdkAppId: 1, userId: 'me', userSig: 'sig', expiresAt: 1 };
const profile = { userId: 'account', providerUserId: 'me', displayName: ' Lin ', avatarUrl: null };
/**
 * Answers one native call with code 7 and the others with OK, so a test can see that the steps
 * after the refused one still run.
 */
const refuse = (name: string) =>
  callAPI.mockImplementation(async ({ api }) => (api === name ? { code: 7, message: '' } : OK));
const writtenProfiles = () =>
  callAPI.mock.calls.flatMap(([{ api, params }]) => (api === 'setSelfInfo' ? [params] : []));

async function enterRoomOf(userID: string | undefined) {
  await loginTencentLive(credentials);
  pushField('LoginStore', 'loginUserInfo', { userID: 'me' });
  pushField('LiveListStore', 'currentLive', { liveID: 'a', liveOwner: { userID } });
  // Forgets the calls of the login, so that a test sees only those of the release.
  callAPI.mockClear();
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.resetAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => {
  // Refusals go first: a camera that still refused to close would make this stop reject as well.
  callAPI.mockReset();
  return stopTencentLive();
});

test.each([
  ['me', 'endLive'],
  ['other', 'leaveLive'],
  [undefined, 'leaveLive'],
])('takes every step out of the room of %s, although one fails', async (owner, exit) => {
  await enterRoomOf(owner);
  refuse('closeLocalCamera');
  await expect(stopTencentLive()).rejects.toThrow('TENCENT_MEDIA_CLEANUP_FAILED');
  expect(nativeCalls()).toEqual(['closeLocalCamera', 'closeLocalMicrophone', exit, 'logout']);
  expect(console.warn).toHaveBeenCalledWith('[TencentLiveCleanup]', {
    operation: 'closeLocalCamera',
    reason: 'sdk_failure',
    code: 7,
  });
});

test("leaves another room's devices alone", async () => {
  await enterRoomOf('me');
  // The kit is in room a, so the release of another room is refused before any native call.
  await expect(releaseTencentLiveRoom('earlier')).rejects.toThrow('TENCENT_ROOM_STILL_ACTIVE');
  expect(nativeCalls()).toEqual([]);
});

test('writes a profile once, and only its own', async () => {
  await loginTencentLive({ ...credentials, profile });
  // A renewal of the same identity keeps the note of the last written profile, so the equal one
  // isn't written again.
  await loginTencentLive({ ...credentials, profile }, { renewal: true });
  // A blank name and a foreign account both return without a write.
  await syncTencentLiveProfile('account', '  ', null);
  await syncTencentLiveProfile('other account', 'Chen', null);
  await expect(loginTencentLive({ ...credentials, userId: 'other', profile })).rejects.toThrow(
    'TENCENT_PROFILE_IDENTITY_MISMATCH',
  );
  expect(writtenProfiles()).toEqual([{ userProfile: { userID: 'me', nickname: 'Lin', avatarURL: '' } }]);
});

test('tries only the newest profile again, five times in all', async () => {
  refuse('setSelfInfo');
  await loginTencentLive({ ...credentials, profile });
  await expect(syncTencentLiveProfile('account', 'Yue', null)).rejects.toThrow('TENCENT_PROFILE_SYNC_FAILED');
  // The delays of 2, 5, 15 and 30 seconds add up to 52, which leads through the fourth and last
  // retry. Lin fails once and isn't retried, because Yue is the newer request.
  await vi.advanceTimersByTimeAsync(52_000);
  expect(writtenProfiles()).toMatchObject(
    ['Lin', ...Array(5).fill('Yue')].map((nickname) => ({ userProfile: { nickname } })),
  );
  expect(console.warn).toHaveBeenCalledExactlyOnceWith('[TencentLiveProfileSync]', {
    reason: 'retries_exhausted',
    attempts: 5,
  });
});
