import { beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { callNativeAPI, currentRoomMembershipGeneration } from '@/features/live-kit/calls/call-native-api';
import { holdNextCall, hybridBridgeProxy, nativeCalls } from '@/features/live-kit/testing/native';
import { createCoGuest } from '../guest/create-co-guest';
import { createRoomVisit } from './create-room-visit';

vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

const told = vi.fn();
const guest = { activate: vi.fn(), end: vi.fn(async () => {}) };
/**
 * Advancing by nothing still lets pending promises and timers that are already due run.
 */
const settled = () => vi.advanceTimersByTimeAsync(0);

interface Callbacks {
  onSuccess?: () => void;
  onError?: (error: Error) => void;
}

/**
 * Turns the promise of callNativeAPI into the callbacks that the visit expects from the kit.
 */
const operation =
  (api: string) =>
  async ({ onSuccess, onError }: Callbacks = {}) => {
    if ((await callNativeAPI(api)).success) onSuccess?.();
    else onError?.(new Error('No'));
  };

const openRoom = (ports: Pick<Parameters<typeof createRoomVisit>[0], 'guest'> = { guest }) =>
  createRoomVisit({
    ...ports,
    liveID: 'live',
    kit: { joinLive: operation('joinLive'), leaveLive: operation('leaveLive') },
    // The session stays without a room, so each visit has to join, and none finds itself
    // displaced.
    getSession: () => ({ liveID: null, ownerUserID: null, userID: 'me' }),
    getMembership: currentRoomMembershipGeneration,
    tell: told,
    onReady: () => told('joined'),
    onJoinFailed: () => told('not joined'),
    onExited: () => told('left'),
    onExitFailed: () => told('not left'),
  });

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});

test('leaves once, after the seat has been given back, and can try again after a failure', async () => {
  const room = openRoom();
  room.open();
  await settled();
  // The join is already answered, so this failure meets the next native call, which is leaveLive.
  hybridBridgeProxy.callAPI.mockResolvedValueOnce({ code: 7, message: 'No' });
  // Checked from within the guest's end: had the room been left first, leaveLive would be in the
  // list as well.
  guest.end.mockImplementationOnce(async () => expect(nativeCalls()).toEqual(['joinLive']));
  await room.exit();
  // Activated once on entering, and again because the failed exit had ended the guest while the
  // viewer stays.
  expect([room.store.getState().phase, guest.activate.mock.calls.length]).toEqual(['active', 2]);

  // The first call marks the visit as busy before it waits, so the second returns at once and
  // "left" is told a single time.
  void room.exit();
  await room.exit();
  await settled();
  expect(told.mock.calls.flat()).toEqual(['joined', 'exitFailed', 'not left', 'left']);
});

test('tells nobody who is leaving that the room is over', async () => {
  const room = openRoom();
  room.open();
  await settled();
  const answer = holdNextCall();
  void room.exit();
  await settled();
  // The phase is "exiting", so no reason is told, but the visit closes right away. The second call
  // and the late answer then find it ended, which leaves one "left".
  room.endedElsewhere('ended');
  room.endedElsewhere('removed');
  answer();
  await settled();
  expect(told.mock.calls.flat()).toEqual(['joined', 'left']);
});

test('leaves a room that was entered after the viewer had gone, unless the device is in another by then', async () => {
  const answer = holdNextCall();
  // Opens the page and closes it in the same breath, while the join is still held back.
  openRoom().open()();
  answer();
  await settled();
  expect(nativeCalls()).toEqual(['joinLive', 'leaveLive']);

  hybridBridgeProxy.callAPI.mockClear();
  const answerLate = holdNextCall();
  openRoom().open()();
  // This second join changes the membership generation. The first visit sees that when its own
  // join is answered, and doesn't leave, as that would take the device out of the second visit's
  // room.
  openRoom().open();
  answerLate();
  await settled();
  expect([nativeCalls(), told.mock.calls.flat()]).toEqual([['joinLive', 'joinLive'], ['joined']]);
});

test('an application says nothing any more once its page has gone, as at a sign-out', async () => {
  const session = { liveID: 'live', ownerUserID: 'host', userID: 'me' };
  const applicant = createCoGuest({
    clock: systemClock,
    liveID: 'live',
    call: callNativeAPI,
    openDevices: () => ({ cancel() {}, done: Promise.resolve() }),
    getSession: () => session,
    permit: async () => true,
    tell: told,
  });
  const end = openRoom({ guest: applicant }).open();
  await settled();
  applicant.followApplication()('USER_APPLYING', 'video');
  end();
  // A minute gives the timers of an application time to run out; none may call the kit or tell
  // anything after the end.
  await vi.advanceTimersByTimeAsync(60_000);
  expect([nativeCalls(), told.mock.calls.flat()]).toEqual([['joinLive'], ['joined']]);
});
