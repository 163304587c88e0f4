/*
 * Draws five medallions with a foil star, one for each level, by mapping a table of colours and
 * ray counts. The position in the table is the level, so the order of the rows decides the file
 * names.
 */
import { gild } from '../paper/cut.ts';
import { star } from '../paper/geometry.ts';
import { MEDALLION, medallion } from '../paper/medallion.ts';
import { PaperStack } from '../paper/stack.ts';
import type { Picture } from '../picture.ts';

const LEVELS = [
  { tones: MEDALLION.mint, rays: 4 },
  { tones: MEDALLION.blue, rays: 5 },
  { tones: MEDALLION.violet, rays: 7 },
  { tones: MEDALLION.rose, rays: 8 },
  { tones: MEDALLION.gold, rays: 10 },
];

/** The levels of masters and hosts, shown 21 points wide: each has its own colour and more rays. */
export const levelBadges: Picture[] = LEVELS.map(({ tones, rays }, index) => ({
  file: `party/level-${index + 1}.webp`,
  draw: () => {
    const stack = new PaperStack(210, 200, { grain: 0.08 });
    stack.group('translate(105 100) scale(1.08)', () =>
      medallion(stack, tones, {
        // The medallion calls this to have its face filled; the star is centred on 0,0, as the
        // group has already moved the origin to the middle.
        on: () => gild(stack, star(0, 0, 58, { points: rays, inner: 0.52 }), { grow: 6, lift: 5 }),
      }),
    );
    return stack;
  },
  width: 84,
}));
