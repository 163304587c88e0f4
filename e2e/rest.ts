import type { BrowserContext, Page, Request } from 'playwright-core';
import { withTimeout } from '../src/core/time/with-timeout';

declare global {
  interface Window {
    isAddressBehind?: boolean;
  }
}

/**
 * The router shows the page before at once, and the browser's history follows in its own time. A flow, quicker than
 * any finger, would reload the page that was left, or open the next one on top of it.
 */
export const followAddress = (context: BrowserContext) =>
  context.addInitScript(() => {
    const go = history.go.bind(history);
    history.go = (steps) => {
      window.isAddressBehind = true;
      go(steps);
    };
    addEventListener('popstate', () => {
      window.isAddressBehind = false;
    });
  });

/** A flow opens any page as if the app had been there before: a link from outside opens fewer of them. */
export const keepAddress = (context: BrowserContext) =>
  context.addInitScript(() => {
    // A window that a provider's page is still to fill has no address.
    if (history.state === null && location.protocol.startsWith('http')) history.replaceState({}, '');
  });

export const waitForAddress = (page: Page) => page.waitForFunction(() => !window.isAddressBehind);

const PATIENCE_MS = 60_000;

/** Asked for every other second, wherever the user is. */
const IN_THE_BACKGROUND = /\/voice-rooms\/management\/invites\/pending$/;

/**
 * Asked for every few seconds. A page that is never idle, such as one under a held finger, would be taken for busy as
 * long as one of them falls into each look at it.
 */
const NOW_AND_THEN = /\/(?:push-presence|live-start-notices|pending-alerts)$/;

/** Gives a wait that ends when the page has nothing left to do and asks for nothing more. */
export function followRequests(page: Page) {
  const underway = new Set<Request>();
  let begun = 0;
  page.on('request', (request) => {
    if (IN_THE_BACKGROUND.test(request.url())) return;
    if (request.isNavigationRequest() && request.frame() === page.mainFrame()) underway.clear();
    underway.add(request);
    if (!NOW_AND_THEN.test(request.url())) begun += 1;
  });
  page.on('requestfinished', (request) => underway.delete(request));
  page.on('requestfailed', (request) => underway.delete(request));

  /** `isOpen` names requests that are not going to end. */
  return async function settle(isOpen: (request: Request) => boolean = () => false) {
    await page.locator('#launch').waitFor({ state: 'hidden' });
    const listOpen = () => [...underway].filter((request) => !isOpen(request));
    let isGivenUp = false;
    async function rest() {
      for (let isAtRest = false; !isAtRest && !isGivenUp; ) {
        const before = begun;
        const wasQuiet = listOpen().length === 0;
        await page.evaluate(idleForAWhile);
        isAtRest = wasQuiet && begun === before && listOpen().length === 0;
      }
    }
    await withTimeout(rest(), PATIENCE_MS, 'The page is still busy after a minute').catch((error: Error) => {
      isGivenUp = true;
      throw new Error(`${error.message}. It waits for: ${listOpen().map((request) => request.url())}`);
    });
  };
}

/** Runs in the page. It counts the page's own idle moments, which come later on a busy machine. */
async function idleForAWhile() {
  for (let moment = 0; moment < 6; moment += 1) {
    await new Promise((resolve) => setTimeout(resolve, 50));
    // A page that is always in motion is never idle.
    await new Promise((resolve) => requestIdleCallback(resolve, { timeout: 500 }));
  }
}
