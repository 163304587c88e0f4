/*
 * Follows an invitation from the SDK's event to the host's answer. readBattleRequest is checked on
 * raw events first; after that createBattleInvitation gets mocked server and SDK calls, and the
 * tests look at which battle its store shows. An invitation shows only if the event, the server's
 * snapshot and the hosts on screen agree, and the tests break one of these at a time.
 */
import type { LivePkSnapshot } from '@orlavo/shared-types/live-streaming';
import { beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { readBattleRequest } from './battle-request';
import { createBattleInvitation } from './create-battle-invitation';

const hostOf = (name: string) => ({
  roomId: `room-${name}`,
  sessionId: `session-${name}`,
  providerRoomId: `live-${name}`,
  providerUserId: name,
});
const session = hostOf('me');
/**
 * By default the server knows of an open invitation between ana and this host under b1, which fits
 * EVENT. A test passes only what should differ.
 */
const pkOf = (change: Partial<LivePkSnapshot> = {}) =>
  ({
    pkSessionId: 'pk',
    battleId: 'b1',
    status: 'inviting',
    participants: [hostOf('ana'), session].map((host) => ({ ...host, withdrawn: false })),
    ...change,
  }) as LivePkSnapshot;
const EVENT = { battleID: 'b1', inviter: { userID: 'ana', liveID: 'live-ana' }, invitee: { userID: 'me' } };

let pk: LivePkSnapshot | null;
let connected: string[];
const readPk = vi.fn(async () => pk);
/**
 * Writes the battle's id into the snapshot as the server would, so a later readPk finds it there.
 */
const observe = vi.fn(async (_pkSessionId: string, battleId: string) => {
  pk = pk && { ...pk, battleId };
  return pk;
});
const accept = vi.fn(async (_battleId: string) => {});
const reject = vi.fn(async (_battleId: string) => {});
let request: ReturnType<typeof createBattleInvitation>;
const later = (seconds = 0) => vi.advanceTimersByTimeAsync(seconds * 1000);
const shown = () => request.store.getState().invitation?.battleId;

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  vi.clearAllMocks();
  pk = pkOf();
  connected = ['ana'];
  request = createBattleInvitation({
    clock: systemClock,
    session,
    isCurrent: () => true,
    // Reads the variable at each call, so a test can bring a host on screen by assigning connected
    // anew.
    getConnectedUsers: () => connected,
    readPk,
    observe,
    accept,
    reject,
  });
});

// The battleInfo record wins over the outer fields, hence b2. The first id present must also be
// valid: 7 is no string and 129 characters are one over the limit, so both give no request at all.
test.each([
  ['JSON within JSON', JSON.stringify(JSON.stringify(EVENT)), 'b1'],
  ['the battle in a record of its own', { battleInfo: '{"battleId":"b2"}', battleID: 'b1' }, 'b2'],
  ['a number for a name', { battleID: 7 }, undefined],
  ['a name without end', { battleID: 'b'.repeat(129) }, undefined],
  ['no JSON at all', 'b1', undefined],
])('reads a battle from %s', (_case, event, battleId) =>
  expect(readBattleRequest(event)?.battleId).toBe(battleId),
);

// Each row changes one thing about a valid invitation. In the first, eve is on screen, so it is
// the server's list of participants that rules her out.
test.each<[string, object, Partial<LivePkSnapshot>, string[]]>([
  ['a stranger, whom the server knows nothing of', { inviter: { userID: 'eve' } }, {}, ['ana', 'eve']],
  ['a host who is not on screen', {}, {}, ['bo']],
  ['the host themselves', { inviter: { userID: 'me' } }, {}, ['ana', 'me']],
  ['a host who asks somebody else', { invitee: { userID: 'bo' } }, {}, ['ana']],
  ['a host whose battle has another number', {}, { battleId: 'b0' }, ['ana']],
  ['a host whose battle has begun', {}, { status: 'active' }, ['ana']],
])('shows no invitation of %s', async (_case, event, known, hosts) => {
  pk = pkOf(known);
  connected = hosts;
  await request.receive({ ...EVENT, ...event });
  expect(shown()).toBeUndefined();
});

test('waits until the other host is on screen, and gives no more time for it', async () => {
  connected = [];
  // The server has no id for the battle yet, so observe has to report b1 once before the
  // invitation can show.
  pk = pkOf({ battleId: null });
  await request.receive(EVENT);
  expect(shown()).toBeUndefined();
  await later(12);
  connected = ['ana'];
  await request.receive(EVENT);
  expect([shown(), observe.mock.calls]).toEqual(['b1', [['pk', 'b1']]]);
  // 12 and 18 seconds make 30 since the first event. The second event didn't start the time
  // afresh, and a third can't bring the invitation back.
  await later(18);
  expect(shown()).toBeUndefined();
  await request.receive(EVENT);
  expect(shown()).toBeUndefined();
});

test("an invitation isn't lost with an answer of the server", async () => {
  // The first read fails and the second finds nothing; neither may drop the invitation, which
  // shows once a later read finds the snapshot.
  readPk.mockRejectedValueOnce(new Error('No network')).mockResolvedValueOnce(null);
  await request.receive(EVENT);
  await later(3);
  expect(shown()).toBeUndefined();
  await later(3);
  expect(shown()).toBe('b1');
});

test('asks again after a failure, and answers only once', async () => {
  await request.receive(EVENT);
  accept.mockRejectedValueOnce(new Error('No network'));
  await request.answer('accept');
  expect(request.store.getState()).toMatchObject({ isAnswering: false, hasFailed: true });
  // The accept that failed and this one make two calls. The reject comes while the accept is under
  // way and is ignored.
  await Promise.all([request.answer('accept'), request.answer('reject')]);
  expect([accept.mock.calls.length, reject.mock.calls.length, shown()]).toEqual([2, 0, undefined]);
});

test('accepts nothing that the server has given up meanwhile', async () => {
  await request.receive(EVENT);
  // The invitation is still on show when the server cancels, so answer has to read the snapshot
  // again before it accepts.
  pk = pkOf({ status: 'cancelled' });
  await request.answer('accept');
  expect([accept.mock.calls.length, shown()]).toEqual([0, undefined]);
});

test.each<[string, () => void]>([
  ['the other host', () => request.withdraw(EVENT)],
  ['the server', () => request.compare(pkOf({ status: 'expired' }))],
])('an invitation that %s takes back while it is being accepted is gone', async (_who, takeBack) => {
  await request.receive(EVENT);
  let arrive = () => {};
  // Holds the server's reply back until arrive is called, so takeBack falls in the middle of the
  // answer. The snapshot that then arrives still looks valid; only the withdrawal can stop the
  // accept.
  readPk.mockImplementationOnce(() => new Promise((resolve) => (arrive = () => resolve(pk))));
  const answer = request.answer('accept');
  takeBack();
  arrive();
  await answer;
  expect([accept.mock.calls.length, shown()]).toEqual([0, undefined]);
});
