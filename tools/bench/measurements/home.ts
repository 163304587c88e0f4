/*
 * Weighs the scripts of a first signed-in visit to the home, and counts how often a return asks
 * for the fortune. A response listener gathers sizes and requests from outside, while a script in
 * the page notes when the fortune shows; the two are joined by URL.
 */
import { gzipSync } from 'node:zlib';
import { fortuneOfLin } from '../../../e2e/fortune';
import { openVisitor } from '../../../e2e/visitor';
import { LIN } from '../../../sandbox/people/seed';
import type { Bench, Figures } from '../measurement';

declare global {
  interface Window {
    fortuneShownAt?: number;
  }
}

/** What the first signed-in visit loads until the fortune shows, and what a return asks for again. */
export default async function measureHome({ browser, sandbox }: Bench): Promise<Figures> {
  const { page, open, see, reload, settle, close } = await openVisitor(
    browser,
    sandbox,
    { as: LIN.phoneNumber },
    '.cache/bench',
  );
  // Keyed by URL, so a script that is fetched twice counts once. A body that cannot be read counts
  // as 0 and does not fail the whole sum.
  const sizes = new Map<string, Promise<number>>();
  let fortuneRequests = 0;
  page.on('response', (response) => {
    if (response.url().endsWith('/yunshi')) fortuneRequests += 1;
    if (response.request().resourceType() === 'script')
      sizes.set(
        response.url(),
        response.body().then(
          (body) => gzipSync(body).length,
          () => 0,
        ),
      );
  });
  const fortune = fortuneOfLin(sandbox);
  // Has to be added before the page opens, so that it is watching before the app draws anything.
  await page.addInitScript(noteWhenShown, fortune);
  await open('/');
  await see(fortune);
  await settle();

  // The page itself tells what came first: from outside, a busy machine looks too late.
  const before = new Set(await page.evaluate(listScriptsBeforeFortune));
  const weigh = async (isCounted: (url: string) => boolean) => {
    const counted = [...sizes].filter(([url]) => isCounted(url)).map(([, size]) => size);
    return ((await Promise.all(counted)).reduce((sum, size) => sum + size, 0) / 1024).toFixed(0);
  };
  // A script belongs here if its loading started before the fortune showed, even if it ended
  // later.
  const untilFortune = await weigh((url) => before.has(url));
  const untilRest = await weigh(() => true);

  // Forgets the requests of the first visit, so that only those of the reload are reported.
  fortuneRequests = 0;
  await reload();
  await see(fortune);
  await close();
  return {
    'first visit of the home, KB of script gzipped': untilFortune,
    'with all that follows by itself, KB': untilRest,
    'fortune requests on a return to the home': String(fortuneRequests),
  };
}

/** Runs in the page. */
function noteWhenShown(text: string) {
  const observer = new MutationObserver(() => {
    // The document is watched from its very start, when it may have no body yet.
    if (!document.body?.textContent?.includes(text)) return;
    window.fortuneShownAt = performance.now();
    observer.disconnect();
  });
  observer.observe(document, { childList: true, subtree: true, characterData: true });
}

/** Runs in the page. */
const listScriptsBeforeFortune = () =>
  performance
    .getEntriesByType('resource')
    .filter(({ startTime }) => startTime < (window.fortuneShownAt ?? Number.POSITIVE_INFINITY))
    .map(({ name }) => name);
