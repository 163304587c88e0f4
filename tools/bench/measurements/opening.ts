import type { Browser } from 'playwright-core';
import { fortuneOfLin } from '../../../e2e/fortune';
import { openVisitor } from '../../../e2e/visitor';
import { LIN } from '../../../sandbox/people/seed';
import type { RunningSandbox } from '../../../sandbox/server';
import { type Bench, type Figures, median } from '../measurement';
import { countProcessorTime } from '../processor-time';

const VISITS = 5;

/** What a page costs the processor until it rests. Other work on the machine hardly changes this. */
export default async function measureOpening({ browser, sandbox }: Bench): Promise<Figures> {
  const times: number[] = [];
  for (let visit = 0; visit < VISITS; visit += 1) times.push(await timeHome(browser, sandbox));
  return { 'processor time until the home rests, s': median(times).toFixed(1) };
}

/** A first visit: each visitor has a browser with nothing stored. */
async function timeHome(browser: Browser, sandbox: RunningSandbox): Promise<number> {
  const { open, see, settle, close } = await openVisitor(
    browser,
    sandbox,
    { as: LIN.phoneNumber },
    '.cache/bench',
  );
  const readTime = await countProcessorTime(browser);
  await open('/');
  await see(fortuneOfLin(sandbox));
  await settle();
  const time = await readTime();
  await close();
  return time;
}
