import { resolve } from 'node:path';
import type { TestProject } from 'vitest/node';
import { findBrowser } from '../tools/browser';
import { buildForWeb } from '../tools/web-build';

declare module 'vitest' {
  export interface ProvidedContext {
    browser: string;
    app: { build: string } | { metro: string };
    pictures: string;
  }
}

/** Runs once before all flows: a browser, and the app as people get it. E2E_APP names a running Metro server instead. */
export default async function prepare({ provide }: TestProject) {
  const metro = process.env.E2E_APP;
  provide('browser', await findBrowser());
  provide('app', metro ? { metro } : { build: await buildForWeb() });
  provide('pictures', resolve(import.meta.dirname, '../.cache/flows'));
}
