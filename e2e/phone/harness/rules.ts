import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import type { ReactNode } from 'react';
import type { Page } from './texts';
import type { NativeView } from './views';

/** Something that phones insist on. Each has a file in `rules`, which may also change the phone as it is loaded. */
export interface Rule {
  /** Called whenever the page may have changed. */
  look?(page: Page): void;
  /** Called with each new native view. */
  meet?(view: NativeView): void;
  /** What breaks it, shown or done, and what the run says of that. Nothing, where the system has no such rule. */
  breaches: Record<string, [ReactNode | (() => unknown), RegExp]>;
}

const folder = resolve(__dirname, '../rules');

export const rules: Rule[] = readdirSync(folder).map((file) => require(resolve(folder, file)));
