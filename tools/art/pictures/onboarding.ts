/*
 * Draws the onboarding pictures: a large one of the hare before its moon, and a set of card
 * corners that share one layout. interest() takes a thing and the colours of its cloud and returns
 * the draw function, so the entries differ in just those two. The keys of INTERESTS become file
 * names, and their order is kept in the exported list after the large picture.
 */
import { gild } from '../paper/cut.ts';
import { discs, sparkle } from '../paper/geometry.ts';
import { hare } from '../paper/hare.ts';
import { waxingMoon } from '../paper/lamp.ts';
import { type ColourPair, cloud } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import { compass, orrery, steps, type Thing, treasure, twoHearts, youngTree } from '../paper/things.ts';
import type { Picture } from '../picture.ts';

/** A thing on its own small cloud, for the corner of a card. */
function interest(thing: Thing, steps: readonly ColourPair[]): () => PaperStack {
  return () => {
    const stack = new PaperStack(256, 256, { halo: { colour: '#5B2A9A', opacity: 0.2, blur: 5, drop: 4 } });
    stack.group('translate(132 112) scale(1.62)', () => thing(stack));
    const heads = discs('30,0,15 62,204,30 112,196,36 166,206,32 208,212,24 232,0,13');
    // Painted after the thing, so the cloud hides its foot. Inside this function steps means the
    // colour pairs and hides the imported thing of that name, which the career entry passes in
    // from outside.
    cloud(stack, heads, 238, { steps, inset: 7, foil: false, lift: 6 });
    gild(stack, sparkle(34, 66, 17), { lift: 3 });
    gild(stack, sparkle(234, 104, 12), { lift: 3 });
    return stack;
  };
}

/** The hare sets out with its moon. */
function explorer(): PaperStack {
  const stack = new PaperStack(430, 520);
  // The moon comes first, as the ground for the hare.
  waxingMoon(stack, 250, 240, 176, 0.72);
  // The hare calls holds with the stack to paint on, so the compass is drawn through inner as part
  // of the figure.
  stack.group('translate(-30 4)', () =>
    hare(stack, { reach: 18, holds: (inner) => inner.group('scale(1.35)', () => compass(inner)) }),
  );
  return stack;
}

const WHITE = '#FFFFFF';
/**
 * The calls here run when the module loads, but they merely store the thing and its colours for
 * later.
 */
const INTERESTS: Record<string, () => PaperStack> = {
  'interest-love': interest(twoHearts, [
    ['#FFC9DE', '#FFB0D4'],
    [WHITE, '#FFE9F4'],
  ]),
  'interest-career': interest(steps, [
    ['#C3D6FF', '#A9C2FF'],
    [WHITE, '#E9F0FF'],
  ]),
  'interest-wealth': interest(treasure, [
    ['#FFE3A0', '#FFD27A'],
    [WHITE, '#FFF6DC'],
  ]),
  'interest-personal-growth': interest(youngTree, [
    ['#C6F0D2', '#A6E0BC'],
    [WHITE, '#ECFBEF'],
  ]),
  'interest-current-status': interest(compass, [
    ['#FFD9B8', '#FFC496'],
    [WHITE, '#FFF1E2'],
  ]),
  'interest-comprehensive': interest(orrery, [
    ['#E3C4FF', '#CFA6FF'],
    [WHITE, '#F6ECFF'],
  ]),
};

export const onboarding: Picture[] = [
  { file: 'onboarding/interest-hero.webp', width: 390, quality: 82, draw: explorer },
  ...Object.entries(INTERESTS).map(
    ([name, draw]): Picture => ({ file: `onboarding/${name}.webp`, draw, quality: 82 }),
  ),
];
