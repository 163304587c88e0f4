/*
 * Checks an animated scene by comparing screenshots: it moves, stops and resumes by its button,
 * and stands still when the system asks for reduced motion. A second flow blocks the WebAssembly
 * files and expects a picture in place of the canvas.
 */
import { expect, flow, LIN, type Stage } from '@orlavo/e2e';

const SCENE = 'zizuduva-magic-scene';
const PAUSE = 'mascot.zizuduva_scene.toggle_motion';

/** Whether the scene looks different a few frames later. */
async function isMoving({ settle, find }: Stage): Promise<boolean> {
  // Compares the bytes of two screenshots, so a single changed pixel counts as motion. One result
  // may fall on an unlucky moment, which is why the callers poll.
  const before = await find(SCENE).screenshot();
  await settle();
  return !before.equals(await find(SCENE).screenshot());
}

flow(
  'a scene comes to life, and stands still when asked to',
  { as: LIN.phoneNumber, motion: true },
  async (stage) => {
    const { open, press, page } = stage;
    await open(`/${SCENE}`);
    await page.locator('canvas').waitFor();
    await expect.poll(() => isMoving(stage)).toBe(true);

    await press(PAUSE);
    await expect.poll(() => isMoving(stage)).toBe(false);
    await press(PAUSE);
    await expect.poll(() => isMoving(stage)).toBe(true);

    // The scene is moving again at this point, so the standstill has to come from the media
    // setting, and without a reload.
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await expect.poll(() => isMoving(stage)).toBe(false);
  },
);

flow('a scene is a picture where nothing can be drawn', { as: LIN.phoneNumber }, async (stage) => {
  const { open, page, find } = stage;
  await page.route('**/*.wasm', (route) => route.abort());
  // Listens before the page opens, since the request may fail while it loads. Awaiting it
  // afterwards proves that the drawing code was asked for and refused; otherwise the missing
  // canvas might just be early.
  const refusal = page.waitForEvent('requestfailed', (request) => request.url().endsWith('.wasm'));
  await open(`/${SCENE}`);
  await refusal;
  await find(SCENE).locator('img').first().waitFor({ state: 'attached' });
  expect(await page.locator('canvas').count()).toBe(0);
});
