import { test } from '@jest/globals';
import type { ReactNode } from 'react';
import { LIN } from '../../sandbox/people/seed';
import { type Phone, type PhoneOptions, withPhone } from './harness/phone';

export { expect } from '@jest/globals';
export * from '../../sandbox/people/seed';

type Use = (phone: Phone) => Promise<unknown>;

const [place = 0, worlds = 1] = (process.env.PHONE_WORLD ?? '0/1').split('/').map(Number);
let defined = 0;

/** Worlds that run side by side deal the cases out among themselves, like cards. */
export function inOneWorld(name: string, run: () => Promise<unknown>) {
  if (defined++ % worlds === place) test(name, async () => void (await run()));
}

/** One use of the app on a phone, signed in as Lin unless `as` says otherwise. */
export function onPhone(name: string, options: Partial<PhoneOptions>, use: Use) {
  inOneWorld(name, () => withPhone({ as: LIN.phoneNumber, ...options }, use));
}

/** Opens a route, with the parameters that its link carries. */
export function opens(href: string, then?: Use) {
  onPhone(`opens ${href}`, {}, async (phone) => {
    await phone.open(href);
    await then?.(phone);
  });
}

/** Mounts a screen or a component that no route shows. */
export function shows(name: string, shown: ReactNode, then?: Use) {
  onPhone(`shows ${name}`, {}, async (phone) => {
    await phone.show(shown);
    await then?.(phone);
  });
}
