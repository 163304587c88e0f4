/*
 * Runs a real lease against a mocked server on fake time, so that heartbeats due every 20 seconds
 * can be counted exactly. The variables seen and account stand for the player and the signed-in
 * user, and a test changes them midway. Covered are the numbering and repeating of heartbeats, the
 * merging of changes, the recovery of a lost lease, final refusals and the end.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { ApiError } from '@/services/api';
import { createWatchLease, type WatchLease, type WatchReport } from './create-watch-lease';

const PLAYING: WatchReport = { state: 'playing', isForeground: true, continuityKey: 'a' };
const frame = { roomId: 'room', sessionId: 'session', hostUserId: 'host', leaseId: 'lease' };
const stale = () => new ApiError('', { status: 409, code: 'LIVE_ENGAGEMENT_LEASE_STALE' });
/**
 * Has a network code and no status, which the lease takes as passing and repeats once at once.
 */
const lost = () => new ApiError('', { code: 'ECONNABORTED' });

type Body = { sequence: number; mediaEpoch: string; playbackState: string; leaseId: string };
const enter = vi.fn();
const beat = vi.fn();
const release = vi.fn();
const onFailed = vi.fn();
let account: string;
let seen: WatchReport;
let lease: WatchLease;
let ids: number;

/**
 * With no seconds given it only lets pending promises and timers that are already due run.
 */
const later = (seconds = 0) => vi.advanceTimersByTimeAsync(seconds * 1000);
const beats = () => beat.mock.calls.map(([, body]) => body as Body);

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  // Drops the once-only answers a test may have left unused, and the default ones too, which is
  // why those are set again below.
  vi.resetAllMocks();
  account = 'me';
  seen = PLAYING;
  ids = 0;
  enter.mockResolvedValue({ ...frame, sequence: 7 });
  beat.mockImplementation(async (_room, { sequence }) => ({ ...frame, sequence }));
  release.mockResolvedValue({});
  lease = createWatchLease(
    { roomId: 'room', sessionId: 'session', mediaMode: 'video' },
    {
      clock: systemClock,
      newId: () => `id-${++ids}`,
      server: { enter, beat, release },
      isSignedIn: () => account === 'me',
      readReport: async () => seen,
      onFailed,
    },
  );
});

test('counts on from the receipt, and repeats a lost heartbeat word for word', async () => {
  beat.mockRejectedValueOnce(lost());
  lease.start();
  // The second start must not open a second loop, hence the single enter below.
  lease.start();
  await later();
  expect(enter).toHaveBeenCalledTimes(1);
  // The same body goes out twice, with the same sequence and epoch, so both tries are one
  // heartbeat to the server.
  expect(beats()[1]).toEqual(beats()[0]);
  await later(19);
  expect(beats()).toHaveLength(2);
  await later(1);
  // Enter answered with 7, so the first heartbeat is 8, its repeat is 8 again, and the one after
  // 20 seconds is 9.
  expect(beats().map(({ sequence }) => sequence)).toEqual([8, 8, 9]);
});

test('tells of three changes during one heartbeat with one more', async () => {
  // Holds the first heartbeat on its way, so the reports below arrive while the loop is busy.
  let arrive = () => {};
  beat.mockImplementationOnce((_room, { sequence }) => {
    return new Promise((resolve) => (arrive = () => resolve({ ...frame, sequence })));
  });
  lease.start();
  await later();
  for (const continuityKey of ['b', 'c', 'd']) {
    seen = { ...PLAYING, continuityKey };
    lease.report(seen);
  }
  arrive();
  await later(10);
  // The three reports leave one single reason to hurry, so one heartbeat follows at once, and 10
  // seconds are too few for the regular one.
  expect(beats()).toHaveLength(2);
  expect(beats()[1]?.mediaEpoch).not.toBe(beats()[0]?.mediaEpoch);
  seen = { ...seen, isForeground: false };
  lease.report(seen);
  await later();
  // The player still says 'playing', but a video out of the foreground does not count, so the
  // server is told 'inactive'.
  expect(beats()[2]).toMatchObject({ playbackState: 'inactive', isForeground: false });
});

test('takes a new lease for one that the server has forgotten, once it is resumed', async () => {
  lease.start();
  await later();
  beat.mockRejectedValueOnce(stale());
  // Meant for the second enter, which names the old lease. The third, without it, succeeds.
  enter.mockRejectedValueOnce(stale());
  await later(20);
  expect([onFailed.mock.calls.length, enter.mock.calls.length]).toEqual([1, 1]);
  // Three more rests pass without a request, as a failed lease waits for a resume.
  await later(60);
  lease.resume();
  await later();
  const [, replacing, fresh] = enter.mock.calls.map(([, body]) => body);
  expect([replacing.replaceLeaseId, fresh.replaceLeaseId]).toEqual(['lease', undefined]);
  // Taking a fresh lease is a different request from replacing one, so it needs its own id.
  expect(fresh.requestId).not.toBe(replacing.requestId);
});

test.each([
  ['the host', new ApiError('', { status: 409, code: 'LIVE_ENGAGEMENT_HOST_INELIGIBLE' })],
  ['a lease elsewhere', new ApiError('', { status: 409, code: 'LIVE_ENGAGEMENT_LEASE_BUSY' })],
])('asks no more after a refusal because of %s', async (_case, refusal) => {
  enter.mockRejectedValueOnce(refusal);
  lease.start();
  await later();
  lease.resume();
  await later(60);
  // Neither the resume nor the passing minute leads to another enter, and the failure is told
  // once.
  expect([enter.mock.calls.length, onFailed.mock.calls]).toEqual([1, [[refusal]]]);
});

test.each([
  ['', 'me', 1],
  [', but not in the name of the next user', 'other', 0],
])('gives back a lease that arrives after the end%s', async (_case, signedIn, releases) => {
  let arrive = () => {};
  enter.mockImplementationOnce(
    () => new Promise((resolve) => (arrive = () => resolve({ ...frame, sequence: 0 }))),
  );
  lease.start();
  // Nothing is held yet at this moment, so the end has to wait for the enter still on its way.
  const end = lease.end();
  account = signedIn;
  arrive();
  await end;
  // The late lease is released without a heartbeat if the account is the same. For another account
  // the receipt is dropped, and nothing is sent.
  expect([release.mock.calls.length, beats().length]).toEqual([releases, 0]);
});
