/*
 * Draws one egg about the origin, from the shell outwards: coloured caps, foil lines and star
 * holes, then a foil star on top. The caps leave an open belt between their zigzag edges where the
 * shell's own glow shows.
 */
import { cut, gild } from './cut.ts';
import { circle, outline, ribbon, sparkle, symmetric } from './geometry.ts';
import type { Thing } from './things.ts';

/**
 * The right half only, from top to foot; `symmetric` supplies the left.
 */
const SHELL = '0,-56 26,-40 40,-4 38,20 24,42 0,50';

/** The egg of luck: a shell lit from inside, with a foil band and holes like stars. */
export const luckyEgg: Thing = (stack) => {
  const shell = outline(symmetric(SHELL));
  stack.sheet(shell, {
    fill: stack.radial(-8, 4, 62, ['#FFF6DC', '#FFC9DE', '#E58BF0', '#8D35FF']),
    lift: 6,
    seepColour: '#FFF0DA',
    seep: 0.7,
    seepWidth: 5,
  });
  // The caps reach 50 to each side but the shell's points only 40, so they are drawn within its
  // outline.
  stack.within(shell, () => {
    cut(
      stack,
      outline('-50,-60* 50,-60* 50,-26* 33,-16* 17,-28* 0,-16* -17,-28* -33,-16* -50,-26*'),
      ['#C98BFF', '#7A2CE6'],
      {
        lift: 3,
      },
    );
    cut(
      stack,
      outline('-50,60* 50,60* 50,20* 33,30* 17,18* 0,30* -17,18* -33,30* -50,20*'),
      ['#FF8FC0', '#C2376B'],
      {
        lift: 3,
      },
    );
    for (const y of [-9, 12])
      gild(
        stack,
        ribbon(`-46,${y} 0,${y + 6} 46,${y}`, () => 1.8, { ends: 'blunt' }),
        { lift: 1 },
      );
    // Cut after the caps, because each of these places lies on one of them.
    for (const [x, y, size] of [
      [0, -36, 7],
      [-18, -34, 3.5],
      [18, -34, 3.5],
      [-15, 36, 4],
      [15, 36, 4],
    ] as const)
      stack.hole(sparkle(x, y, size), 2);
  });
  gild(stack, sparkle(0, 5, 13, { points: 8, inner: 0.5 }), { lift: 3 });
  cut(stack, circle(0, 5, 4), ['#FFFFFF', '#FFE9A0'], { lift: 1 });
};
