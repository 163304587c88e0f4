/*
 * Runs the hosting flow from start to end against a fake server and a fake SDK kit, with the real
 * room, sync and attendance code between them. The helper openLive builds one device's hosting on
 * a server world; passing an earlier result in again plays a second visit to the same room. Most
 * waiting is done by advancing fake timers, since the flow hangs on promises and timeouts. SDK
 * state is shared by the whole module and is pushed as fields, so each test starts from a fresh
 * login and resets it afterwards.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import type { HostKit } from '@/features/live-kit/session/host-kit';
import { observeLiveSession } from '@/features/live-kit/session/live-session';
import { resetLiveSessionState } from '@/features/live-kit/session/resets';
import { pushField } from '@/features/live-kit/testing/native';
import { loadLiveTexts } from '@/i18n';
import { ApiError } from '@/services/api/api-error';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { attendRoom } from './attend-room';
import { createHosting, type HostingPorts } from './create-hosting';
import { createCameraLive } from './sdk/camera-live';
import { createVoiceLive } from './sdk/voice-live';
import { createLiveRoomHostSync } from './server/create-live-room-host-sync';
import { HOST, hostingServer } from './testing/hosting';

vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

const INPUT = {
  title: 'Moonlight',
  coverUrl: null,
  category: 'mood',
  mediaMode: 'video',
  visibility: 'private',
} as const;
const PRIVATE = { accessType: 'private', password: '246810' } as const;
const VOICE = {
  mediaMode: 'voice',
  voiceConfig: { version: 1, layout: 'standard', seatCount: 10, seatMode: 'apply', keepOwnerOnSeat: true },
} as const;

type Callbacks = { onSuccess?: () => void; onError?: (error: Error) => void };

/**
 * By default the room belongs to HOST, who is also the user logged in before each test.
 */
const enterKitRoom = (liveID = 'sdk-room', userID = HOST) =>
  pushField('LiveListStore', 'currentLive', { liveID, liveOwner: { userID } });

/** A host's live on this device, on a server that may know their room already. */
function openLive(world = hostingServer()) {
  // The room's mediaMode is read here for the target, so a test that wants a voice room must
  // change world.room before it calls openLive.
  const { room } = world;
  const coordinator = world.openCoordinator();
  const heartbeat = vi.fn(async () => ({ status: room.status, version: 1, leaseExpiresAt: null }));
  const context = {
    accountId: 'me',
    target: { key: 1, accountId: 'me', kind: 'anchor', mediaMode: room.mediaMode },
    coordinator,
    isCurrent: () => true,
    requestPermissions: vi.fn(async () => true),
    setRole: vi.fn(),
    syncEnd: async () => void (await coordinator.end()),
    terminateRoom: vi.fn(),
    exit: vi.fn(async () => {}),
  } satisfies HostingPorts['context'];
  const sync = createLiveRoomHostSync({
    coordinator,
    heartbeat,
    statisticsEvent: async () => {},
    makeRequestId: () => 'request',
    isCurrent: context.isCurrent,
    clock: systemClock,
  });

  const answer = async ({ onSuccess }: Callbacks = {}) => onSuccess?.();
  // The SDK is in the room before success is reported, so whatever runs in the callback already
  // finds currentLive set.
  const enter = async ({ onSuccess }: Callbacks = {}) => {
    enterKitRoom();
    onSuccess?.();
  };
  // Handed out by reference: a test pushes ids into it to have invitations open when the live
  // ends.
  const invited: string[] = [];
  const kit = {
    createLive: vi.fn(enter),
    joinLive: vi.fn(enter),
    endLive: vi.fn(answer),
    getInvitedRooms: () => invited,
    cancelHostConnection: vi.fn(async () => {}),
    openLocalCamera: vi.fn(answer),
    openLocalMicrophone: vi.fn(answer),
    isFrontCamera: () => true,
    resetEffects: vi.fn(),
  };
  // Both room kinds are real and share one fake kit, so the call counts of the kit hold for
  // either.
  const rooms = {
    video: createCameraLive(kit as unknown as HostKit, systemClock),
    voice: createVoiceLive(kit as unknown as HostKit),
  };
  // Set before createHosting receives the rooms, so that even a reference taken at creation leads
  // to the spy.
  const tell = vi.spyOn(rooms.voice, 'tell');

  const hosting = createHosting({
    context,
    sync,
    server: {
      admit: vi.fn(),
      getRoom: vi.fn(),
      getOperation: vi.fn(),
      getCapabilities: async () => ({
        route: 'tencent',
        available: true,
        canCreate: true,
        canView: true,
        mediaModes: ['video', 'voice'],
        accessTypes: ['public'],
      }),
    },
    rooms,
    attend: (identity, onEnded) => attendRoom('me', identity, sync, onEnded),
  });
  const stop = hosting.start();
  hosting.noticeStay({ ready: true, leaving: false });
  // Half a second of fake time, with the promises in between resolved. It is enough for the
  // ordinary steps, but not for the long waits, which tests advance themselves.
  const settle = () => vi.advanceTimersByTimeAsync(500);
  const getPhase = () => hosting.store.getState().phase;
  return {
    ...world,
    context,
    hosting,
    getPhase,
    sync,
    kit,
    invited,
    tell,
    heartbeat,
    settle,
    stop,

    // Settles once before beginning, so the preparation is over, and once after. The mode is read
    // in between, because begin needs the one that hosting has at that moment.
    async goLive() {
      await settle();
      const { mediaMode } = hosting.mode.getState();
      hosting.begin({ ...INPUT, mediaMode }, PRIVATE);
      await settle();
    },
  };
}

let login: ReturnType<typeof observeLiveSession>;

beforeAll(loadLiveTexts);
beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  wipeDevice();
  signInAs('me');
  login = observeLiveSession();
  pushField('LoginStore', 'loginUserInfo', { userID: HOST });
});
// Stops the observer before the reset, so it doesn't react to the state being emptied.
afterEach(() => {
  login.remove();
  resetLiveSessionState();
});

test('goes live once, and comes back into the same room after a reload', async () => {
  const first = openLive();
  await first.settle();
  // Begun twice in a row without waiting; the single createLive and start calls below show that
  // the second has no effect.
  first.hosting.begin(INPUT, PRIVATE);
  first.hosting.begin(INPUT, PRIVATE);
  await first.settle();
  expect(first.getPhase()).toMatchObject({ name: 'live', entry: 'initial' });
  expect(first.kit.createLive).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({
      liveInfo: expect.objectContaining({ liveID: 'sdk-room', isPublicVisible: false }),
    }),
  );
  expect(first.server.start).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({
      title: 'Moonlight',
      category: 'mood',
      accessType: 'private',
      password: '246810',
    }),
  );
  expect(first.sync.store.getState().phase.name).toBe('live');
  first.stop();

  // Takes the SDK out of the room, as a reload would. With the room still set, the second visit
  // would reuse it instead of joining.
  pushField('LiveListStore', 'currentLive', null);
  const second = openLive(first);
  await second.settle();
  expect(second.getPhase()).toMatchObject({ name: 'live', entry: 'reentry' });
  // The kit is new for the second visit, but the server is the same. So joinLive counts this visit
  // alone, while one start and one confirm cover both visits and show that no second room was
  // asked for.
  expect(
    [second.kit.joinLive, second.server.start, second.server.confirm].map(({ mock }) => mock.calls.length),
  ).toEqual([1, 1, 1]);
  expect(second.heartbeat).toHaveBeenCalled();
  second.stop();
});

test('asks again for a room whose answer never came, under the same key', async () => {
  const { hosting, getPhase, server, kit, goLive, settle, stop } = openLive();
  // The request fails without an answer, so the host can't know whether the server made the room.
  server.start.mockRejectedValueOnce(new Error('Timeout'));
  await goLive();
  expect(getPhase()).toMatchObject({ name: 'failed', error: 'business.createFailed' });

  hosting.retry();
  await settle();
  expect(getPhase().name).toBe('live');
  const keys = server.start.mock.calls.map(([{ idempotencyKey }]) => idempotencyKey);
  // Proves two things at once: there were exactly two requests, and the second carried the key of
  // the first.
  expect(keys).toEqual([keys[0], keys[0]]);
  expect(kit.createLive).toHaveBeenCalledOnce();
  expect(kit.joinLive).not.toHaveBeenCalled();
  stop();
});

test('tells a host whose last live is still on, as after a change of phones', async () => {
  const { getPhase, server, goLive, stop } = openLive();
  server.start.mockRejectedValueOnce(new ApiError('Live', { code: 'LIVE_ROOM_ACTIVE_SESSION_EXISTS' }));
  await goLive();
  expect(getPhase()).toMatchObject({ name: 'failed', error: 'business.stillLive' });
  stop();
});

test('a start that the login has interrupted goes on when it is back', async () => {
  const { hosting, getPhase, server, kit, settle, goLive, stop } = openLive();
  let answerLate = () => {};
  // Fetched before the override, so that the delayed request can still give the usual answer in
  // the end.
  const answer = server.start.getMockImplementation();
  server.start.mockImplementationOnce(async (request) => {
    await new Promise<void>((resolve) => {
      answerLate = resolve;
    });
    return answer?.(request) as never;
  });
  await goLive();
  // The login goes and comes back while the server's answer is outstanding. The start must neither
  // be dropped nor be made a second time, hence one call of each below.
  hosting.noticeStay({ ready: false, leaving: false });
  hosting.noticeStay({ ready: true, leaving: false });
  answerLate();
  await settle();
  expect(getPhase().name).toBe('live');
  expect([server.start, kit.createLive].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  stop();
});

const full = Object.assign(new Error('Full'), { code: 100_013 });
// The columns are the case, the error shown, the result reported to the server, changes to the
// room, and the SDK's refusal. Without a refusal another user is logged in to the SDK, and
// createLive is never reached. The same refusal is reported as 'failed' for a video room but as
// 'unknown' for a voice room, which may exist already although its seats failed.
test.each([
  ['belongs to somebody else in the SDK', 'business.failed', 'unknown', {}, undefined],
  ['is one too many for the service', 'business.capacityReached', 'failed', {}, full],
  ['is refused by the SDK', 'business.createFailed', 'failed', {}, new Error('Refused')],
  ['is one too many voice room', 'business.capacityReached', 'unknown', VOICE, full],
  ['may have been made with seats', 'business.failed', 'unknown', VOICE, new Error('Refused')],
  ['is a voice room of somebody else', 'business.createFailed', 'failed', VOICE, undefined],
] as const)('says what is wrong when the room %s', async (_, error, result, mode, refusal) => {
  const world = hostingServer();
  Object.assign(world.room, mode);
  const { getPhase, server, kit, goLive, stop } = openLive(world);
  // The fake SDK reports the refusal through onError and still resolves, so code that only catches
  // rejections would miss it.
  if (refusal) kit.createLive.mockImplementationOnce(async ({ onError } = {}) => onError?.(refusal));
  else pushField('LoginStore', 'loginUserInfo', { userID: 'b'.repeat(32) });
  await goLive();
  expect(getPhase()).toMatchObject({ name: 'failed', error });
  expect(server.confirm).toHaveBeenCalledExactlyOnceWith(
    'room',
    expect.objectContaining({ sdkResult: result }),
  );
  expect(kit.createLive).toHaveBeenCalledTimes(refusal ? 1 : 0);
  stop();
});

test('opens no voice room whose seats this app does not know', async () => {
  const world = hostingServer();
  // Sets the mode alone, without the voiceConfig that VOICE brings along.
  world.room.mediaMode = 'voice';
  const { getPhase, kit, goLive, stop } = openLive(world);
  await goLive();
  expect(getPhase()).toMatchObject({ name: 'failed', error: 'business.createFailed' });
  expect(kit.createLive).not.toHaveBeenCalled();
  stop();
});

test('asks only for the microphone when the host turns from the camera to their voice', async () => {
  const { hosting, getPhase, context, settle, stop } = openLive();
  // Only the first request is denied. The one that changeMode makes for the microphone gets the
  // usual yes.
  context.requestPermissions.mockResolvedValueOnce(false);
  await settle();
  expect(getPhase()).toEqual({ name: 'notPermitted', isModeFixed: false });
  await hosting.changeMode('voice');
  expect(context.requestPermissions).toHaveBeenLastCalledWith('voice');
  expect(getPhase().name).toBe('choosing');
  expect(hosting.mode.getState()).toEqual({ mediaMode: 'voice', isChanging: false, error: null });
  stop();
});

test('ends once, and waits only so long for hosts who are still invited', async () => {
  const { hosting, room, kit, invited, context, goLive, stop } = openLive();
  await goLive();
  // The repeated id must be cancelled once, so two calls are expected for three entries. The list
  // never empties here, which makes the ending use up its whole wait of 1,500 ms.
  invited.push('x', 'x', 'y');
  void hosting.end();
  void hosting.end();
  await vi.advanceTimersByTimeAsync(1499);
  expect(kit.cancelHostConnection).toHaveBeenCalledTimes(2);
  expect(kit.endLive).not.toHaveBeenCalled();
  // The last millisecond ends the wait. Both calls of end share one run, so the SDK is told once
  // and the host leaves once.
  await vi.advanceTimersByTimeAsync(1);
  expect([kit.endLive, context.exit].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(room.status).toBe('closed');
  stop();
});

test('a voice room that ends while its host leaves ends once, and says nothing', async () => {
  const world = hostingServer();
  Object.assign(world.room, VOICE);
  const { hosting, getPhase, kit, tell, context, goLive, settle, stop } = openLive(world);
  await goLive();
  expect(kit.openLocalMicrophone).toHaveBeenCalledOnce();
  let answerLate = () => {};
  // Keeps the success callback instead of calling it, so the room can end by an event while the
  // host's own request is still open.
  kit.endLive.mockImplementationOnce(async ({ onSuccess = () => {} } = {}) => {
    answerLate = onSuccess;
  });
  void hosting.end();
  await settle();
  // The event alone moves the phase to ended. The late answer that follows must not make the host
  // leave a second time.
  pushField('LiveListStore', 'onLiveEnded', { liveID: 'sdk-room' });
  expect(getPhase().name).toBe('ended');
  answerLate();
  await settle();
  expect(context.exit).toHaveBeenCalledOnce();
  expect(tell).not.toHaveBeenCalled();
  stop();
});

test('a host whom the SDK keeps in the room can try to end it again', async () => {
  const { hosting, getPhase, kit, context, goLive, settle, stop } = openLive();
  await goLive();
  // One refusal leaves the phase live and the host in the room. The next call meets the usual
  // answer, which shows that a failed end doesn't block another.
  kit.endLive.mockImplementationOnce(async ({ onError } = {}) => onError?.(new Error('No connection')));
  await hosting.end();
  expect([getPhase().name, context.exit.mock.calls.length]).toEqual(['live', 0]);
  void hosting.end();
  await settle();
  expect([getPhase().name, context.exit.mock.calls.length]).toEqual(['ended', 1]);
  stop();
});

// The last two columns are the time until the host is shut out and the joins expected in all. A
// silent SDK is given 15,000 ms after one join; an SDK that is in another room is noticed within
// 500 ms, and no join is tried.
test.each([
  ['the SDK never answers', {}, null, 15_000, 1],
  ['the SDK is in another room', {}, 'other', 500, 0],
  ['the SDK is in another room than the voice room', VOICE, 'other', 500, 0],
])('offers to try again when %s', async (_, mode, otherRoom, after, joins) => {
  const world = hostingServer();
  Object.assign(world.room, mode);
  const first = openLive(world);
  await first.goLive();
  first.stop();

  if (otherRoom) enterKitRoom(otherRoom);
  else pushField('LiveListStore', 'currentLive', null);
  const { kit, hosting, getPhase, settle, stop } = openLive(first);
  // Resolves without calling either callback, like an SDK that never answers. The cases with
  // another room don't reach it.
  kit.joinLive.mockImplementationOnce(async () => {});
  await vi.advanceTimersByTimeAsync(after);
  expect(getPhase().name).toBe('shutOut');
  // An answer that came too late: the SDK is in the room by now.
  enterKitRoom();
  // The SDK is in the right room by now, so the retry takes it over as 'reused' and the number of
  // joins stays as it was.
  hosting.retry();
  await settle();
  expect(getPhase()).toMatchObject({ name: 'live', entry: 'reused' });
  expect(kit.joinLive).toHaveBeenCalledTimes(joins);
  stop();
});
