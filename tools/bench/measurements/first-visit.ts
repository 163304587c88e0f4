import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { PHONE_SIZE } from '../../../e2e/visitor';
import { buildHost } from '../../../sandbox/app-host';
import { startSandbox } from '../../../sandbox/server';
import { exportApp, ROOT } from '../../expo';
import { type Bench, type Figures, median, SLOWER_PROCESSOR } from '../measurement';

const VISITS = 7;
const SETTLING_MS = 5000;
/** The first thing that anybody presses: agreeing to the terms. */
const FIRST_BUTTON = 'auth.terms_agreement_gate.agree_terms';

/** What a first visit costs, beside the quickest app of the same stack, which shows one word. */
export default async function measureFirstVisit({ browser, sandbox }: Bench): Promise<Figures> {
  const emptyBuild = join(ROOT, '.cache/empty-app');
  await exportApp('web', emptyBuild, { folder: join(ROOT, 'tools/bench/empty-app') });
  const empty = await startSandbox({ app: buildHost(emptyBuild) });

  const login = `${sandbox.url}/login`;
  const kilobytes = await weighScripts(browser, login);
  // Turn by turn, so that whatever else the machine does slows both.
  const times: { empty: number[]; orlavo: number[] } = { empty: [], orlavo: [] };
  for (let visit = 0; visit < VISITS; visit += 1) {
    times.empty.push(await timeVisit(browser, empty.url, 'hello'));
    times.orlavo.push(await timeVisit(browser, login, FIRST_BUTTON));
  }
  await empty.close();

  return {
    'first visit script, KB gzipped': kilobytes.toFixed(0),
    'usable login page, times an empty app': (median(times.orlavo) / median(times.empty)).toFixed(2),
    'usable login page, ms': median(times.orlavo).toFixed(0),
  };
}

/** Opens an address with nothing cached, on a slow processor, and waits until the control can be pressed. */
async function timeVisit(browser: Browser, url: string, control: string): Promise<number> {
  const page = await browser.newPage({ viewport: PHONE_SIZE });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_PROCESSOR });
  await page.goto(url, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction(timeWhenOnTop, control)).jsonValue();
  await page.close();
  return Number(time);
}

/** Runs in the page, at every frame: how long the visit has lasted, once nothing covers the control any more. */
function timeWhenOnTop(testId: string) {
  // Presses go through the launch picture, but nobody sees what is beneath.
  if (document.querySelector('#launch:not(.leaving)')) return null;
  const control = document.querySelector(`[data-testid="${testId}"]`);
  if (!control) return null;
  const { x, y, width, height } = control.getBoundingClientRect();
  return control.contains(document.elementFromPoint(x + width / 2, y + height / 2)) && performance.now();
}

/** All the script that a visit loads, also what follows once the page is there. */
async function weighScripts(browser: Browser, url: string): Promise<number> {
  const page = await browser.newPage({ viewport: PHONE_SIZE });
  const sizes: Promise<number>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() !== 'script') return;
    sizes.push(response.body().then((body) => gzipSync(body).length));
  });
  await page.goto(url);
  await page.waitForTimeout(SETTLING_MS);
  const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  await page.close();
  return bytes / 1024;
}
