/*
 * Tests hosting, the host sync and the anchor room together, with a fake server, a fake kit and
 * fake timers in place of the outside world. openPage builds one host's page and starts hosting;
 * showRoom then does by hand what the React page would do, making an anchor room and letting it
 * follow the business. Opening a second page on the first one's world plays a reload, since the
 * server and its room are kept while the hosting and the kit are new. Time moves only when a test
 * advances it.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/clock';
import { observeLiveSession, resetLiveSessionState } from '@/features/live-kit/public/session';
import { pushField } from '@/features/live-kit/public/testing';
import { loadLiveTexts } from '@/i18n';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { createHosting, type HostingPorts } from '../hosting/create-hosting';
import { LiveRoomHostSync } from '../hosting/LiveRoomHostSync';
import type { LivePageBusiness } from '../hosting/live-page-business';
import { HOST, hostingServer } from '../testing/hosting';
import { type AnchorKit, createAnchorRoom } from './create-anchor-room';

// Vitest lifts this above the imports. The bridge becomes the same module that pushField comes
// from, so pushed fields reach the code under test.
vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/public/testing'));

const INPUT = {
  title: 'Moonlight',
  coverUrl: null,
  category: 'mood',
  mediaMode: 'video',
  visibility: 'private',
} as const;
const PRIVATE = { accessType: 'private', password: '246810' } as const;

type Callbacks = { onSuccess?: () => void; onError?: (error: Error) => void };

/**
 * Tells the session which room the SDK is in. By default it is the host's own; another id or owner
 * makes it a foreign room.
 */
const enterKitRoom = (liveID = 'sdk-room', userID = HOST) =>
  pushField('LiveListStore', 'currentLive', { liveID, liveOwner: { userID } });

/** A host's page, on a server that may know their room already. */
function openPage(world = hostingServer()) {
  const { server, room } = world;
  const coordinator = world.openCoordinator();
  // Reports the room's status as it is at the time of each beat, not as it was when the page was
  // opened.
  const heartbeat = vi.fn(async () => ({ status: room.status, version: 1, leaseExpiresAt: null }));
  const statisticsEvent = vi.fn(async () => {});
  const context = {
    accountId: 'me',
    target: { key: 1, accountId: 'me', kind: 'anchor' } as HostingPorts['context']['target'],
    coordinator,
    isCurrent: () => true,
    requestPermissions: vi.fn(async () => true),
    setRole: vi.fn(),
    // Ends the room through the real coordinator, so the server's side takes part in it.
    syncEnd: async () => void (await coordinator.end()),
    terminateRoom: vi.fn(),
  };
  const sync = new LiveRoomHostSync({
    coordinator,
    heartbeat,
    statisticsEvent,
    // A constant is enough here, as no test tells these requests apart.
    makeRequestId: () => 'request',
    isCurrent: context.isCurrent,
    clock: systemClock,
  });
  const capabilities = { route: 'tencent', available: true, canCreate: true, canView: true } as const;
  const hosting = createHosting({
    clock: systemClock,
    context,
    sync,
    server: {
      admit: vi.fn(),
      getRoom: vi.fn(),
      getOperation: vi.fn(),
      // The server offers both modes, which the change from video to voice needs.
      getCapabilities: async () => ({
        ...capabilities,
        mediaModes: ['video', 'voice'],
        accessTypes: ['public'],
      }),
    },
    // Neither watcher reports anything, so no test is disturbed by a lost connection or a trip to
    // the background.
    watchConnection: () => () => {},
    watchForeground: () => () => {},
  });
  // The same order as the effects in BusinessAnchorContent: start first, then word of the stay.
  const stopHosting = hosting.start();
  hosting.noticeStay({ ready: true, leaving: false });

  // The kit answers through callbacks like the real one. Creating and joining put the SDK in the
  // room before they report success, so whoever is called back finds it there.
  // cancelHostConnection resolves but calls neither callback, which leaves each withdrawal pending
  // and makes the time limit the only way on.
  const kit = {
    createLive: vi.fn(async ({ onSuccess }: Callbacks = {}) => {
      enterKitRoom();
      onSuccess?.();
    }),
    joinLive: vi.fn(async ({ onSuccess }: Callbacks = {}) => {
      enterKitRoom();
      onSuccess?.();
    }),
    endLive: vi.fn(async ({ onSuccess }: Callbacks = {}) => onSuccess?.()),
    cancelHostConnection: vi.fn(async () => {}),
    openLocalCamera: vi.fn(async ({ onSuccess }: Callbacks = {}) => onSuccess?.()),
    openLocalMicrophone: vi.fn(async ({ onSuccess }: Callbacks = {}) => onSuccess?.()),
    closeLocalCamera: vi.fn(async () => {}),
    invitees: [] as { liveID: string }[],
    summaryData: undefined,
    resetEffects: vi.fn(),
  };
  // Put together anew on each call, so the room sees hosting's latest snapshot whenever it asks.
  const business = () => ({ ...hosting.page, ...hosting.getSnapshot() }) as unknown as LivePageBusiness;
  const onEnded = vi.fn();

  /** The room's page stands while nothing has gone wrong and something is to be shown. */
  function showRoom() {
    // Each call makes a room with no memory of earlier bindings or requests, as a remount would.
    const room = createAnchorRoom({
      clock: systemClock,
      getKit: () => kit as unknown as AnchorKit,
      getBusiness: business,
      onEnded,
    });
    room.start();
    room.follow(business());
    return room;
  }
  // Moves the fake clock by half a second and lets pending promises run on the way; short enough
  // to stay below the waits of 1500 and 3000 ms in the anchor room.
  const settle = () => vi.advanceTimersByTimeAsync(500);
  const stop = () => {
    stopHosting();
    hosting.noticeStay({ ready: false, leaving: true });
  };
  return {
    ...world,
    server,
    coordinator,
    context,
    hosting,
    sync,
    kit,
    heartbeat,
    showRoom,
    onEnded,
    settle,
    stop,
  };
}

let login: ReturnType<typeof observeLiveSession>;

beforeAll(loadLiveTexts);
beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  wipeDevice();
  signInAs('me');
  login = observeLiveSession();
  // The SDK's user has an id of its own, apart from the account 'me'. create compares this one
  // with the owner in the binding.
  pushField('LoginStore', 'loginUserInfo', { userID: HOST });
});
afterEach(() => {
  // Takes down the observer and the session state it fed, so that the next test doesn't begin
  // inside this one's room.
  login.remove();
  resetLiveSessionState();
});

test('goes live once, and comes back into the same room after a reload', async () => {
  const first = openPage();
  await first.settle();
  first.hosting.begin(INPUT, PRIVATE);
  const page = first.showRoom();
  // Follows the same request a second time while the first is still being worked on; its id is
  // already noted, so createLive is still called once.
  page.follow({ ...first.hosting.page, ...first.hosting.getSnapshot() } as unknown as LivePageBusiness);
  await first.settle();
  expect(page.getSnapshot().isLiving).toBe(true);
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
  expect(first.sync.getSnapshot().confirmed).toBe(true);
  first.stop();

  // After the reload the SDK is in no room, so the second page has to join and can't just find
  // itself there.
  pushField('LiveListStore', 'currentLive', null);
  const second = openPage(first);
  await second.settle();
  const back = second.showRoom();
  await second.settle();
  expect(back.getSnapshot().isLiving).toBe(true);
  // The kit is new but the server is shared, so its counts cover both pages: one join by the
  // second page, and still the single start and confirm of the first.
  expect(
    [second.kit.joinLive, second.server.start, second.server.confirm].map(({ mock }) => mock.calls.length),
  ).toEqual([1, 1, 1]);
  expect(second.heartbeat).toHaveBeenCalled();
  second.stop();
});

test('asks again for a room whose answer never came, under the same key', async () => {
  const { hosting, server, kit, showRoom, settle, stop } = openPage();
  await settle();
  // Only the first start is lost; the next one is answered as usual.
  server.start.mockRejectedValueOnce(new Error('Timeout'));
  hosting.begin(INPUT, PRIVATE);
  showRoom();
  await settle();
  expect(hosting.getSnapshot().error).toBe('business.createFailed');

  hosting.retry();
  await settle();
  expect(hosting.getSnapshot()).toMatchObject({ error: null, existingBinding: undefined });
  // The failed page is gone by now, so the retry needs a new room to follow the request. With no
  // existing binding it goes through create again, not through joining.
  showRoom();
  await settle();
  const keys = server.start.mock.calls.map(([{ idempotencyKey }]) => idempotencyKey);
  // Exactly two requests with one key between them. A new key would let the server take the second
  // for another room.
  expect(keys).toEqual([keys[0], keys[0]]);
  expect(kit.createLive).toHaveBeenCalledOnce();
  expect(kit.joinLive).not.toHaveBeenCalled();
  stop();
});

// The two rows fail at different steps. In the first the binding's owner isn't the SDK's user, so
// create stops before the kit is asked: unknown, no createLive. In the second the kit is asked and
// refuses with a code: failed, one createLive.
test.each([
  ['belongs to somebody else in the SDK', 'business.failed', 'unknown', {}],
  ['is one too many for the service', 'business.capacityReached', 'failed', { code: 100013 }],
] as const)('says what is wrong when the room %s', async (_, error, result, refusal) => {
  const { hosting, server, kit, showRoom, settle, stop } = openPage();
  await settle();
  if ('code' in refusal)
    kit.createLive.mockImplementationOnce(async ({ onError } = {}) =>
      onError?.(Object.assign(new Error('Full'), refusal)),
    );
  else pushField('LoginStore', 'loginUserInfo', { userID: 'b'.repeat(32) });
  hosting.begin(INPUT, PRIVATE);
  showRoom();
  await settle();
  expect(hosting.getSnapshot().error).toBe(error);
  // The failure is confirmed to the server as well, with the outcome that create reported.
  expect(server.confirm).toHaveBeenCalledExactlyOnceWith(
    'room',
    expect.objectContaining({ sdkResult: result }),
  );
  expect(kit.createLive).toHaveBeenCalledTimes('code' in refusal ? 1 : 0);
  stop();
});

test('asks only for the microphone when the host turns from the camera to their voice', async () => {
  const { hosting, context, settle, stop } = openPage();
  // Only the first question is refused, the one for the initial mode. The one that changeMode asks
  // falls back to the mock's yes.
  context.requestPermissions.mockResolvedValueOnce(false);
  await settle();
  expect(hosting.getSnapshot()).toMatchObject({ isInitialising: false, isPermitted: false });
  await hosting.changeMode('voice');
  expect(context.requestPermissions).toHaveBeenLastCalledWith('voice');
  expect(hosting.getSnapshot()).toMatchObject({ isPermitted: true, mediaMode: 'voice', modeError: null });
  stop();
});

test('ends once, and waits only so long for hosts who are still invited', async () => {
  const { hosting, room, kit, showRoom, onEnded, settle, stop } = openPage();
  await settle();
  hosting.begin(INPUT, PRIVATE);
  const page = showRoom();
  await settle();
  // The repeated x counts once, so two withdrawals are expected, not three.
  kit.invitees.push({ liveID: 'x' }, { liveID: 'x' }, { liveID: 'y' });
  // The first call sets isLeaving before it waits for anything, so the second returns at once.
  void page.end();
  void page.end();
  // One millisecond short of the limit: both withdrawals are out, but ending hasn't been asked
  // for. The next millisecond makes it 1500 and lets it through.
  await vi.advanceTimersByTimeAsync(1499);
  expect(kit.cancelHostConnection).toHaveBeenCalledTimes(2);
  expect(kit.endLive).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect([kit.endLive, onEnded].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(room.status).toBe('closed');
  stop();
});

// The columns are the room the SDK is in, the time until the failure shows, and the joins expected
// in all. A silent SDK costs one join and 15 seconds; a foreign room fails without a join and
// without any time passing.
test.each([
  ['the SDK never answers', null, 15_000, 1],
  ['the SDK is in another room', 'other', 0, 0],
])('offers to try again when %s', async (_, otherRoom, after, joins) => {
  const first = openPage();
  await first.settle();
  first.hosting.begin(INPUT, PRIVATE);
  first.showRoom();
  await first.settle();
  first.stop();

  if (otherRoom) enterKitRoom(otherRoom);
  else pushField('LiveListStore', 'currentLive', null);
  const { kit, hosting, showRoom, settle, stop } = openPage(first);
  await settle();
  // Resolves without calling back, so the join is never answered.
  kit.joinLive.mockImplementationOnce(async () => {});
  const page = showRoom();
  await vi.advanceTimersByTimeAsync(after);
  expect(page.getSnapshot()).toMatchObject({ isLiving: false, hasRecoveryFailed: true });
  // An answer that came too late: the SDK is in the room by now.
  enterKitRoom();
  hosting.retry();
  await settle();
  const again = showRoom();
  await settle();
  expect(again.getSnapshot().isLiving).toBe(true);
  // The retry adds no join in either row, because the SDK is already in the right room and
  // recovery takes it as it is.
  expect(kit.joinLive).toHaveBeenCalledTimes(joins);
  stop();
});
