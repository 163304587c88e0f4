/*
 * Runs openLiveRoom and giveUpOpening against the real presentation and toast stores, with the
 * router and the server calls mocked. Each test starts signed in, without a toast and with
 * admission granted. The presented session and the pending party join are cleared afterwards,
 * because the stores keep their state from one test to the next.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { registerMicrophoneUser } from '@/features/microphone/public/users';
import { useVoiceRoomRuntimeStore } from '@/features/party-room/public/runtime';
import { loadLiveTexts } from '@/i18n';
import { signInAs } from '@/store/testing/device';
import { hideToast, useToastStore } from '@/store/toast.store';
import {
  activateBusinessLive,
  clearBusinessLive,
  minimizeBusinessLive,
  openBusinessLive,
  useBusinessLivePresentation,
} from '../presentation/business-live.store';
import { liveRoomUser } from '../stay/give-way-to-call';
import { giveUpOpening, openLiveRoom } from './open-live-room';

/**
 * Hoisted, because vitest moves the vi.mock calls above the imports and their factories need these
 * objects.
 */
const { router, server } = vi.hoisted(() => ({
  router: { navigate: vi.fn(), replace: vi.fn() },
  server: { resolveLiveRoomRoute: vi.fn(), requestLiveRoomAdmission: vi.fn(), getVoiceRoomsByIds: vi.fn() },
}));
vi.mock('expo-router', () => ({ router }));
vi.mock('../server/live-room.service', () => server);
vi.mock('@/platform/dialogs', () => ({}));
vi.mock('@/features/party-room/public/rooms', () => server);

const room = { roomId: 'r', sessionId: 's', businessDomain: 'live_streaming', mediaMode: 'voice' } as const;
const params = { roomId: 'r', sessionId: 's' };
const presented = useBusinessLivePresentation.getState;
const lastToast = () => useToastStore.getState().toast?.message;

beforeAll(async () => {
  // In the app TencentBusinessHost registers this user, but that module isn't loaded here.
  registerMicrophoneUser('live', liveRoomUser);
  await loadLiveTexts();
});
beforeEach(() => {
  // The reset also removes mock implementations, so the granted admission has to be set again
  // after it.
  vi.resetAllMocks();
  signInAs('me');
  hideToast();
  server.requestLiveRoomAdmission.mockResolvedValue({});
});
afterEach(() => {
  clearBusinessLive(presented().session?.key ?? 0);
  useVoiceRoomRuntimeStore.setState({ pendingJoinRoomId: null });
});

test('two quick taps open a room once', async () => {
  server.resolveLiveRoomRoute.mockResolvedValue({ ...room, joinable: true });
  // A password demand doesn't stop the opening, since the room's page asks for the password. Both
  // calls therefore answer true.
  server.requestLiveRoomAdmission.mockRejectedValue({ code: 'LIVE_ROOM_PASSWORD_REQUIRED' });
  // The second tap names another room but shares the first one's result, which leaves a single
  // navigation, to room r.
  expect(await Promise.all([openLiveRoom({ roomId: 'r' }), openLiveRoom({ roomId: 'other' })])).toEqual([
    true,
    true,
  ]);
  expect(router.navigate.mock.calls).toEqual([[{ pathname: '/tencent-voice/audience', params }]]);
});

test("comes back to one's own room without asking, and opens no other meanwhile", async () => {
  openBusinessLive({ accountId: 'me', kind: 'audience', mediaMode: 'voice', ...params });
  const key = presented().session?.key ?? 0;
  activateBusinessLive(key);
  minimizeBusinessLive(key);
  // The room id is the same but the session is not, so this counts as another room and is blocked
  // while the first is minimized.
  expect(await openLiveRoom({ ...room, sessionId: 'next' })).toBe(false);
  expect(lastToast()).toBeDefined();
  expect(await openLiveRoom(room)).toBe(true);
  expect(presented().presentation).toBe('expanded');
  expect(server.requestLiveRoomAdmission).not.toHaveBeenCalled();
});

const denied = (reasonCode: string) => ({ code: 'LIVE_ROOM_ACCESS_DENIED', data: { reasonCode } });

// Each row holds the server's error, the reason that onFailure gets, and whether a toast appears.
// A denial is explained by a toast and gives no reason; the other failures are left to the
// listener.
test.each([
  ['that its host has blocked the user', denied('VOICE_ROOM_HOST_BLOCKED_REQUESTER'), undefined, true],
  ['no reason', denied('OTHER'), undefined, true],
  ['that it is over', { code: 'LIVE_ROOM_SESSION_STALE' }, 'ended', false],
  ['nothing', new Error('Offline'), 'unavailable', false],
])('when the server says %s', async (_, error, reason, isTold) => {
  server.requestLiveRoomAdmission.mockRejectedValue(error);
  const reasons: unknown[] = [];
  expect(await openLiveRoom(room, { onFailure: (why) => reasons.push(why) })).toBe(false);
  expect([reasons[0], Boolean(lastToast())]).toEqual([reason, isTold]);
  expect(router.navigate).not.toHaveBeenCalled();
});

test('says that a room has ended which the server no longer lets in', async () => {
  // The target names no domain, so the route is resolved first, and joinable false alone ends the
  // opening.
  server.resolveLiveRoomRoute.mockResolvedValue({ ...room, joinable: false });
  const onEnded = vi.fn();
  await openLiveRoom({ roomId: 'r' }, { onEnded });
  expect(onEnded).toHaveBeenCalledOnce();
});

test('goes nowhere for somebody who has signed out meanwhile', async () => {
  const opening = openLiveRoom(room);
  // Signs out while the admission is still pending. The late success must then neither navigate
  // nor show a toast.
  signInAs(null);
  expect([await opening, router.navigate.mock.calls.length, lastToast()]).toEqual([false, 0, undefined]);
});

test.each([false, true])('waits for a slow server on a page of its own (left again: %s)', async (isLeft) => {
  // Fake timers let the opener's patience of 1000 ms run out at once.
  vi.useFakeTimers();
  let answer = (_: object) => {};
  // Only the first admission hangs. The opening at the end of the test gets the default answer
  // again.
  server.requestLiveRoomAdmission.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const opening = openLiveRoom(room);
  await vi.advanceTimersByTimeAsync(1000);
  vi.useRealTimers();
  const { businessDomain } = room;
  const page = { pathname: '/live-room-entry', params: { ...params, businessDomain } };
  expect(router.navigate.mock.calls).toEqual([[page]]);

  // Does what the waiting page does in its cleanup.
  if (isLeft) giveUpOpening(room);
  answer({});
  expect(await opening).toBe(!isLeft);
  // The waiting page is already on the stack, so the room replaces it; after giving up, nothing
  // moves.
  expect(router.replace).toHaveBeenCalledTimes(isLeft ? 0 : 1);
  // Whoever gave one up can open the next at once.
  expect(await openLiveRoom(room)).toBe(true);
});
