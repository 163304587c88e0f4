/*
 * Opens each page as a seeded user, lets it settle, and reads how much processor time the browser
 * takes over ten untouched seconds.
 */
import { openVisitor } from '../../../e2e/visitor';
import { LIN } from '../../../sandbox/people/seed';
import type { Bench, Figures } from '../measurement';
import { countProcessorTime } from '../processor-time';

const PAGES = { home: '/', talk: '/ai-talk', 'party tab': '/party' };
const SETTLING_MS = 5000;
const REST_MS = 10_000;

/** What a page goes on costing the processor while nobody touches it. */
export default async function measureRest({ browser, sandbox }: Bench): Promise<Figures> {
  const figures: Figures = {};
  for (const [name, path] of Object.entries(PAGES)) {
    // The count covers all the browser's processes, so each page has a visitor of its own, closed
    // before the next one opens.
    const visitor = await openVisitor(browser, sandbox, { as: LIN.phoneNumber }, '.cache/bench');
    await visitor.open(path);
    await visitor.settle();
    await visitor.page.waitForTimeout(SETTLING_MS);
    const readTime = await countProcessorTime(browser);
    await visitor.page.waitForTimeout(REST_MS);
    figures[`processor time of ten seconds of rest on the ${name}, s`] = (await readTime()).toFixed(1);
    await visitor.close();
  }
  return figures;
}
