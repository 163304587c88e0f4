import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';
import { findBarriers } from './accessibility';
import { mediaVerbs } from './media';
import { followRequests, waitForAddress } from './rest';

const BETWEEN_TAPS_MS = 80;

export type AppWindow = ReturnType<typeof operateWindow>;

/** A press on one that has the name of a button would land in its middle, or close it. */
const NO_DIALOG = ':not([role$="dialog"])';

/** Part of a text, with its capitals as they are: "Ann" is not found in "cannot". */
const asText = (name: string) =>
  new RegExp(name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/\s+/g, '\\s+'));

/** One window of the app. What is pressed, typed into or seen there is named by its test id or by its text. */
export function operateWindow(page: Page, picturesFolder: string) {
  const settle = followRequests(page);

  const find = (name: string): Locator =>
    page
      .getByTestId(name)
      .or(page.getByText(asText(name)))
      .or(page.getByPlaceholder(asText(name)))
      .or(page.getByLabel(name, { exact: true }).and(page.locator(NO_DIALOG)))
      .filter({ visible: true })
      .first();

  async function see(name: string) {
    await find(name).waitFor();
    await waitForAddress(page);
  }

  return {
    /** Everything else that the browser can do. */
    page,
    find,
    see,
    ...mediaVerbs(page),
    /** Turns the page a little, at which a long one adds its lower parts, and then to this. */
    async scrollTo(name: string) {
      await waitForAddress(page);
      const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
      await page.mouse.move(width / 2, height / 2);
      await page.mouse.wheel(0, height / 2);
      await find(name).scrollIntoViewIfNeeded();
    },
    /** Waits until it is no longer on the screen. */
    seeNo: (name: string) => find(name).waitFor({ state: 'hidden' }),
    /** Waits until the page asks for nothing more: also for what it loads ahead, once it is in use. */
    settle,
    async open(path = '/') {
      await waitForAddress(page);
      await page.goto(path);
    },
    async reload() {
      await waitForAddress(page);
      await page.reload();
    },
    /** Sends the app to the background, or brings it back. */
    showTab: (visibility: 'hidden' | 'visible') =>
      page.evaluate((value) => {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, visibility),
    async press(name: string) {
      await see(name);
      await find(name).click();
    },
    type: (name: string, text: string) => find(name).fill(text),
    /** Two quick taps on one spot. The second meets whatever is there by then. */
    async doubleTap(name: string) {
      await see(name);
      await find(name).click({ trial: true });
      const box = await find(name).boundingBox();
      if (!box) throw new Error(`${name} has gone`);
      const tap = () => page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
      // A finger doesn't wait until the page has dealt with the first.
      await Promise.all([tap(), sleep(BETWEEN_TAPS_MS).then(tap)]);
    },
    /** Fails on what axe-core finds critical or serious, on the whole page or within one part of it. */
    async checkAccessibility(within?: string) {
      const part = within ? find(within) : page.locator('html');
      if ((await findBarriers(part)).length === 0) return;
      // What is still fading in has too little contrast.
      await settle();
      const barriers = await findBarriers(part);
      if (barriers.length > 0) throw new Error(`Not everybody can use ${page.url()}\n${barriers.join('\n')}`);
    },
    async screenshot(name: string): Promise<string> {
      mkdirSync(picturesFolder, { recursive: true });
      const path = join(picturesFolder, `${name.replace(/[^\p{L}\p{N}]+/gu, '-')}.png`);
      await page.screenshot({ path });
      return path;
    },
  };
}
