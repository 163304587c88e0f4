/*
 * Measures two things on one page, as a seeded user: how much memory stays behind after repeated
 * visits of a room, and the longest stall while somebody types there as messages and likes pour
 * in. The visits come first and leave one heap reading each; then the room is entered once more
 * for the typing. The messages and likes go straight into the sandbox's store from this process.
 */
import { openVisitor, type Visitor } from '../../../e2e/visitor';
import { inEveryLanguage } from '../../../sandbox/languages';
import { LIN } from '../../../sandbox/people/seed';
import { castIn, write } from '../../../sandbox/voice-rooms/cast/cast';
import { giveLikes } from '../../../sandbox/voice-rooms/realtime/realtime';
import { knownRoom } from '../../../sandbox/voice-rooms/rooms';
import { ROOMS } from '../../../sandbox/voice-rooms/seeded-rooms';
import type { Bench, Figures } from '../measurement';
import { readHeap } from '../read-heap';
import { longestStall, watchStalls } from '../stalls';

const ROOM = ROOMS.fullHouse;
const SECONDS = 60;
const MESSAGES = 20;
const LIKES = 50;
const VISITS = 10;
const FIELD = 'party-room-composer-input';

/** What a crowded room costs while somebody writes in it, and what is left of a room after it. */
export default async function measurePartyRoom({ browser, sandbox }: Bench): Promise<Figures> {
  const visitor = await openVisitor(browser, sandbox, { as: LIN.phoneNumber }, '.cache/bench');
  const { page, press, find, close } = visitor;
  const heaps: number[] = [];
  for (let visit = 0; visit < VISITS; visit++) {
    await enter(visitor);
    await press('party-room-close-button');
    await press('party.live_room_viewer_exit.exit_directly');
    await visitor.see(`party-room-card-${ROOM}`);
    heaps.push(await readHeap(page));
  }

  await enter(visitor);
  // Watching begins once the room is open, so the stalls of opening it don't count.
  await page.evaluate(watchStalls);
  const { store } = sandbox;
  const room = knownRoom(store, ROOM);
  const people = castIn(store, room);
  for (let second = 0; second < SECONDS; second++) {
    for (let count = 0; count < MESSAGES; count++) {
      // People take turns. With 8 of them, messages 0 and 8 are by the same one; with none, the
      // index is NaN and nothing is written.
      const writer = people[count % people.length];
      if (writer)
        write(
          store,
          room,
          writer,
          inEveryLanguage(() => `Thought ${second}.${count}`),
        );
    }
    for (let count = 0; count < LIKES; count++) {
      const giver = people[count % people.length];
      if (giver) giveLikes(store, room, giver.person, 1);
    }
    // Seven characters at 140 ms each take about a second, and this is what paces the loop.
    await find(FIELD).pressSequentially('a word ', { delay: 140 });
  }
  const longest = await page.evaluate(longestStall);
  await close();
  const [first = 1] = heaps;
  return {
    'longest stall while writing in a crowded party room, ms': longest.toFixed(0),
    'heap after ten visits of a party room, of that after the first': ((heaps.at(-1) ?? 0) / first).toFixed(
      2,
    ),
  };
}

async function enter({ open, press, see, page }: Visitor) {
  // A page already under /party isn't loaded anew: a reload would start a fresh heap and hide what
  // earlier visits left.
  if (!page.url().includes('/party')) await open('/party');
  await press(`party-room-card-${ROOM}`);
  await see('Welcome!');
}
