import type { Browser } from 'playwright-core';
import type { RunningSandbox } from '../../sandbox/server';

/** How many times slower than this machine the phone is taken to be. */
export const SLOWER_PROCESSOR = 4;

/** What a file in `measurements/` is given. */
export interface Bench {
  browser: Browser;
  /** Serves the app as people get it, to this measurement alone. */
  sandbox: RunningSandbox;
}

/** What it gives back, by label: `{ 'usable login page, ms': '840' }`. */
export type Figures = Record<string, string>;

export const median = (values: number[]) =>
  values.toSorted((one, other) => one - other)[values.length >> 1] ?? 0;
