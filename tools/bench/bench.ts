import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from 'playwright-core';
import { PHONE_SIZE } from '../../e2e/visitor';
import { buildHost } from '../../sandbox/app-host';
import { startSandbox } from '../../sandbox/server';
import { findBrowser } from '../browser';
import { exportApp, ROOT } from '../expo';
import { buildForWeb } from '../web-build';
import { measureTalk } from './talk';

const VISITS = 7;
const SLOWER_PROCESSOR = 4;
const SETTLING_MS = 5000;
/** The first thing that anybody presses: agreeing to the terms. */
const FIRST_BUTTON = 'auth.terms_agreement_gate.agree_terms';

/** npm run bench: what a first visit costs, beside an app of the same stack that shows one word, and a long talk. */
async function bench() {
  const emptyBuild = join(ROOT, '.cache/empty-app');
  await exportApp('web', emptyBuild, join(import.meta.dirname, 'empty-app'));
  const empty = await startSandbox({ app: buildHost(emptyBuild) });
  const orlavo = await startSandbox({ app: buildHost(await buildForWeb()) });
  const browser = await chromium.launch({ executablePath: await findBrowser(), args: ['--no-sandbox'] });

  const login = `${orlavo.url}/login`;
  const kilobytes = await weighScripts(browser, login);
  // Turn by turn, so that whatever else the machine does slows both.
  const times: { empty: number[]; orlavo: number[] } = { empty: [], orlavo: [] };
  for (let visit = 0; visit < VISITS; visit += 1) {
    times.empty.push(await timeVisit(browser, empty.url, 'hello'));
    times.orlavo.push(await timeVisit(browser, login, FIRST_BUTTON));
  }
  const talk = await measureTalk(browser, orlavo, SLOWER_PROCESSOR);
  await Promise.all([browser.close(), empty.close(), orlavo.close()]);

  const androidBuild = join(ROOT, '.cache/android');
  await exportApp('android', androidBuild);

  console.log(`first visit script, KB gzipped: ${kilobytes.toFixed(0)}`);
  console.log(
    `usable login page, times an empty app: ${(median(times.orlavo) / median(times.empty)).toFixed(2)}`,
  );
  console.log(`usable login page, ms: ${median(times.orlavo).toFixed(0)}`);
  console.log(`piece of a long answer, ms of script: ${talk.msPerPiece.toFixed(1)}`);
  console.log(`longest stall during a long answer, ms: ${talk.longestStall.toFixed(0)}`);
  console.log(`sent message on screen, ms: ${talk.msUntilSent.toFixed(0)}`);
  console.log(`Android bundle, KB: ${(bundleBytes(androidBuild) / 1024).toFixed(0)}`);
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

const median = (values: number[]) => values.toSorted((one, other) => one - other)[values.length >> 1] ?? 0;

const bundleBytes = (build: string) =>
  readdirSync(build, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(hbc|js)$/.test(file))
    .reduce((sum, file) => sum + statSync(join(build, file)).size, 0);

await bench();
