import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import sharp from 'sharp';
import { expect, it } from 'vitest';

const ASSETS = resolve(import.meta.dirname, '../../../assets');
const GROUNDS = /-scene\/(background|star-chart|room-bg)\.webp$/;

// A phone decodes them on the thread that moves the screen, just after a swipe to their character.
it('keeps what fills a whole stage small enough for a cheap phone', async () => {
  const files = readdirSync(ASSETS, { recursive: true, encoding: 'utf8' }).filter((file) =>
    GROUNDS.test(file),
  );
  const pictures = await Promise.all(files.map((file) => sharp(resolve(ASSETS, file)).metadata()));
  expect(pictures).toHaveLength(6);
  expect(Math.max(...pictures.map(({ width }) => width))).toBeLessThanOrEqual(750);
});
