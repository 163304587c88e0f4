/*
 * Plays whole live stays on fake time, with a real session coordinator over mocked outside calls
 * and the app's own presentation, voice room and toast stores. Tests enter a room through one
 * helper, then act as the SDK, the call pages or the party room and look at the stay's state, the
 * microphone's role and the calls that went out. The stores outlive a test, so each one has to end
 * its stay and clear them afterwards.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { LiveStreamingSessionCoordinator } from '@/features/communication/public/live-login';
import { getBusinessLiveMediaRole } from '@/features/microphone/public/live-claim';
import { useVoiceRoomRuntimeStore } from '@/features/party-room/public/runtime';
import { loadLiveTexts } from '@/i18n';
import { signInAs } from '@/store/testing/device';
import { hideToast, useToastStore } from '@/store/toast.store';
import {
  activateBusinessLive,
  type BusinessLiveRequest,
  businessLiveExitFailed,
  clearBusinessLive,
  minimizeBusinessLive,
  openBusinessLive,
  useBusinessLivePresentation,
} from '../presentation/business-live.store';
import { createLiveStay } from './create-live-stay';

const presented = useBusinessLivePresentation.getState;
const joinParty = (pendingJoinRoomId: string | null) =>
  useVoiceRoomRuntimeStore.setState({ pendingJoinRoomId });
/**
 * The end of the latest stay. A test that starts another one calls it first, or the earlier stay
 * would go on listening to the shared stores.
 */
let leaveScreen = () => {};

/** Somebody in a live room, from the claim to the room's page. */
async function enter(kind: BusinessLiveRequest['kind'], earlier?: LiveStreamingSessionCoordinator) {
  openBusinessLive({ accountId: 'me', kind, roomId: 'r', sessionId: 's' });
  const target = presented().session;
  if (!target) throw new Error('Another room is presented');
  // Rises with each answer, 10001 and then 10002, so renewed credentials differ from the earlier
  // ones.
  let expiresAt = 10_000;
  const outside = {
    getCapabilities: vi.fn(async () => ({ enabled: true, canBroadcast: true })),
    getCredentials: vi.fn(async () => ({
      sdkAppId: 1,
      userId: 'sdk-me',
      userSig: 'sig',
      expiresAt: ++expiresAt,
    })),
    login: vi.fn(async () => {}),
    stop: vi.fn(async () => {}),
    releaseRoom: vi.fn(async () => {}),
    now: () => Date.now(),
  };
  // An earlier session keeps the outside calls it was made with, so the new mocks stay unused
  // then.
  const session = earlier ?? new LiveStreamingSessionCoordinator(outside);
  // Something is pending at all times here, so a host's syncEnd does reach `end`.
  const coordinator = { getPending: () => ({ accountId: 'me', stage: 'ending' as const }), end: vi.fn() };
  // The SDK starts out inside a room, so an exit disconnects the session unless the test sets
  // `room` to null first.
  const kit = { room: 'sdk-room' as string | null, tell: (_event: 'loginExpired' | 'kickedOffline') => {} };
  const goToParty = vi.fn();
  const stay = createLiveStay(target, {
    clock: systemClock,
    coordinator,
    session,
    subscribeLoginEvents(listener) {
      kit.tell = listener;
      return () => {};
    },
    getKitRoom: () => kit.room,
    viewsGone: async () => {},
    goToParty,
  });
  leaveScreen = stay.start();
  // Advancing by nothing still lets the awaits in the stay's preparation finish, so tests get a
  // connected stay.
  await vi.advanceTimersByTimeAsync(0);
  return { key: target.key, outside, session, coordinator, kit, goToParty, stay };
}

/**
 * A viewer whose room is active, not just being entered: from here on a call's page alone no
 * longer takes the microphone away.
 */
async function watch() {
  const room = await enter('audience');
  room.stay.setRole('audience');
  activateBusinessLive(room.key);
  return room;
}

const lastToast = () => useToastStore.getState().toast?.message;

beforeAll(loadLiveTexts);
beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  signInAs('me');
  hideToast();
});
// The stay ends first and drops its subscriptions, so it doesn't react to the stores being cleared
// after it.
afterEach(() => {
  leaveScreen();
  clearBusinessLive(presented().session?.key ?? 0);
  joinParty(null);
});

test('takes the microphone, and gives it back with the room', async () => {
  const { stay, outside, kit, goToParty } = await watch();
  expect([stay.store.getState(), getBusinessLiveMediaRole()]).toEqual([
    { ready: true, leaving: false, error: null },
    'audience',
  ]);
  // Out of the SDK room and with no release asked for, a viewer has nothing left to give back,
  // hence no `stop` below.
  kit.room = null;
  await stay.exit();
  expect(presented().session).toBeNull();
  expect(goToParty).toHaveBeenCalledOnce();
  expect(outside.stop).not.toHaveBeenCalled();
});

test('a viewer who is still in the SDK room is taken out of it, and a minimised room leaves the page alone', async () => {
  const { stay, outside, key, goToParty } = await watch();
  minimizeBusinessLive(key);
  // The second exit comes while the first is running and gets the same promise, so the session is
  // stopped once.
  await Promise.all([stay.exit(), stay.exit(true)]);
  expect(outside.stop).toHaveBeenCalledOnce();
  expect(goToParty).not.toHaveBeenCalled();
  expect(presented().session).toBeNull();
});

test("a host's exit after the end closes the devices and keeps the login", async () => {
  const { stay, outside, coordinator, kit } = await enter('anchor');
  kit.room = null;
  await stay.exit();
  // Only the devices are released. The pending room isn't ended from here, because this exit asks
  // for no release and the SDK has already left.
  expect([outside.releaseRoom, outside.stop, coordinator.end].map(({ mock }) => mock.calls.length)).toEqual([
    1, 0, 0,
  ]);
  expect(presented().session).toBeNull();
});

test('a host whose room could not be ended tries only that again, and may go although it fails', async () => {
  const { stay, outside, coordinator } = await enter('anchor');
  // Fails each time, unlike a rejection for one call, so the second exit meets the same failure.
  coordinator.end.mockRejectedValue(new Error('Offline'));
  await stay.exit(true);
  expect(stay.store.getState()).toEqual({ ready: false, leaving: false, error: 'business.exitFailed' });
  expect(lastToast()).toBe('Could not leave the live room. Please try again.');
  await stay.exit(true);
  // The first exit disconnects and fails to end the room. The second skips the disconnection,
  // fails at the end again and lets the host go: two ends, one stop.
  expect([coordinator.end.mock.calls.length, outside.stop.mock.calls.length]).toEqual([2, 1]);
  expect(presented().session).toBeNull();
});

test.each([
  ['desktopActive', { enabled: true, canBroadcast: true, sdkAccess: 'desktop_active' }],
  ['unavailable', { enabled: false, canBroadcast: false }],
])('says "%s", and tries again when asked', async (error, capabilities) => {
  const { stay, outside } = await enter('anchor');
  leaveScreen();
  // Holds for one call, which the restart uses up; the reconnect below gets the default answer and
  // succeeds.
  outside.getCapabilities.mockResolvedValueOnce(capabilities as never);
  leaveScreen = stay.start();
  await vi.advanceTimersByTimeAsync(0);
  expect(stay.store.getState()).toMatchObject({ ready: false, error });
  stay.reconnect();
  await vi.advanceTimersByTimeAsync(0);
  expect(stay.store.getState()).toMatchObject({ ready: true, error: null });
});

test('waits for a party room that is being joined', async () => {
  const { stay } = await enter('audience');
  joinParty('party');
  // No time has to pass: the store's subscription makes the stay step aside and release its claim
  // at once.
  expect([stay.store.getState().error, getBusinessLiveMediaRole()]).toEqual(['busy', null]);
  joinParty(null);
  await vi.advanceTimersByTimeAsync(0);
  // The claim is a new one, so its role starts again at "preparing".
  expect([stay.store.getState().ready, getBusinessLiveMediaRole()]).toEqual([true, 'preparing']);
});

test('makes way for the room of a call, twice at most, and for its page only before the room is there', async () => {
  const { stay, key } = await enter('audience');
  // The room is still being entered, so the call's page is enough to make the stay stand aside.
  stay.noticeCalls({ isCallRoomOpen: false, isCallOpen: true });
  expect(stay.store.getState().error).toBe('busy');
  stay.noticeCalls({ isCallRoomOpen: false, isCallOpen: false });
  await vi.advanceTimersByTimeAsync(0);
  activateBusinessLive(key);
  stay.noticeCalls({ isCallRoomOpen: true, isCallOpen: true });
  // Opening the call room asks for exit 1, the first failure for exit 2, and the second failure
  // for none, as two is the limit.
  for (const exits of [1, 2, 2]) {
    expect(presented().exitRequest).toBe(exits);
    businessLiveExitFailed(key);
  }
  // Nothing here carries the exit requests out, so the stay itself goes on undisturbed.
  expect(stay.store.getState()).toMatchObject({ ready: true, error: null });
});

test('renews an expired login once, and leaves when the SDK stays logged out', async () => {
  const { stay, outside, kit } = await watch();
  stay.noticeLogin('UNLOGIN');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(stay.isCurrent()).toBe(true);

  stay.noticeLogin('LOGINED');
  // Three reports in a burst and one after the renewal lead to a single renewal: one fetch of
  // credentials on entering, one more here.
  for (let times = 0; times < 3; times++) kit.tell('loginExpired');
  await vi.advanceTimersByTimeAsync(0);
  kit.tell('loginExpired');
  expect(outside.getCredentials).toHaveBeenCalledTimes(2);

  await vi.advanceTimersByTimeAsync(10_000);
  stay.noticeLogin('LOGOUT');
  // The logout is borne for 5000 ms: at 4999 the stay is still current, and one more millisecond
  // ends it.
  await vi.advanceTimersByTimeAsync(4999);
  expect(stay.isCurrent()).toBe(true);
  await vi.advanceTimersByTimeAsync(1);
  expect(lastToast()).toMatch('temporarily unavailable');
  expect([presented().session, outside.stop.mock.calls.length]).toEqual([null, 1]);
});

test('leaves at once when another device has taken the login over, and takes it back for the next room', async () => {
  const { kit, outside, session } = await watch();
  kit.tell('kickedOffline');
  // No waiting time here, unlike after a plain logout.
  await vi.advanceTimersByTimeAsync(0);
  expect(lastToast()).toMatch('on another device');
  expect([presented().session, outside.stop.mock.calls.length]).toEqual([null, 1]);
  leaveScreen();
  // Passes the same session on, since that is where the takeover is remembered; the new stay
  // disconnects it before connecting again.
  const next = await enter('audience', session);
  expect(next.stay.store.getState()).toEqual({ ready: true, leaving: false, error: null });
});
