import { openVisitor } from '../../../e2e/visitor';
import { LIN } from '../../../sandbox/people/seed';
import type { Bench, Figures } from '../measurement';

const MOVES = 120;

declare global {
  interface Window {
    commits: number;
  }
}

// React tells this hook of every render that it commits, also in a release.
const COUNT_COMMITS = `window.commits = 0;
window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = { supportsFiber: true, inject: () => 1, onCommitFiberRoot: () => window.commits++ };`;

/** Dragging the fan of cards should render nothing, but for the touch itself. */
export default async function measureTarotArc({ browser, sandbox }: Bench): Promise<Figures> {
  const visitor = await openVisitor(browser, sandbox, { as: LIN.phoneNumber }, '.cache/bench');
  const { page, open, type, press, see, close } = visitor;
  await page.addInitScript(COUNT_COMMITS);
  await open('/ai-talk-launch?launchRoleId=tarot');
  await type('chat-input', 'Shall I go?');
  await press('chat-send-button');
  await see('Choose your first card');

  await page.mouse.move(360, 760);
  await page.mouse.down();
  const before = await page.evaluate(() => window.commits);
  if (before === 0) throw new Error('Renders are not being counted.');
  await page.mouse.move(30, 760, { steps: MOVES });
  const renders = (await page.evaluate(() => window.commits)) - before;
  await close();
  return { [`renders in ${MOVES} moves of the tarot arc`]: String(renders) };
}
