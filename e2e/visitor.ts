import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, Locator, Page, Request } from 'playwright-core';
import type { RunningSandbox } from '../sandbox/server';

export const PHONE_SIZE = { width: 390, height: 844 };

export interface VisitorOptions {
  /** The phone number of somebody the sandbox knows, who is signed in from the start. */
  as?: string;
  /** The language of the device. */
  locale?: string;
}

export type Visitor = Awaited<ReturnType<typeof openVisitor>>;

/** Somebody with a phone in their hand. What they press, type into or see is named by its test id or by its text. */
export async function openVisitor(
  browser: Browser,
  sandbox: RunningSandbox,
  { as, locale = 'en-MY' }: VisitorOptions,
  picturesFolder: string,
) {
  const context = await browser.newContext({
    baseURL: sandbox.url,
    viewport: PHONE_SIZE,
    hasTouch: true,
    locale,
    timezoneId: 'Asia/Kuala_Lumpur',
    storageState: as ? signedInStorage(sandbox, as) : undefined,
  });
  context.setDefaultTimeout(10_000);
  const page = await context.newPage();
  const console = listen(page);
  const settle = followRequests(page);

  const find = (name: string): Locator =>
    page
      .getByTestId(name)
      .or(page.getByText(name))
      .or(page.getByPlaceholder(name))
      .or(page.getByLabel(name, { exact: true }))
      .filter({ visible: true })
      .first();

  return {
    /** Everything else that the browser can do. */
    page,
    console,
    find,
    open: (path = '/') => page.goto(path),
    press: (name: string) => find(name).click(),
    type: (name: string, text: string) => find(name).fill(text),
    see: (name: string) => find(name).waitFor(),
    /** Waits until the page asks for nothing more: also for what it loads ahead, once it is in use. */
    settle,
    /** Waits until it is no longer on the screen. */
    seeNo: (name: string) => find(name).waitFor({ state: 'hidden' }),
    goOffline: () => context.setOffline(true),
    goOnline: () => context.setOffline(false),
    async screenshot(name: string): Promise<string> {
      mkdirSync(picturesFolder, { recursive: true });
      const path = join(picturesFolder, `${name.replace(/[^\p{L}\p{N}]+/gu, '-')}.png`);
      await page.screenshot({ path });
      return path;
    },
    close: () => context.close(),
  };
}

const QUIET_MS = 500;

function followRequests(page: Page) {
  const underway = new Set<Request>();
  let quietSince = 0;
  const end = (request: Request) => {
    underway.delete(request);
    quietSince = Date.now();
  };
  page.on('request', (request) => underway.add(request));
  page.on('requestfinished', end);
  page.on('requestfailed', end);
  return async () => {
    quietSince = Date.now();
    while (underway.size > 0 || Date.now() - quietSince < QUIET_MS) await page.waitForTimeout(50);
  };
}

/** What the page wrote to its console, and the errors among it. Refused requests are the app's business. */
function listen(page: Page) {
  const lines: string[] = [];
  const errors: string[] = [];
  page.on('console', (message) => {
    const line = `${message.type()}: ${message.text()}`;
    lines.push(line);
    if (message.type() === 'error' && !message.text().startsWith('Failed to load resource'))
      errors.push(line);
  });
  page.on('pageerror', (error) => {
    lines.push(`uncaught: ${error.stack}`);
    errors.push(`uncaught: ${error.stack}`);
  });
  return { lines, errors };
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
