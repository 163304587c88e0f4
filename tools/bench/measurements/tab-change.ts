/*
 * Switches between the Me tab and the home tab for five rounds and reports the median for each.
 * The clock runs inside the page, so the round trips between this process and the browser aren't
 * in the figures.
 */
import { fortuneOfLin } from '../../../e2e/fortune';
import { openVisitor } from '../../../e2e/visitor';
import { LIN } from '../../../sandbox/people/seed';
import { type Bench, type Figures, median } from '../measurement';

const ROUNDS = 5;

/** From the press on a tab until the frame that shows its page, between the home and the Me tab. */
export default async function measureTabChange({ browser, sandbox }: Bench): Promise<Figures> {
  const { page, open, see, settle, close } = await openVisitor(
    browser,
    sandbox,
    { as: LIN.phoneNumber },
    '.cache/bench',
  );
  await open('/');
  await see(fortuneOfLin(sandbox));
  await settle();

  // The order matters: the page starts on the home tab, so profile has to come first. A press on
  // the tab that is already open would leave the path as it is, and the loop that waits for a new
  // one would not end.
  const times: Record<string, number[]> = { profile: [], index: [] };
  for (let round = 0; round < ROUNDS; round++) {
    for (const [tab, taken] of Object.entries(times)) {
      const button = page.getByTestId(`app.tabs.select_tab.${tab}`);
      const time = await button.evaluate(async (control: HTMLElement) => {
        const left = location.pathname;
        const start = performance.now();
        control.click();
        do await new Promise(requestAnimationFrame);
        while (location.pathname === left);
        // Frame callbacks run before their frame is painted; a timer's task lets the painting go
        // first.
        await new Promise((painted) => setTimeout(painted));
        return performance.now() - start;
      });
      taken.push(time);
      await settle();
    }
  }
  await close();
  return {
    'change to the Me tab, ms': median(times.profile ?? []).toFixed(0),
    'change to the home tab, ms': median(times.index ?? []).toFixed(0),
  };
}
