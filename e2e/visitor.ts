import type { Browser } from 'playwright-core';
import type { RunningSandbox } from '../sandbox/server';
import type { AppLocale } from '../src/i18n/locales';
import { listenToConsole } from './console';
import { keepToPermissions, takeVoicesAway } from './media';
import { operateNetwork } from './network';
import { PATIENCE_MS } from './patience';
import { followAddress, keepAddress } from './rest';
import { type AppWindow, operateWindow } from './window';

export const PHONE_SIZE = { width: 390, height: 844 };
const SIZES = { usual: PHONE_SIZE, small: { width: 320, height: 568 } };

/** E2E_SLOWDOWN=6 makes every window's processor so many times slower, which brings races to light. */
const SLOWDOWN = Number(process.env.E2E_SLOWDOWN ?? 1);

const LONGEST_STEP_MS = 2 ** 31 - 1;

export interface VisitorOptions {
  /** The phone number of somebody the sandbox knows, who is signed in from the start. */
  as?: string;
  /** The language of the device, in which the app starts. It may name a region, as "th-TH" does. */
  locale?: AppLocale | `${string}-${string}`;
  /** The small phone is 320 x 568. */
  size?: keyof typeof SIZES;
  /** False for somebody who has asked their system for less motion. */
  motion?: boolean;
}

export type Visitor = Awaited<ReturnType<typeof openVisitor>>;

/** Somebody with a phone in their hand: a browser of their own, with its first window. */
export async function openVisitor(
  browser: Browser,
  sandbox: RunningSandbox,
  { as, locale = 'en-MY', size = 'usual', motion = true }: VisitorOptions,
  picturesFolder: string,
) {
  const context = await browser.newContext({
    baseURL: sandbox.url,
    viewport: SIZES[size],
    hasTouch: true,
    reducedMotion: motion ? 'no-preference' : 'reduce',
    permissions: ['microphone', 'camera'],
    locale,
    timezoneId: 'Asia/Kuala_Lumpur',
    storageState: as ? signedInStorage(sandbox, as) : undefined,
  });
  context.setDefaultTimeout(PATIENCE_MS);
  await followAddress(context);
  await keepAddress(context);
  await context.addInitScript(takeVoicesAway);
  await context.addInitScript(keepToPermissions);
  const network = operateNetwork(context);
  const console = listenToConsole(context);
  const windows: AppWindow[] = [];

  async function newWindow(): Promise<AppWindow> {
    const page = await context.newPage();
    await network.tellOnline(page);
    if (SLOWDOWN > 1) {
      const session = await context.newCDPSession(page);
      await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    }
    const window = operateWindow(page, picturesFolder);
    windows.push(window);
    return window;
  }

  return {
    ...(await newWindow()),
    /** Another window of the same browser, with the same storage. It is empty until something is opened in it. */
    newWindow,
    windows,
    console,
    goOffline: () => network.setOffline(true),
    goOnline: () => network.setOffline(false),
    /** Moves this browser's clock alone. */
    async skipTime(ms: number) {
      // The browser's clock takes no longer step at once.
      for (let left = ms; left > 0 && context.pages().length > 0; left -= LONGEST_STEP_MS) {
        await context.clock.fastForward(Math.min(left, LONGEST_STEP_MS));
      }
    },
    close: () => context.close(),
  };
}

/** The app keeps its session here in a browser. */
function signedInStorage(sandbox: RunningSandbox, phoneNumber: string) {
  const authSession = sandbox.signIn(phoneNumber);
  const value = JSON.stringify({ authSession, lastCompletedEmail: null, lastCompletionMethod: 'phone' });
  return {
    cookies: [],
    origins: [{ origin: sandbox.url, localStorage: [{ name: 'orlavo.secure.auth.store', value }] }],
  };
}
