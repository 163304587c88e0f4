/*
 * Fills a live room with 50 messages a round while the visitor types in it, and notes the page's
 * total work after each of 60 rounds. Comparing a late stretch of ten rounds with an early one
 * tells whether the work grows as the chat gets longer.
 */
import { openVisitor } from '../../../e2e/visitor';
import { inEveryLanguage } from '../../../sandbox/languages';
import { playedViewers, write } from '../../../sandbox/live/cast/cast';
import { roomWith } from '../../../sandbox/live-hub/room';
import { MALI } from '../../../sandbox/people/masters';
import { LIN } from '../../../sandbox/people/seed';
import type { Bench, Figures } from '../measurement';
import { longestStall, watchStalls } from '../stalls';

const SECONDS = 60;
const MESSAGES = 50;
const SHARE = 10;

/** What a crowded chat costs a viewer who writes in it, and whether it costs more the longer it goes on. */
export default async function measureLiveRoom({ browser, sandbox }: Bench): Promise<Figures> {
  const visitor = await openVisitor(browser, sandbox, { as: LIN.phoneNumber }, '.cache/bench');
  const { page, open, press, watch, find, close } = visitor;
  await open('/party');
  await press('party-room-card-moonlight-tarot');
  await watch(MALI);
  const room = roomWith(sandbox.store, LIN.id);
  if (!room) throw new Error('Lin is in no live room');
  await page.evaluate(watchStalls);
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  /** In seconds, since the page was opened. */
  async function readWorkTime() {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0;
  }

  // The reading before the first round comes first, so the entry at n is the total after n rounds,
  // and there are 61 in the end.
  const workTimes = [await readWorkTime()];
  for (let second = 0; second < SECONDS; second++) {
    const people = playedViewers(sandbox.store, room);
    for (let count = 0; count < MESSAGES; count++) {
      const writer = people[count % people.length];
      if (writer)
        write(
          sandbox.store,
          room,
          writer.person,
          inEveryLanguage(() => `Thought ${second}.${count}`),
        );
    }
    // Seven characters with 140 ms for each take about a second, which is what paces the rounds.
    await find('live-chat-input').pressSequentially('a word ', { delay: 140 });
    workTimes.push(await readWorkTime());
  }
  const longest = await page.evaluate(longestStall);
  await close();
  // The work of ten rounds, as a difference of totals. The result divides rounds 51 to 60 by
  // rounds 11 to 20; the first ten are left out, as the page is still warming up.
  const spent = (from: number) => (workTimes[from + SHARE] ?? 0) - (workTimes[from] ?? 0);
  return {
    'longest stall while writing in a crowded live room, ms': longest.toFixed(0),
    'work of the last ten seconds there, of that of the second ten': (
      spent(SECONDS - SHARE) / spent(SHARE)
    ).toFixed(2),
  };
}
