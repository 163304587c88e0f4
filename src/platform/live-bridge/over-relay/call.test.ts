/*
 * Runs the voice call against a sandbox server that can drop sockets, expire signatures and delay
 * answers. Each windowOf() is one device with its own relay connection and a fake microphone, and
 * it records published events as short strings. Events arrive on their own time, so the tests poll
 * for them before they go on.
 */
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { CHEN, LIN } from '../../../../sandbox/people/seed';
import { block } from '../../../../sandbox/safety/blocks';
import { type RunningSandbox, startSandbox } from '../../../../sandbox/server';
import type { MediaEngine } from '../../media';
import { engineWithoutDevices } from '../../media/no-devices';
import { openWindow } from '../../relay/testing/open-window';
import { createCall } from './call';

const SOON = { timeout: 20_000 };
let sandbox: RunningSandbox;
let calls: ReturnType<typeof createCall>[];

beforeEach(async () => {
  sandbox = await startSandbox();
  calls = [];
  for (const { phoneNumber } of [LIN, CHEN]) sandbox.admit(phoneNumber, 'call');
});
afterEach(async () => {
  // Leaving without a call succeeds too, so tests that have already left need no exception.
  await Promise.all(calls.map((call) => call.leave()));
  await sandbox.close();
});

function windowOf({ phoneNumber }: { phoneNumber: string }) {
  const microphone = { isOpen: false };
  const engine: MediaEngine = {
    ...engineWithoutDevices,
    createLocalMedia: () => ({
      ...engineWithoutDevices.createLocalMedia(),
      openMicrophone: async () => void Object.assign(microphone, { isOpen: true }),
      close: () => void Object.assign(microphone, { isOpen: false }),
    }),
  };
  const events: string[] = [];
  const call = createCall(
    openWindow(sandbox.url),
    (event) => {
      // Relies on the order in which events are built: type, name, then the rest. The bytes of
      // "hi" thus read "data ct_9 1 104,105". Network reports come on a timer and would make the
      // list depend on how long a test takes.
      const [, name, ...members] = Object.values(event);
      if (name !== 'network') events.push([name, ...members].join(' '));
    },
    engine,
  );
  calls.push(call);
  const join = (changes = {}) => call.join({ ...sandbox.userSig(phoneNumber), roomId: 'call', ...changes });
  return { ...call, join, events, microphone };
}

test('tells who is there, who left during a loss, and what the server sends', async () => {
  const [lin, chen] = [windowOf(LIN), windowOf(CHEN)];
  await chen.join();
  await lin.join();
  sandbox.sendData(LIN.phoneNumber, { userId: 'ct_9', cmdId: 1, data: 'hi' });
  // Connected, joined and data must all be in before the sockets drop, or the expected order below
  // wouldn't hold.
  await expect.poll(() => lin.events, SOON).toHaveLength(3);

  sandbox.dropSockets(LIN.phoneNumber, { forMs: 60_000 });
  await expect.poll(() => chen.events, SOON).toContain(`remoteLeft ${LIN.id}`);
  // Chen leaves while Lin is cut off, so Lin can learn of it only after coming back: "remoteLeft"
  // follows the second "connected".
  await chen.leave();
  await sandbox.advanceClock(60_000);
  await expect
    .poll(() => lin.events, SOON)
    .toEqual([
      'connection connected',
      `remoteJoined ${CHEN.id}`,
      'data ct_9 1 104,105',
      'connection reconnecting',
      'connection connected',
      `remoteLeft ${CHEN.id}`,
    ]);
  expect(chen.microphone.isOpen).toBe(false);
});

test.each([
  ['another call', () => ({ roomId: 'other' }), RELAY_CODE.forbidden],
  ['another’s name', () => ({ userId: CHEN.id }), RELAY_CODE.sigInvalid],
  ['a block', () => block(sandbox.store, CHEN.id, LIN.id), RELAY_CODE.forbidden],
])('refuses a join for %s, and closes the microphone', async (_name, arrange, code) => {
  const lin = windowOf(LIN);
  expect(await lin.join(arrange() ?? {})).toMatchObject({ code });
  // A refused join publishes nothing, not even "left", since it never reported a connection.
  expect([lin.microphone.isOpen, lin.events, sandbox.channelsOf(LIN.phoneNumber)]).toEqual([false, [], []]);
});

test.each([
  ['removed', () => sandbox.expel(LIN.phoneNumber)],
  ['kicked', () => sandbox.replaceDevice(LIN.phoneNumber)],
  ['kicked', () => windowOf(LIN).join()],
  ['expired', () => [sandbox.expireSig(LIN.phoneNumber), sandbox.dropSockets(LIN.phoneNumber)]],
])('ends with "%s", and closes the microphone', async (reason, act) => {
  const lin = windowOf(LIN);
  await lin.join();
  await act();
  await expect.poll(() => lin.events.at(-1), SOON).toBe(`left ${reason}`);
  expect(lin.microphone.isOpen).toBe(false);
});

test('a leave that overtakes the join leaves nobody in the call', async () => {
  const lin = windowOf(LIN);
  await lin.join();
  await lin.leave();
  // The server lets Lin in at once but holds back its answer, which leaves time to leave in
  // between. The late answer must not bring the call back.
  sandbox.nextCall('communication.join', { answerLast: true, delayMs: 300 });
  const joined = lin.join();
  await expect.poll(() => sandbox.channelsOf(LIN.phoneNumber), SOON).toHaveLength(1);
  await lin.leave();
  await joined;
  expect([lin.microphone.isOpen, sandbox.channelsOf(LIN.phoneNumber)]).toEqual([false, []]);
});

test('a phone without the SDK joins no silent call', async () => {
  const call = createCall(openWindow(sandbox.url), () => {}, engineWithoutDevices);
  const answer = await call.join({ ...sandbox.userSig(LIN.phoneNumber), roomId: 'call' });
  // The microphone is opened before the relay is asked, so without one the server never hears of
  // the join.
  expect([answer.code, sandbox.relayCalls()]).toEqual([RELAY_CODE.deviceUnavailable, []]);
});
