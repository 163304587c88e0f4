/*
 * Checks that a host's start and end survive lost answers, restarts and account changes, without a
 * second request under a new key or a lost record. A freshly opened coordinator plays the
 * restarted app and picks up what the key-value store holds. Tests steer the mocked server through
 * single-use answers and by changing the `room` object, then look at the calls it got and at the
 * stored record. The device is wiped before each test, so no record passes from one to the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { keyValueStore } from '@/platform/key-value-store';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { HOST, hostingServer, startInput } from '../testing/hosting';

const code = (expected: string) => ({ code: expected });
/**
 * Reads the raw text past the coordinator, so a leaked password or a record under the wrong
 * account would show.
 */
const stored = (userId = 'me') => keyValueStore.get(`live-streaming.pending-start.v1:${userId}`);

beforeEach(() => {
  wipeDevice();
  signInAs('me');
});

test('a start that got no answer goes on after a restart, with its key and without its password', async () => {
  const { server, openCoordinator } = hostingServer();
  server.start.mockRejectedValueOnce(new Error('Timed out'));
  await expect(openCoordinator().beforeStart(startInput)).rejects.toThrow('Timed out');
  expect(stored()).not.toContain(startInput.password);

  const restarted = openCoordinator();
  // A changed title is refused without reaching the server: the calls listed below hold just the
  // first attempt and the recovery.
  await expect(restarted.beforeStart({ ...startInput, title: 'Sunrise' })).rejects.toMatchObject(
    code('INTENT_CHANGED'),
  );
  expect(await restarted.recoverForCreation()).toMatchObject({ status: 'preparing' });
  expect(server.start.mock.calls.map(([{ idempotencyKey, password }]) => [idempotencyKey, password])).toEqual(
    [
      ['key-1', '246810'],
      ['key-1', undefined],
    ],
  );
  expect(restarted.getIdentity()).toMatchObject({ operationId: 'operation' });
});

// A refused password gives the next start a new key, while an unavailable room service keeps the
// old one for the repeat.
test.each([
  ['LIVE_ROOM_PASSWORD_INVALID', 'key-2'],
  ['LIVE_ROOM_UNAVAILABLE', 'key-1'],
])('after %s the next start has %s', async (refusal, key) => {
  const { server, openCoordinator } = hostingServer();
  const coordinator = openCoordinator();
  server.start.mockRejectedValueOnce(code(refusal));
  await expect(coordinator.beforeStart(startInput)).rejects.toMatchObject(code(refusal));
  // Two starts at once share one request: with the refused one the count is 2, and the password
  // sent is that of the first caller.
  await Promise.all([
    coordinator.beforeStart({ ...startInput, password: '135790' }),
    coordinator.beforeStart(startInput),
  ]);
  expect(server.start).toHaveBeenCalledTimes(2);
  expect(server.start).toHaveBeenLastCalledWith({ ...startInput, password: '135790', idempotencyKey: key });
});

test('ends a room once, however often it has to ask', async () => {
  const { room, server, openCoordinator } = hostingServer();
  await openCoordinator().beforeStart(startInput);
  room.status = 'closing';
  // The copy answers 'closing', which isn't the end yet: the recovery rejects and the record stays
  // for the next coordinator to ask again.
  server.end.mockResolvedValueOnce({ ...room });
  const coordinator = openCoordinator();
  await expect(coordinator.recoverForCreation()).rejects.toMatchObject(code('RECOVERY_REQUIRED'));
  expect(await openCoordinator().recoverForCreation()).toBeNull();
  const [first, second] = server.end.mock.calls;
  expect(second).toEqual(first);
  expect(stored()).toBeNull();
});

test('an end overtakes the start that it belongs to', async () => {
  const { server, openCoordinator } = hostingServer();
  const coordinator = openCoordinator();
  // Not awaited, so that the end is asked for while the start is under way. The catch turns the
  // rejection into a value to look at later.
  const starting = coordinator.beforeStart(startInput).catch((error) => error);
  expect(await coordinator.end()).toMatchObject({ status: 'closed' });
  expect(await starting).toMatchObject(code('ROOM_ENDED'));
  await expect(coordinator.reportStarted('sdk-room', HOST)).rejects.toMatchObject(code('BINDING_MISMATCH'));
  expect([server.end.mock.calls.length, server.confirm.mock.calls.length, stored()]).toEqual([1, 0, null]);
});

test("the late end of an earlier room leaves the next one's record", async () => {
  const { room, server, openCoordinator } = hostingServer();
  const earlier = openCoordinator();
  await earlier.beforeStart(startInput);
  let answerLate = () => {};
  server.end.mockReturnValueOnce(
    new Promise((resolve) => {
      answerLate = () => resolve({ ...room, status: 'closed' });
    }),
  );
  const ending = earlier.end();
  // This second coordinator finishes the same room while the first still waits for its answer,
  // which frees the record for the next room.
  expect(await openCoordinator().recoverForCreation()).toBeNull();
  Object.assign(room, { operationId: 'next', roomId: 'next-room', status: 'preparing' });
  await openCoordinator().beforeStart(startInput);
  answerLate();
  await ending;
  expect(stored()).toContain('next-room');
});

test("the late answer to a start that was given up leaves the next one's record", async () => {
  const { room, server, openCoordinator } = hostingServer();
  const earlier = openCoordinator();
  // Copied before `room` is changed, so the late answer still describes the earlier room.
  const given = { ...room };
  let answerLate = () => {};
  server.start.mockReturnValueOnce(
    new Promise((resolve) => {
      answerLate = () => resolve(given);
    }),
  );
  const starting = earlier.beforeStart(startInput).catch((error) => error);
  await earlier.end();
  Object.assign(room, { operationId: 'next', roomId: 'next-room', status: 'preparing' });
  const next = openCoordinator();
  await next.beforeStart(startInput);
  answerLate();
  expect(await starting).toMatchObject(code('ROOM_ENDED'));
  expect(next.getPending()).toMatchObject({ stage: 'sdk_pending', roomId: 'next-room' });
  expect(earlier.getIdentity()).toBeNull();
});

test('a sign-out in mid-start leaves the record to its own account', async () => {
  const { openCoordinator } = hostingServer();
  const starting = openCoordinator().beforeStart(startInput);
  // Switches accounts before the start is awaited; the intent must stay under 'me' and not appear
  // under 'other'.
  signInAs('other');
  await expect(starting).rejects.toMatchObject(code('ACCOUNT_CHANGED'));
  expect([openCoordinator().getPending(), stored('other')]).toEqual([null, null]);
  signInAs('me');
  expect(openCoordinator().getPending()).toMatchObject({ stage: 'intent' });
});

test.each([
  ['no JSON', '{'],
  ['a path for an id', { stage: 'ending', operationId: '../end' }],
  ['a room without its session', { stage: 'sdk_pending', operationId: 'o', roomId: 'r' }],
  ['an unknown stage', { stage: 'later', operationId: 'o' }],
])('reads %s as no record', (_, record) => {
  // Objects get the right account, so that a mismatch there can't be the reason for the null.
  const text = typeof record === 'string' ? record : JSON.stringify({ accountId: 'me', ...record });
  keyValueStore.set('live-streaming.pending-start.v1:me', text);
  expect(hostingServer().openCoordinator().getPending()).toBeNull();
});
