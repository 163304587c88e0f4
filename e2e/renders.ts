import type { Page } from 'playwright-core';

interface Fiber {
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

declare global {
  interface Window {
    renderCounts: number[];
  }
}

const CHANGES = 5;

// React tells this hook of every render that it commits, also in a release.
const countOnChangeOf = (testId: string) => `window.renderCounts = [];
let shownText;
window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = { supportsFiber: true, inject: () => 1, onCommitFiberRoot(_id, root) {
  const before = shownText;
  shownText = document.querySelector('[data-testid="${testId}"]')?.textContent;
  if (shownText !== before) window.renderCounts.push((${countRendered})(root.current));
} };`;

/** The lowest flag says that a component has rendered. A subtree that wasn't touched keeps its first child. */
function countRendered(root: Fiber) {
  let rendered = 0;
  const fibers = [root];
  for (const fiber of fibers) {
    rendered += fiber.flags & 1;
    if (fiber.child === fiber.alternate?.child) continue;
    for (let child = fiber.child; child; child = child.sibling) fibers.push(child);
  }
  return rendered;
}

/**
 * Call it before the page opens. The result waits for the next few changes of that text, and tells how many
 * components usually render for one: a single change may fall together with other news.
 */
export async function watchRenders(page: Page, testId: string): Promise<() => Promise<number>> {
  await page.addInitScript(countOnChangeOf(testId));
  return async () => {
    await page.evaluate(() => window.renderCounts.splice(0));
    await page.waitForFunction((changes) => window.renderCounts.length >= changes, CHANGES);
    const counts = await page.evaluate(() => window.renderCounts);
    return counts.sort((one, other) => one - other)[Math.floor(CHANGES / 2)] ?? 0;
  };
}
