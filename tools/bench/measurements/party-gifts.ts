/*
 * Has the guests of a voice room give gifts at a steady pace while a visitor watches, and reports
 * the longest stall and the growth of the heap. A warm-up comes before the first heap reading, so
 * the ratio shows what a further minute adds.
 */
import { openVisitor } from '../../../e2e/visitor';
import { LIN } from '../../../sandbox/people/seed';
import { castIn } from '../../../sandbox/voice-rooms/cast/cast';
import { giveGiftOfCast } from '../../../sandbox/voice-rooms/gifts';
import { isHost } from '../../../sandbox/voice-rooms/room';
import { knownRoom } from '../../../sandbox/voice-rooms/rooms';
import { ROOMS } from '../../../sandbox/voice-rooms/seeded-rooms';
import type { Bench, Figures } from '../measurement';
import { readHeap } from '../read-heap';
import { longestStall, watchStalls } from '../stalls';

const ROOM = ROOMS.fullHouse;
const WARM_UP_SECONDS = 10;
const SECONDS = 60;
const GIFTS = 10;

/** What a rain of gifts costs whoever watches it, and what it leaves behind. */
export default async function measurePartyGifts({ browser, sandbox }: Bench): Promise<Figures> {
  const { page, open, press, see, close } = await openVisitor(
    browser,
    sandbox,
    { as: LIN.phoneNumber },
    '.cache/bench',
  );
  await open('/party');
  await press(`party-room-card-${ROOM}`);
  await see('Welcome!');
  const { store } = sandbox;
  const room = knownRoom(store, ROOM);
  const guests = castIn(store, room).filter(({ person }) => !isHost(room, person));

  // Shared by both rains, so the second goes on where the warm-up stopped, at 100, both in whose
  // turn it is and in the number passed with the gift.
  let given = 0;
  async function rain(seconds: number) {
    for (let gift = 0; gift < seconds * GIFTS; gift++) {
      const guest = guests[given % guests.length];
      if (guest) giveGiftOfCast(store, room, guest.person, given);
      given += 1;
      // Spreads the gifts evenly, one each 100 ms, instead of ten at once.
      await page.waitForTimeout(1000 / GIFTS);
    }
  }
  await rain(WARM_UP_SECONDS);
  const before = await readHeap(page);
  await page.evaluate(watchStalls);
  await rain(SECONDS);
  const longest = await page.evaluate(longestStall);
  const after = await readHeap(page);
  await close();
  return {
    'longest stall while 10 gifts a second come in, ms': longest.toFixed(0),
    'heap after a minute of them, of that before': (after / before).toFixed(2),
  };
}
