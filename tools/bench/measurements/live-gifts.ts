/*
 * Lets the played viewers of a live room send gifts while a real page watches, then reports the
 * longest stall and how much the heap has grown. The visitor must have entered the room first,
 * since the room is looked up by who is in it.
 */
import { openVisitor } from '../../../e2e/visitor';
import { attempt, playedViewers } from '../../../sandbox/live/cast/cast';
import { roomWith } from '../../../sandbox/live-hub/room';
import { MALI } from '../../../sandbox/people/masters';
import { LIN } from '../../../sandbox/people/seed';
import type { Bench, Figures } from '../measurement';
import { readHeap } from '../read-heap';
import { longestStall, watchStalls } from '../stalls';

const SECONDS = 60;
const GIFTS = [
  'lantern',
  'blossom',
  'lotus',
  'tea',
  'moon',
  'kite',
  'treasure',
  'paper-boat',
  'lantern',
  'lotus',
];

/** What a rain of gifts costs a viewer of a live room. */
export default async function measureLiveGifts({ browser, sandbox }: Bench): Promise<Figures> {
  const visitor = await openVisitor(browser, sandbox, { as: LIN.phoneNumber }, '.cache/bench');
  const { page, open, press, watch, see, close } = visitor;
  await open('/party');
  await press('party-room-card-moonlight-tarot');
  await watch(MALI);
  const room = roomWith(sandbox.store, LIN.id);
  if (!room) throw new Error('Lin is in no live room');
  const people = playedViewers(sandbox.store, room);
  const rain = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      // All ten gifts go out at once, then a second passes: 600 in the measured minute. The
      // viewers take turns, starting over when there are fewer than ten.
      for (const [index, giftID] of GIFTS.entries()) {
        const giver = people[index % people.length];
        if (giver) attempt(sandbox.store, room, giver.person, 'sendGift', { giftID, count: 1 });
      }
      await page.waitForTimeout(1000);
    }
  };
  // A warm-up, so that what the first gifts load is already in the heap that the later one is
  // compared with.
  await rain(10);
  await see('live-gift-effect');
  const before = await readHeap(page);
  await page.evaluate(watchStalls);
  await rain(SECONDS);
  const longest = await page.evaluate(longestStall);
  const after = await readHeap(page);
  await close();
  return {
    'longest stall in a rain of live gifts, ms': longest.toFixed(0),
    'heap after a minute of it, of that after ten seconds': (after / before).toFixed(2),
  };
}
