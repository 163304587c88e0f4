/*
 * Runs real relays against a sandbox server that is started afresh for each test. A window is a
 * relay plus `seen`, one list of its login events and state changes, so a test can check their
 * order across both kinds. The sandbox plays the server's side: it drops sockets, withholds
 * answers, ends logins and moves its clock. What a window notices by itself is polled for, because
 * it arrives some time after the act that caused it.
 */
import { once } from 'node:events';
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { z } from 'zod';
import { CHEN, LIN } from '../../../sandbox/people/seed';
import { pushTo } from '../../../sandbox/relay/logins';
import { operation } from '../../../sandbox/relay/operations';
import { type RunningSandbox, startSandbox } from '../../../sandbox/server';
import { openWindow } from './testing/open-window';

const SOON = { timeout: 20_000 };
let sandbox: RunningSandbox;
let windows: ReturnType<typeof openWindow>[];

beforeEach(async () => {
  sandbox = await startSandbox();
  windows = [];
  // Pushes the name before it returns the same name, which lets a test compare the order of push
  // and answer.
  operation(sandbox.store, 'whoAmI', z.object({}), ({ person }) => {
    pushTo(sandbox.store, person.id, 'asked', person.name);
    return person.name;
  });
});
afterEach(async () => {
  // Logging out first drops the credentials. A relay that still had them would try to reconnect
  // once the server is gone.
  await Promise.all(windows.map((relay) => relay.logout()));
  await sandbox.close();
});

function credentialsOf({ phoneNumber }: { phoneNumber: string }) {
  const { sdkAppId, userId, userSig } = sandbox.userSig(phoneNumber);
  return { sdkAppID: sdkAppId, userID: userId, userSig };
}

function newWindow() {
  const relay = openWindow(sandbox.url);
  const seen: unknown[] = [];
  relay.onLoginEvent((event) => seen.push(event));
  relay.onState((state) => seen.push(state));
  windows.push(relay);
  return { relay, seen };
}

async function loggedIn(person: { phoneNumber: string }) {
  const opened = newWindow();
  expect(await opened.relay.login(credentialsOf(person))).toMatchObject({ code: 0 });
  // Forgets the states passed through while logging in, so tests see only what happens afterwards.
  opened.seen.length = 0;
  return opened;
}

test('lets nobody in without a signature of their own that still holds', async () => {
  const { relay } = newWindow();
  const own = credentialsOf(LIN);
  expect(await relay.call('whoAmI')).toMatchObject({ code: RELAY_CODE.notLoggedIn });
  // Each round spoils one field of valid credentials, such as another person's id with this
  // person's signature.
  for (const wrong of [{ userID: CHEN.id }, { userSig: 'guessed' }, { sdkAppID: 1 }]) {
    expect(await relay.login({ ...own, ...wrong })).toMatchObject({ code: RELAY_CODE.sigInvalid });
  }
  // 13 hours on, `own` still holds the signature made at the start.
  await sandbox.advanceClock(13 * 3_600_000);
  expect(await relay.login(own)).toMatchObject({ code: RELAY_CODE.sigExpired });
  // A refused login stores no credentials, so nothing holds the socket open after the call.
  expect(relay.getState()).toBe('idle');
});

test('kicks the first window for a second one, and not for a renewal', async () => {
  const first = await loggedIn(LIN);
  await first.relay.login(credentialsOf(LIN));
  expect(first.seen).toEqual([]);

  const second = await loggedIn(LIN);
  // The event is told before the unused socket is closed, hence "kicked" ahead of "idle".
  await expect.poll(() => first.seen, SOON).toEqual(['kicked', 'idle']);
  expect(await second.relay.call('whoAmI')).toMatchObject({ data: LIN.name });
});

test.each([
  ['replaceDevice', 'kicked'],
  ['disable', 'kicked'],
  ['expireSig', 'sigExpired'],
] as const)('ends the login and its signature at %s', async (act, event) => {
  const { relay, seen } = newWindow();
  const credentials = credentialsOf(LIN);
  await relay.login(credentials);
  sandbox[act](LIN.phoneNumber);
  // `seen` also holds the states of the login itself, so only the presence of the event is
  // checked.
  await expect.poll(() => seen, SOON).toContain(event);
  expect(await relay.login(credentials)).toMatchObject({ code: RELAY_CODE[event] });
});

test('fails the call that a lost socket carried, never repeats it, and logs in again', async () => {
  const { relay, seen } = await loggedIn(LIN);
  sandbox.nextCall('whoAmI', { loseAnswer: true });
  expect(await relay.call('whoAmI')).toMatchObject({ code: RELAY_CODE.disconnected });
  await expect.poll(() => seen, SOON).toEqual(['reconnecting', 'connected']);
  // One "whoAmI" between two logins: the second login is the restoring one, and the lost call
  // wasn't sent again.
  expect(sandbox.relayCalls()).toEqual(['login', 'whoAmI', 'login']);
  expect(await relay.call('whoAmI')).toMatchObject({ data: LIN.name });
});

test('a window that comes back leaves the login to the one that has taken it', async () => {
  const first = await loggedIn(LIN);
  sandbox.dropSockets(LIN.phoneNumber, { forMs: 60_000 });
  const second = await loggedIn(LIN);
  await sandbox.advanceClock(60_000);
  // There is no "connected" in between: the resumed login is answered with an ending, which clears
  // the credentials and closes the line before that state is reached.
  await expect.poll(() => first.seen, SOON).toEqual(['reconnecting', 'kicked', 'idle']);
  expect(second.seen).toEqual([]);
});

test('answers before it pushes, unless a switch turns that round', async () => {
  const { relay } = await loggedIn(LIN);
  const pushed: unknown[] = [];
  relay.onPush((_key, value) => pushed.push(value));
  await relay.call('whoAmI');
  // The push of the first call is still on its way when its answer arrives.
  expect(pushed).toEqual([]);
  sandbox.nextCall('whoAmI', { answerLast: true });
  await relay.call('whoAmI');
  // The first name is the late push of the first call, the second came ahead of the second answer.
  expect(pushed).toEqual([LIN.name, LIN.name]);
});

test('outlives every malformed frame', async () => {
  const { relay } = await loggedIn(LIN);
  const frames = [
    '',
    '{',
    'null',
    '[]',
    Buffer.from([0xff, 0xfe, 0]),
    '{"id":"1","call":"login"}',
    '{"id":1,"call":"login","params":7}',
    '{"id":1,"call":"login","params":{"userID":{"__proto__":1}}}',
    `{"id":1,"call":"login","params":${'['.repeat(100_000)}${']'.repeat(100_000)}}`,
    'x'.repeat(1_000_000),
  ];
  for (const frame of frames) {
    const socket = new WebSocket(`${sandbox.url.replace('http', 'ws')}/api/relay/ws`);
    // Waits for the server's first frame, so the next message or close is the reaction to the bad
    // one.
    await once(socket, 'message');
    socket.send(frame);
    // `once` gives the event's arguments as an array. The first is the data of a message or the
    // numeric code of a close.
    const [outcome] = await Promise.race([once(socket, 'message'), once(socket, 'close')]);
    expect(outcome === 4400 || JSON.parse(outcome).code === RELAY_CODE.invalid).toBe(true);
    socket.terminate();
  }
  // The window that was logged in all along must not have suffered.
  expect(await relay.call('whoAmI')).toMatchObject({ data: LIN.name });
  expect(sandbox.faults).toEqual([]);
});
