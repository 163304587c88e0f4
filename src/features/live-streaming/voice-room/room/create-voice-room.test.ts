/*
 * Drives a voice room through a fake kit and a fake session, and checks the exact order of what it
 * does. Kit operations, ports and business callbacks push entries onto the shared `told` list, so
 * one comparison also proves that nothing else was recorded. A successful operation changes
 * `session` too, because the room reads it again after an answer. Tests set `answers` and
 * `session` before the step that uses them, then wait with `quiet` for pending promises to settle.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { LivePageBusiness } from '../../hosting/live-page-business';
import { createVoiceRoom } from './create-voice-room';

interface Callbacks {
  onSuccess: () => void;
  onError: (error: Error) => void;
}

const ROOM = 'room-1';
const binding = {
  providerRoomId: ROOM,
  ownerUserId: 'lin',
  voiceConfig: { version: 1, layout: 'standard', seatCount: 10, seatMode: 'apply', keepOwnerOnSeat: true },
} as const;
const input = {
  title: 'Tea',
  coverUrl: null,
  category: 'life',
  mediaMode: 'voice',
  visibility: 'public',
} as const;

let session: { liveID: string | null; userID: string | null; ownerUserID: null };
let told: unknown[];
/** What the SDK says to each operation, or nothing until it is answered. */
let answers: Record<string, Error | 'late' | undefined>;
let answerLate: Callbacks;

beforeEach(() => {
  session = { liveID: null, userID: 'lin', ownerUserID: null };
  told = [];
  answers = {};
});

const operation =
  (name: string, liveID: string | null | undefined) =>
  async ({ onSuccess, onError }: Callbacks) => {
    told.push(name);
    const answer = answers[name];
    const succeed = () => {
      // `null` clears the room, as after leaving, while `undefined` leaves the session as it is,
      // which suits the microphone.
      if (liveID !== undefined) session = { ...session, liveID };
      onSuccess();
    };
    if (answer === 'late') answerLate = { onSuccess: succeed, onError };
    else if (answer) onError(answer);
    else succeed();
  };

function openPage(business?: Partial<LivePageBusiness>) {
  // Passing a business makes this a host whose room comes from the binding; without one it is a
  // viewer of `ROOM`.
  const host = business && {
    beforeStart: vi.fn(),
    onStarted: vi.fn(async (_binding, entry) => void told.push(`started: ${entry}`)),
    onStartFailed: vi.fn(async ({ outcome, sdkCode }) => void told.push(['startFailed', outcome, sdkCode])),
    onBeforeEnd: vi.fn(async () => void told.push('beforeEnd')),
    onEnded: vi.fn(async ({ reason }) => void told.push(`ended: ${reason}`)),
    onSelectCover: vi.fn(),
    ...business,
  };
  const room = createVoiceRoom({
    role: host ? 'host' : 'audience',
    liveID: host ? undefined : ROOM,
    kit: {
      createLive: operation('create', ROOM),
      joinLive: operation('join', ROOM),
      endLive: operation('end', null),
      leaveLive: operation('leave', null),
      openLocalMicrophone: operation('microphone', undefined),
    } as never,
    getSession: () => session,
    // A constant generation means that the device has entered nothing else, so a join that lands
    // after closing must be undone.
    getMembership: () => 1,
    getBusiness: () => host,
    tell: (notice) => told.push(`tell: ${notice}`),
    onReady: () => told.push('ready'),
    onExited: () => told.push('exited'),
    onJoinFailed: () => told.push('join failed'),
    onExitFailed: () => told.push('exit failed'),
  });
  return { room, close: room.open() };
}

/**
 * A timer fires only after the queue of promise callbacks has drained, so whole chains of awaits
 * are finished by then.
 */
const quiet = () => new Promise((resolve) => setTimeout(resolve));

test('a viewer joins, leaves, and stays out', async () => {
  const { room } = openPage();
  await quiet();
  await room.exit();
  await room.enter();
  room.endedElsewhere('roomEnded');
  expect(told).toEqual(['join', 'ready', 'leave', 'exited']);
});

// `started` comes last although it is requested before `ready`: reports to the server are put off
// to a later microtask.
test.each([
  ['the SDK has left it', null, ['join', 'ready', 'microphone', 'started: reentry']],
  ['the SDK is still in it', ROOM, ['ready', 'microphone', 'started: reused']],
  ['the SDK is in another', 'room-2', ['join failed']],
])('a host comes back to their room when %s', async (_case, liveID, expected) => {
  session.liveID = liveID;
  openPage({ existingBinding: binding });
  await quiet();
  expect(told).toEqual(expected);
});

test('a page that never got in closes without touching the room that the device is in', async () => {
  session.liveID = 'room-2';
  const { room } = openPage({ existingBinding: binding });
  await quiet();
  told = [];
  await room.exit();
  await room.enter();
  expect(told).toEqual(['exited']);
});

test('so does one whose room was replaced by another', async () => {
  const { room } = openPage();
  await quiet();
  session.liveID = 'room-2';
  told = [];
  await room.exit();
  expect([told, room.getState().phase]).toEqual([['exited'], 'ended']);
});

test.each([
  ['opens the room', undefined, binding, ['create', 'ready', 'microphone', 'started: initial']],
  [
    "names the SDK's code for a refusal",
    Object.assign(new Error('Full'), { code: 100_013 }),
    binding,
    ['create', ['startFailed', 'unknown', 100_013]],
  ],
  [
    'asks for no room without a layout',
    undefined,
    { ...binding, voiceConfig: undefined },
    [['startFailed', 'failed', undefined]],
  ],
])('a host %s', async (_case, answer, made, expected) => {
  answers.create = answer;
  const business = { beforeStart: async () => made, startRequest: { id: 1, input } };
  const { room } = openPage(business);
  // The second call carries the same request id, 1, and must not create a second room.
  room.follow(business as never);
  room.follow(business as never);
  await quiet();
  expect(told).toEqual(expected);
});

test('a room that ends while its host leaves ends once, and says nothing', async () => {
  const { room } = openPage({ existingBinding: binding });
  await quiet();
  told = [];
  answers.end = 'late';
  const leaving = room.exit();
  // The end is requested only after `onBeforeEnd` has been awaited, so `answerLate` isn't set
  // until this wait is over.
  await quiet();
  room.endedElsewhere('roomEnded');
  answerLate.onSuccess();
  await leaving;
  await quiet();
  expect(told).toEqual(['beforeEnd', 'end', 'exited', 'ended: remote']);
});

test('a viewer whom the SDK keeps in the room can try to leave again', async () => {
  const { room } = openPage();
  await quiet();
  told = [];
  answers.leave = new Error('No connection');
  await room.exit();
  answers.leave = undefined;
  await room.exit();
  expect(told).toEqual(['leave', 'tell: exitFailed', 'exit failed', 'leave', 'exited']);
});

test('whoever goes while the room is still opening does not stay in it', async () => {
  answers.join = 'late';
  const { close } = openPage();
  close();
  // No wait is needed first: opening runs synchronously as far as `joinLive`, so `answerLate` is
  // set already.
  answerLate.onSuccess();
  await quiet();
  expect(told).toEqual(['join', 'leave']);
});

test('a page that comes and goes and comes back during one join joins once, and a closed one hears nothing', async () => {
  answers.join = 'late';
  const { room, close } = openPage();
  close();
  // Reopening finds the first join still running and starts no other; that join's answer then
  // counts for the reopened page.
  const closeAgain = room.open();
  answerLate.onSuccess();
  await quiet();
  closeAgain();
  await room.exit();
  expect(told).toEqual(['join', 'ready']);
});
