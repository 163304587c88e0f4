/*
 * Adds up each row in 32-bit floats, where rounding can make it a hair longer than the same sum in
 * doubles.
 */
import { expect, it } from 'vitest';
import { layOutPrizes } from './prize-layout';

it('keeps two prizes in a row on phones of any width', () => {
  const { fround } = Math;
  for (let window = 320; window <= 480; window += 1) {
    const { card, gap, width } = layOutPrizes(window / 375);
    const row = fround(2 * fround(card.width) + fround(gap.columnGap));
    expect(row, `on ${window}`).toBeLessThanOrEqual(fround(width));
  }
});
