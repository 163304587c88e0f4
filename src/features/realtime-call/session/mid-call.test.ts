/*
 * Plays whole calls between two people against a sandbox server and checks how each ends, in
 * state, exits and coins. Before each test a call is placed and accepted; the test then opens both
 * rooms, waits until they talk and the first step is paid, and lets one thing happen. Every case
 * runs once for each side. Rooms are real CallSession objects over a real bridge, with devices and
 * the device clock replaced. Server time moves by advanceClock(), while the clients poll in real
 * time.
 */
import type { CommunicationEvent } from '@orlavo/shared-types/im';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { Clock } from '@/core/time/clock';
import { createCall } from '@/platform/live-bridge/over-relay/call';
import { engineWithoutDevices } from '@/platform/media/no-devices';
import { openWindow } from '@/platform/relay/testing/open-window';
import { CHEN, LIN } from '../../../../sandbox/people/seed';
import { type RunningSandbox, startSandbox } from '../../../../sandbox/server';
import type { RtcKit } from '../media/types';
import { callDependencies } from '../testing/call-dependencies';
import { CallSession } from './CallSession';

// Vitest lifts this above the imports, so modules that load expo get an empty one.
vi.mock('expo', () => ({}));

type Person = typeof LIN | typeof CHEN;

const SOON = { timeout: 20_000 };
/**
 * The price of one billing step. A case with two steps costs 6 of the 30 coins and leaves 24.
 */
const STEP_COINS = 3;
const COINS = 30;
const MINUTE = 60_000;

let sandbox: RunningSandbox;
let sessionId: string;
/**
 * Holds every session opened in a test, including those replaced in rooms, so that afterEach can
 * close them all.
 */
let windows: CallSession[];

/** Minutes off, and with intervals so short that a test needn't wait for the next poll. */
const deviceClock = (aheadMs: number): Clock => ({
  now: () => Date.now() + aheadMs,
  // Waits are over at once, and the next line's timers never fire. What repeats through every()
  // runs on real intervals.
  wait: async () => {},
  at: () => () => {},
  every(ms, run) {
    // A twentieth of the asked time: the heartbeat of 5000 ms comes every 250 ms.
    const timer = setInterval(run, ms / 20);
    return () => clearInterval(timer);
  },
});

function serviceOf({ phoneNumber }: Person) {
  const { accessToken } = sandbox.signIn(phoneNumber);
  async function ask(path: string, method = 'POST') {
    const headers = { authorization: `Bearer ${accessToken}`, 'content-type': 'application/json' };
    // A GET must go without a body, since fetch refuses one; a POST sends an empty object.
    const answer = await fetch(`${sandbox.url}/api${path}`, {
      method,
      headers,
      body: method === 'POST' ? '{}' : null,
    });
    // Puts the HTTP status on the error, so that the code under test has it to sort refusals by.
    if (!answer.ok) throw Object.assign(new Error('Refused'), { status: answer.status });
    return answer.json();
  }
  const ofSession = (action: string) => (id: string) => ask(`/realtime-call/sessions/${id}/${action}`);
  const ofInvitation = (action: string) => (id: string) => ask(`/realtime-call/invitations/${id}/${action}`);
  return {
    accept: ofInvitation('accept'),
    claimRealtimeCallCallerJoin: ofInvitation('claim-caller-join'),
    getCurrentRealtimeCallInvitation: () => ask('/realtime-call/invitations/current', 'GET'),
    getRealtimeCallSession: (id: string) => ask(`/realtime-call/sessions/${id}`, 'GET'),
    joinRealtimeCallSession: ofSession('join'),
    enterRealtimeCallRoom: ofSession('enter-room'),
    heartbeatRealtimeCallSession: ofSession('heartbeat'),
    endRealtimeCallSession: ofSession('end'),
    getRealtimeCallSessionSummary: ofSession('summary'),
    syncRealtimeCallBilling: (id: string) => ask(`/billing/voice/sessions/${id}/sync`),
  };
}

/** The real session and the real bridge on the sandbox's relay, with a microphone that only knows whether it is open. */
function openRoom(person: Person) {
  const microphone = { isOpen: false };
  const listeners = new Set<(event: CommunicationEvent) => void>();
  const bridge = createCall(
    openWindow(sandbox.url),
    (event) => listeners.forEach((listener) => void listener(event)),
    {
      ...engineWithoutDevices,
      // Replaces just the opening and closing of the microphone, to record which came last. The
      // rest stays with the engine without devices.
      createLocalMedia: () => ({
        ...engineWithoutDevices.createLocalMedia(),
        openMicrophone: async () => void Object.assign(microphone, { isOpen: true }),
        close: () => void Object.assign(microphone, { isOpen: false }),
      }),
    },
  );
  const kit: RtcKit = {
    async callCommunicationAPI(name, params) {
      const { code, message } = await bridge[name as keyof typeof bridge](params);
      // The bridge answers with a code where the kit is expected to throw, so anything but 0
      // becomes an error.
      if (code !== 0) throw new Error(message);
    },
    subscribeCommunication(listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
  const { dependencies } = callDependencies(person.id, serviceOf(person), async () => kit);
  // The two devices are ten minutes apart, one six ahead and one four behind, so nothing may rest
  // on device time agreeing with the server or the other side.
  const clock = deviceClock(person === LIN ? 6 * MINUTE : -4 * MINUTE);
  const call = new CallSession({ action: 'invitation', sessionId }, { ...dependencies, clock });
  // Listed before the start, so that the window is closed even if the test fails right after.
  windows.push(call);
  call.start();
  // Asks again until the state contains the given fields. Microphone and call state are compared
  // in one snapshot, and fields not named don't matter.
  const reaches = (state: object) =>
    expect
      .poll(() => ({ ...call.store.getState(), isMicrophoneOpen: microphone.isOpen }), SOON)
      .toMatchObject(state);
  return {
    call,
    reaches,
    // One entry for each call of onEnded: an empty list means it was never called, and [null] that
    // it was called once without a summary.
    exits: () => dependencies.onEnded.mock.calls.flat(),
    talks: () => reaches({ connectionState: 'connected', isRemoteUserPresent: true, isMicrophoneOpen: true }),
    hangUp: () => call.endSessionLocally(true),
  };
}

type Room = ReturnType<typeof openRoom>;
type Rooms = { lin: Room; chen: Room };

const orderOf = () => sandbox.callsOf(LIN.phoneNumber)[0];

// Coins are set before the call is placed, and the callee accepts before any room opens, so both
// rooms join a session that exists.
beforeEach(async () => {
  sandbox = await startSandbox();
  windows = [];
  sandbox.setCoins(LIN.phoneNumber, COINS);
  sessionId = sandbox.placeCall(LIN.phoneNumber, 'chen');
  await serviceOf(CHEN).accept(orderOf()?.invitationId ?? '');
});
afterEach(async () => {
  // Windows go before the sandbox, so that their intervals don't go on asking a server that is
  // gone.
  for (const call of windows) call.close();
  await sandbox.close();
});

describe.each([
  ['lin', LIN, 'chen'],
  ['chen', CHEN, 'lin'],
] as const)('in mid-call, on the side of %s', (own, person, other) => {
  // Waits until the other side has noticed the loss, so that the case doesn't go on before the
  // break has taken effect.
  const isMissed = (rooms: Rooms) => rooms[other].reaches({ isRemoteUserPresent: false });
  // Shows that the call is whole again: both talk, another minute is paid, and the other side
  // hangs up. The side that was disturbed must therefore learn of the end by itself.
  async function goOnAndHangUp(rooms: Rooms) {
    await Promise.all([rooms.lin.talks(), rooms.chen.talks()]);
    await sandbox.advanceClock(MINUTE);
    await rooms[other].hangUp();
  }

  const CASES: [string, (rooms: Rooms) => Promise<unknown>, { steps: number; reason?: string }][] = [
    ['a hang-up', (rooms) => rooms[own].hangUp(), { steps: 1 }],
    [
      'a hang-up that the server never hears of',
      async (rooms) => {
        // Every try at ending is refused, yet this side must still end locally. The server closes
        // the session later on its own, and the five minutes add no second step.
        sandbox.next('POST /realtime-call/sessions/*/end', { status: 503, times: 100 });
        await rooms[own].hangUp();
        await isMissed(rooms);
        await sandbox.advanceClock(5 * MINUTE);
      },
      { steps: 1, reason: 'SYSTEM_FORCE_CLOSE' },
    ],
    [
      'a reload',
      async (rooms) => {
        rooms[own].call.close();
        await isMissed(rooms);
        // The new window takes the old one's place in rooms, so the checks at the end look at the
        // new one.
        rooms[own] = openRoom(person);
        await goOnAndHangUp(rooms);
      },
      { steps: 2 },
    ],
    [
      'a second window',
      async (rooms) => {
        const first = rooms[own];
        rooms[own] = openRoom(person);
        // Nobody closes the first window. It has to end and let go of its microphone by itself
        // once the second has joined.
        await first.reaches({ connectionState: 'ended', isMicrophoneOpen: false });
        await goOnAndHangUp(rooms);
      },
      { steps: 2 },
    ],
    [
      'a socket that is dropped for a moment',
      async (rooms) => {
        sandbox.dropSockets(person.phoneNumber, { forMs: 10_000 });
        // Both sides must notice: the dropped one falls back to 'connecting', and the other sees
        // it gone. The same session object then recovers, with no new room opened.
        await Promise.all([isMissed(rooms), rooms[own].reaches({ connectionState: 'connecting' })]);
        await sandbox.advanceClock(10_000);
        await goOnAndHangUp(rooms);
      },
      { steps: 2 },
    ],
    [
      'a socket that stays away',
      async (rooms) => {
        // Far longer than the five minutes that follow, so the socket doesn't come back within the
        // test.
        sandbox.dropSockets(person.phoneNumber, { forMs: 60 * MINUTE });
        await isMissed(rooms);
        await sandbox.advanceClock(5 * MINUTE);
      },
      { steps: 1, reason: 'SYSTEM_FORCE_CLOSE' },
    ],
    [
      'a closed window',
      async (rooms) => {
        // As with a reload, the server isn't told, but here nobody returns, so the session ends by
        // force.
        rooms[own].call.close();
        await isMissed(rooms);
        await sandbox.advanceClock(5 * MINUTE);
      },
      { steps: 1, reason: 'SYSTEM_FORCE_CLOSE' },
    ],
  ];

  // The limit leaves room for several waits of up to 20 seconds each.
  test.each(CASES)('%s', { timeout: 60_000 }, async (_name, happen, { steps, reason }) => {
    const rooms = { lin: openRoom(LIN), chen: openRoom(CHEN) };
    await Promise.all([rooms.lin.talks(), rooms.chen.talks()]);
    // Waits for the first 3 coins to be used, so that each case starts from one paid step and the
    // counts below are exact.
    await rooms.lin.reaches({ billingState: { settlementSnapshot: { consumedCoins: STEP_COINS } } });
    await happen(rooms);

    // A closed window never publishes 'ended', so just its microphone is checked.
    for (const { call, reaches } of Object.values(rooms))
      await reaches({ isMicrophoneOpen: false, ...(!call.isClosed && { connectionState: 'ended' }) });
    // The caller is sent to the summary with the callee as peer; the callee leaves without one. A
    // closed window reports no exit, whichever side it was.
    expect(rooms.lin.exits()).toEqual(rooms.lin.call.isClosed ? [] : [{ peerUserId: CHEN.id, sessionId }]);
    expect(rooms.chen.exits()).toEqual(rooms.chen.call.isClosed ? [] : [null]);
    const paidCoins = steps * STEP_COINS;
    // Cases without a reason of their own end by somebody's hang-up, and the pattern leaves open
    // whose it was.
    expect(orderOf()).toMatchObject({
      status: 'ENDED',
      paidCoins,
      endReason: reason ?? expect.stringMatching(/HANGUP/),
    });
    expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(COINS - paidCoins);
  });
});
