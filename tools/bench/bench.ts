/*
 * Builds the app and starts the browser once, then runs the chosen measurement files in order of
 * name. A file's default export gets the shared browser and a sandbox, and its labelled figures
 * are printed as soon as it is done.
 */
import { readdirSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { mediaFlags } from '../../e2e/media';
import { buildHost } from '../../sandbox/app-host';
import { startSandbox } from '../../sandbox/server';
import { findBrowser } from '../browser';
import { buildForWeb } from '../web-build';
import type { Bench, Figures } from './measurement';

/** npm run bench [-- name]: takes every measurement, or those with this in their name, one after the other. */
const folder = new URL('./measurements/', import.meta.url);
const files = readdirSync(folder).filter((file) => file.includes(process.argv[2] ?? ''));
const app = buildHost(await buildForWeb());
const browser = await chromium.launch({
  executablePath: await findBrowser(),
  args: ['--no-sandbox', ...mediaFlags()],
});

for (const file of files.sort()) {
  const measure: (bench: Bench) => Promise<Figures> = (await import(new URL(file, folder).href)).default;
  // A new sandbox for each file, so that coins, calls or messages of one measurement are not there
  // in the next.
  const sandbox = await startSandbox({ app });
  sandbox.keepMediaOnLoopback();
  const figures = await measure({ browser, sandbox });
  for (const [label, figure] of Object.entries(figures)) console.log(`${label}: ${figure}`);
  await sandbox.close();
}
await browser.close();
