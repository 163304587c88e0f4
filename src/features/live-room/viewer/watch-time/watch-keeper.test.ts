/*
 * Checks the keeper alone, with mocked leases in place of real ones. Each test drives it by the
 * calls the hook and the player would make, and then looks at what reached the lease: start,
 * report, resume, or the report its reader gives. The app counts as active throughout, so only
 * isPresented decides whether the room is in front.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { LiveMediaObservationSnapshot } from '@/features/live-kit/media-observation/snapshot';
import { createWatchKeeper, type WatchKeeper } from './create-watch-keeper';
import type { WatchReport } from './create-watch-lease';

const scope = {
  accountId: 'me',
  sessionId: 'session',
  providerRoomId: 'live',
  providerUserId: 'me',
  hostProviderUserId: 'host',
};
const room = { ...scope, roomId: 'room', mediaMode: 'video' as const };
/**
 * A picture that passes every condition, with its age exactly at the limit of 6000 ms. Each test
 * changes just the part it is about.
 */
const snapshot = (change: Partial<LiveMediaObservationSnapshot> = {}) =>
  ({
    scope,
    video: 'playing',
    connection: 'connected',
    transport: 'trtc',
    source: { kind: 'user', userId: 'host' },
    firstRemoteVideoRendered: true,
    evidenceAgeMs: 6000,
    continuityKey: 'a',
    ...change,
  }) as LiveMediaObservationSnapshot;

const openLease = vi.fn((_room: unknown, _readReport: () => Promise<WatchReport>) => ({
  start: vi.fn(),
  report: vi.fn(),
  resume: vi.fn(),
  end: vi.fn(async () => {}),
}));
/**
 * Finds the lease of the nth watch call in this test. Clearing the mock before each test makes the
 * count begin at 0 again.
 */
const lease = (index = 0) => openLease.mock.results[index]?.value as ReturnType<typeof openLease>;
/**
 * A timer fires only after the pending promise callbacks have run, so the keeper's wait for the
 * last lease is over by then.
 */
const soon = () => new Promise((resolve) => setTimeout(resolve));
let keeper: WatchKeeper;

beforeEach(() => {
  openLease.mockClear();
  keeper = createWatchKeeper({ openLease, isAppActive: () => true });
});

test('starts once the viewer is in the room, and the next only when the last is given back', async () => {
  const leave = keeper.watch(room);
  await soon();
  expect(lease().start).not.toHaveBeenCalled();
  keeper.follow({ isJoined: true, isPresented: true });
  await soon();
  expect(lease().start).toHaveBeenCalled();

  let giveBack = () => {};
  // Keeps the end of the first lease open until giveBack is called, so the second one has
  // something to wait for.
  lease().end.mockReturnValue(new Promise<void>((resolve) => (giveBack = resolve)));
  leave();
  keeper.watch({ ...room, sessionId: 'next' });
  await soon();
  expect(lease(1).start).not.toHaveBeenCalled();
  giveBack();
  await soon();
  expect(lease(1).start).toHaveBeenCalled();
});

test('resumes at a new playback, and after the room was minimised or the network away', () => {
  keeper.watch(room);
  keeper.follow({ isJoined: true, isPresented: true });
  // Coming into view has already resumed the lease once, which must not count below.
  lease().resume.mockClear();
  for (const continuityKey of ['a', 'a', 'b']) keeper.observe(snapshot({ continuityKey }));
  // The first 'a' is new because nothing was seen since the break, the second 'a' is the same
  // playback, and 'b' is new again: two resumes.
  expect(lease().resume).toHaveBeenCalledTimes(2);
  keeper.follow({ isJoined: true, isPresented: false });
  expect(lease().report).toHaveBeenLastCalledWith({
    state: 'inactive',
    isForeground: false,
    continuityKey: '',
  });
  keeper.noticeNetworkBack();
  // Still two, as the network's return means nothing while the room is minimised.
  expect(lease().resume).toHaveBeenCalledTimes(2);
  keeper.follow({ isJoined: true, isPresented: true });
  keeper.noticeNetworkBack();
  // One more for coming back into view and one for the network: 2 + 2 = 4.
  expect(lease().resume).toHaveBeenCalledTimes(4);
});

test.each<[string, Partial<LiveMediaObservationSnapshot>]>([
  ['too old', { evidenceAgeMs: 6001 }],
  [
    'of another session',
    { scope: { ...scope, sessionId: 'other' } as LiveMediaObservationSnapshot['scope'] },
  ],
  ["a guest's", { source: { kind: 'user', userId: 'guest', streamType: 0 } }],
])('takes no picture for the host that is %s', async (_case, change) => {
  keeper.watch(room);
  keeper.follow({ isJoined: true, isPresented: true });
  const readReport = openLease.mock.calls[0]?.[1];
  const detach = keeper.attach(async () => snapshot(change));
  expect((await readReport?.())?.state).toBe('inactive');
  keeper.attach(async () => snapshot());
  // Ending the first reader after a second has taken its place must leave the second attached.
  detach();
  expect((await readReport?.())?.state).toBe('playing');
});
