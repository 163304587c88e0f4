/*
 * Paints the page shader on a white picture at chosen seconds and measures from the opacity how
 * far the page reaches on either side of the spine.
 */
import { expect, it } from 'vitest';
import { paint, pixelsOf } from '../testing/paint';
import { pageProgressAfter, TURNING_PAGE } from './turning-page';

// Every fourth pixel of the character's picture around the spine of the book.
const SPINE_COLUMN = 38;
/**
 * One column is four pixels of the picture, and column 38 falls on the spine at 846.
 */
const SOURCE = `
uniform shader artwork;
uniform float motion;
uniform float pageProgress;
${TURNING_PAGE}
half4 main(float2 q) { return turningPage(float2(846.0 - 4.0 * ${SPINE_COLUMN}.0, 262.0) + 4.0 * q); }`;

/** How far left and right of the spine the page is seen. */
async function reachOfPage(seconds: number) {
  const [width, height] = [2 * SPINE_COLUMN, 55];
  const image = await paint({
    source: SOURCE,
    pictures: [{ of: '#FFFFFF', outside: 'edge' }],
    uniforms: { motion: 1, pageProgress: pageProgressAfter(seconds) },
    width,
    height,
  });
  // Every fourth byte is an alpha. Byte 163 belongs to pixel 40, thus column 40 of 76, which is 2
  // to the right of the spine.
  const seen = [...pixelsOf(image)].flatMap((value, index) =>
    index % 4 === 3 && value > 128 ? [(((index - 3) / 4) % width) - SPINE_COLUMN] : [],
  );
  return seen.length ? { left: Math.min(...seen), right: Math.max(...seen) } : null;
}

it('turns a page from the right of the spine to the left, within 3.6 seconds', async () => {
  const rising = await reachOfPage(1.2);
  expect(rising?.left).toBeGreaterThanOrEqual(-1);
  expect(rising?.right).toBeGreaterThan(15);
  // Half-way the page stands upright, but its bend still bulges about 12 pixels, or 3 columns.
  const standing = await reachOfPage(1.8);
  expect(standing?.left).toBeGreaterThan(-5);
  expect(standing?.right).toBeLessThan(5);
  const sinking = await reachOfPage(2.4);
  expect(sinking?.left).toBeLessThan(-15);
  expect(sinking?.right).toBeLessThanOrEqual(1);
  expect(await reachOfPage(3.6)).toBeNull();
  expect(await reachOfPage(3.7)).toBeNull();
});
