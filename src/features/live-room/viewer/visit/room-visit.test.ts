/*
 * Tests the visit alone, without a guest, against a small imitation of the SDK. The imitation
 * keeps a session that joining and leaving change, and answers with success, an error or not until
 * told to. Operations and reports land in one list, so a single comparison checks both what
 * happened and in which order. Some tests empty that list midway to look at the later steps only.
 */
import { beforeEach, expect, test } from 'vitest';
import { createRoomVisit } from './create-room-visit';

interface Callbacks {
  onSuccess: () => void;
  onError: (error: Error) => void;
}

const ROOM = 'room-1';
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

/**
 * A liveID of null means that success leaves the device in no room; undefined would leave the
 * session as it was.
 */
const operation =
  (name: string, liveID: string | null | undefined) =>
  async ({ onSuccess, onError }: Callbacks) => {
    told.push(name);
    const answer = answers[name];
    // The session changes before the callback, since the visit reads it again as soon as the join
    // is answered.
    const succeed = () => {
      if (liveID !== undefined) session = { ...session, liveID };
      onSuccess();
    };
    if (answer === 'late') answerLate = { onSuccess: succeed, onError };
    else if (answer) onError(answer);
    else succeed();
  };

function openPage() {
  const visit = createRoomVisit({
    liveID: ROOM,
    kit: { joinLive: operation('join', ROOM), leaveLive: operation('leave', null) } as never,
    getSession: () => session,
    // Always the same generation: as far as the visit can tell, the device has not begun to enter
    // another room.
    getMembership: () => 1,
    tell: (notice) => told.push(`tell: ${notice}`),
    onReady: () => told.push('ready'),
    onExited: () => told.push('exited'),
    onJoinFailed: () => told.push('join failed'),
    onExitFailed: () => told.push('exit failed'),
  });
  return { visit, close: visit.open() };
}

/**
 * A real timer fires after the promises already under way have run their course, so the visit has
 * come to rest by then.
 */
const quiet = () => new Promise((resolve) => setTimeout(resolve));

test('a viewer joins, leaves, and stays out', async () => {
  const { visit } = openPage();
  await quiet();
  await visit.exit();
  // The phase is "ended" by now, from which neither entering nor a late end of the live does
  // anything.
  await visit.enter();
  visit.endedElsewhere('ended');
  expect(told).toEqual(['join', 'ready', 'leave', 'exited']);
});

test('a page that never got in closes without touching the room that the device is in', async () => {
  // Set before the page opens, so entering fails without a join and the phase is "failed". Exit
  // then closes the visit without calling leaveLive.
  session.liveID = 'room-2';
  const { visit } = openPage();
  await quiet();
  told = [];
  await visit.exit();
  await visit.enter();
  expect(told).toEqual(['exited']);
});

test('so does one whose room was replaced by another', async () => {
  const { visit } = openPage();
  await quiet();
  // The visit is still "active" here; only the session shows that the device has moved on, and
  // leaving now would leave room-2.
  session.liveID = 'room-2';
  told = [];
  await visit.exit();
  expect([told, visit.store.getState().phase]).toEqual([['exited'], 'ended']);
});

test('a viewer whom the SDK keeps in the room can try to leave again', async () => {
  const { visit } = openPage();
  await quiet();
  told = [];
  answers.leave = new Error('No connection');
  await visit.exit();
  // The failed exit has put the phase back to "active", without which this second try would close
  // the page and skip the leave.
  answers.leave = undefined;
  await visit.exit();
  expect(told).toEqual(['leave', 'tell: exitFailed', 'exit failed', 'leave', 'exited']);
});

test('whoever goes while the room is still opening does not stay in it', async () => {
  answers.join = 'late';
  const { close } = openPage();
  close();
  // The join was called synchronously on opening, so its callbacks are already there. Its success
  // comes after the close, and the visit leaves again without reporting anything.
  answerLate.onSuccess();
  await quiet();
  expect(told).toEqual(['join', 'leave']);
});

test('a page that comes and goes and comes back during one join joins once, and a closed one hears nothing', async () => {
  answers.join = 'late';
  const { visit, close } = openPage();
  close();
  // The first join is still under way, so opening again starts no other. It only lifts the
  // closing, and the pending join then counts.
  const closeAgain = visit.open();
  answerLate.onSuccess();
  await quiet();
  closeAgain();
  await visit.exit();
  expect(told).toEqual(['join', 'ready']);
});

test('says once why a visit is over', async () => {
  const { visit } = openPage();
  await quiet();
  visit.endedElsewhere('removed');
  // The first call has set the phase to "ended" before waiting for anything, so this one is
  // ignored.
  visit.endedElsewhere('ended');
  await quiet();
  expect(told).toEqual(['join', 'ready', 'tell: removed', 'exited']);
});
