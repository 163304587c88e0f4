import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium, type Page } from 'playwright-core';
import { PHONE_SIZE } from '../../e2e/visitor';
import { folderDoor } from '../../sandbox/app-door';
import { startSandbox } from '../../sandbox/server';
import { findBrowser } from '../browser';
import { exportApp, ROOT } from '../expo';
import { buildForWeb } from '../web-build';

const VISITS = 7;
const SLOWER_PROCESSOR = 4;
/** The first thing that anybody presses: agreeing to the terms. */
const FIRST_BUTTON = 'auth.terms_agreement_gate.agree_terms';

/** npm run bench: what a first visit costs, beside an app of the same stack that shows one word. */
async function bench() {
  const emptyBuild = join(ROOT, '.cache/empty-app');
  await exportApp('web', emptyBuild, join(import.meta.dirname, 'empty-app'));
  const empty = await startSandbox({ app: folderDoor(emptyBuild) });
  const orlavo = await startSandbox({ app: folderDoor(await buildForWeb()) });
  const browser = await chromium.launch({ executablePath: await findBrowser(), args: ['--no-sandbox'] });

  // Turn by turn, so that whatever else the machine does slows both.
  const times: { empty: number[]; orlavo: number[] } = { empty: [], orlavo: [] };
  let loginPage = { kilobytes: 0, milliseconds: 0 };
  for (let visit = 0; visit <= VISITS; visit += 1) {
    const emptyPage = await measureVisit(browser, empty.url, 'hello');
    loginPage = await measureVisit(browser, `${orlavo.url}/login`, FIRST_BUTTON);
    if (visit === 0) continue;
    times.empty.push(emptyPage.milliseconds);
    times.orlavo.push(loginPage.milliseconds);
  }
  await Promise.all([browser.close(), empty.close(), orlavo.close()]);

  const androidBuild = join(ROOT, '.cache/android');
  await exportApp('android', androidBuild);

  console.log(`first visit script, KB gzipped: ${loginPage.kilobytes.toFixed(0)}`);
  console.log(
    `usable login page, times an empty app: ${(median(times.orlavo) / median(times.empty)).toFixed(2)}`,
  );
  console.log(`usable login page, ms: ${median(times.orlavo).toFixed(0)}`);
  console.log(`Android bundle, KB: ${(bundleBytes(androidBuild) / 1024).toFixed(0)}`);
}

/** Opens an address with nothing cached, and waits until the control can be pressed. */
async function measureVisit(browser: Browser, url: string, control: string) {
  const context = await browser.newContext({ viewport: PHONE_SIZE });
  const page = await context.newPage();
  const scripts = weighScripts(page);
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', {
    rate: SLOWER_PROCESSOR,
  });
  await page.goto(url, { waitUntil: 'commit' });
  const answer = await page.waitForFunction(timeWhenOnTop, control);
  const milliseconds = Number(await answer.jsonValue());
  await page.waitForLoadState('networkidle');
  const kilobytes = (await Promise.all(scripts)).reduce((sum, bytes) => sum + bytes, 0) / 1024;
  await context.close();
  return { milliseconds, kilobytes };
}

/** Runs in the page, at every frame: how long the visit has lasted, once nothing covers the control any more. */
function timeWhenOnTop(testId: string) {
  const control = document.querySelector(`[data-testid="${testId}"]`);
  if (!control) return null;
  const { x, y, width, height } = control.getBoundingClientRect();
  return control.contains(document.elementFromPoint(x + width / 2, y + height / 2)) && performance.now();
}

function weighScripts(page: Page): Promise<number>[] {
  const scripts: Promise<number>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') {
      scripts.push(response.body().then((body) => gzipSync(body).length));
    }
  });
  return scripts;
}

const median = (values: number[]) => values.toSorted((one, other) => one - other)[values.length >> 1] ?? 0;

const bundleBytes = (build: string) =>
  readdirSync(build, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(hbc|js)$/.test(file))
    .reduce((sum, file) => sum + statSync(join(build, file)).size, 0);

await bench();
