/*
 * Times how long a chart takes to appear once its data is there: a natal one, a crowded pair, and
 * the same pair on a slowed processor. The sandbox holds each answer back until the page shows its
 * skeleton and has gone idle, which keeps the loading of the page out of the figure. Both ends of
 * the time are then read inside the page.
 */
import { openVisitor } from '../../../e2e/visitor';
import { LIN } from '../../../sandbox/people/seed';
import { type Bench, type Figures, median, SLOWER_PROCESSOR } from '../measurement';

const RUNS = 5;

// Seven planets stood within twenty degrees that day. Compared with a twin, every label has to give way.
const CROWDED = ['one', 'other'].map((id) => ({
  id,
  name: id,
  gender: 'female',
  birthTime: '1962-02-05T08:00+08:00',
  birthPlace: { address: 'Ipoh', latitude: 4.6, longitude: 101.09, timezone: 'Asia/Kuala_Lumpur' },
}));

const CONSULTATION = new URLSearchParams({
  consultationScope: 'pair',
  lockProfiles: 'true',
  selectedProfiles: JSON.stringify(CROWDED),
});

/** From the last byte of a chart's answer to the frame that shows its wheel. */
export default async function measureWheel({ browser, sandbox }: Bench): Promise<Figures> {
  const { page, open, see, settle, close } = await openVisitor(
    browser,
    sandbox,
    { as: LIN.phoneNumber },
    '.cache/bench',
  );
  const session = await page.context().newCDPSession(page);

  async function time(mode: string, slowdown: number) {
    const times: number[] = [];
    for (let run = 0; run < RUNS; run++) {
      // The wait is set up before the page opens, or a quick request could go by unnoticed.
      const asked = page.waitForRequest(`**/api/astrology/${mode}`);
      sandbox.hold('POST /astrology/*');
      await open(`/zodiac/${mode}?${CONSULTATION}`);
      await asked;
      await see('astrology-content-skeleton');
      // Slowed only now, so that the page itself loads at full speed; the rate goes back to 1
      // before the next run.
      await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
      // Starts looking before the answer is released and is awaited after it, since no wheel can
      // come while the answer is held.
      const shown = page.evaluate(timeUntilWheel, mode);
      await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
      sandbox.release();
      times.push(await shown);
      await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
      await settle();
    }
    return median(times).toFixed(0);
  }

  // The values are awaited one after another, as they have to be: all three use the same page and
  // the same hold.
  const figures = {
    'natal wheel after its answer, ms': await time('natal', 1),
    'crowded bi-wheel after its answer, ms': await time('synastry', 1),
    'crowded bi-wheel on a slow processor, ms': await time('synastry', SLOWER_PROCESSOR),
  };
  await close();
  return figures;
}

async function timeUntilWheel(mode: string): Promise<number> {
  do await new Promise(requestAnimationFrame);
  while (!document.querySelector(`[data-testid="native-${mode}-chart"]`));
  // The frame is painted before the next task runs.
  await new Promise((resolve) => setTimeout(resolve));
  // The latest matching request counts. Its responseEnd and performance.now() run from the same
  // origin, so one can be taken from the other.
  const answer = performance
    .getEntriesByType('resource')
    .findLast(({ name }) => name.endsWith(`/astrology/${mode}`));
  return performance.now() - (answer as PerformanceResourceTiming).responseEnd;
}
