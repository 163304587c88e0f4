/*
 * Draws a caped hare that holds a thing in front of a moon, one picture for each score, and one
 * more without a moon for a reward. The score table maps file names to drawing functions, and the
 * exported list wraps each of them with a path and output settings. Colours go from blue through
 * violet and rose to gold as the scores rise.
 */
import { hare } from '../paper/hare.ts';
import { crownedMoon, waxingMoon } from '../paper/lamp.ts';
import type { ColourPair } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import {
  envelope,
  flower,
  gift,
  goldStar,
  kite,
  lantern,
  lotus,
  paperBoat,
  seedling,
  sun,
  type Thing,
  teacup,
} from '../paper/things.ts';
import type { Picture } from '../picture.ts';

const BLUE: ColourPair = ['#3B3FB8', '#8FA8FF'];
const VIOLET: ColourPair = ['#4B1C9C', '#8D35FF'];
const ROSE: ColourPair = ['#8A1F7A', '#FC65B0'];
const GOLD: ColourPair = ['#B8405A', '#FFA23A'];

/** A day's fortune: the better it is, the fuller the moon behind the hare. */
function fortune(moonShare: number, holds: Thing, cape: ColourPair, scale = 1): () => PaperStack {
  // Returning a function keeps the table cheap to build: a stack is made only when a picture is
  // drawn, and each drawing gets its own.
  return () => {
    const stack = new PaperStack(512, 552);
    // A share above 1 is a signal, not a size: the 2 of 'ip-100' asks for the crowned moon, while
    // the 1 of 'ip-95' still goes to the waxing one.
    if (moonShare > 1) crownedMoon(stack, 256, 272, 198);
    else waxingMoon(stack, 256, 272, 224, moonShare);
    // `scale` corrects the common 1.4 for single things; the kite's 0.9 makes it 1.26.
    const held: Thing = (inner) => inner.group(`scale(${1.4 * scale})`, () => holds(inner));
    stack.group('translate(0 34)', () => hare(stack, { holds: held, cape, reach: 18 }));
    return stack;
  };
}

/** Without a moon: the screens that hand out a reward draw their own light. */
function reward(): PaperStack {
  const stack = new PaperStack(512, 512);
  hare(stack, { holds: (inner) => inner.group('scale(1.4)', () => gift(inner)), cape: ROSE, reach: 20 });
  return stack;
}

/** File names as the score table has them. */
const SCORES: Record<string, () => PaperStack> = {
  'ip-50': fortune(0.08, teacup, BLUE),
  ip_55: fortune(0.18, seedling, BLUE),
  ip_60: fortune(0.28, paperBoat, BLUE),
  'ip-65': fortune(0.39, lantern, VIOLET),
  ip_70: fortune(0.5, kite, VIOLET, 0.9),
  ip_75: fortune(0.6, flower, VIOLET, 0.95),
  'ip-80': fortune(0.7, envelope, ROSE, 0.9),
  ip_85: fortune(0.8, gift, ROSE, 0.95),
  'ip-90': fortune(0.9, goldStar, ROSE),
  'ip-95': fortune(1, lotus, GOLD),
  'ip-100': fortune(2, sun, GOLD, 0.9),
  ip_signin_success: reward,
};

/**
 * The keys go into the path unchanged, so their mix of hyphens and underscores has to be kept.
 */
export const fortunes: Picture[] = Object.entries(SCORES).map(([name, draw]) => ({
  file: `home/hero-illustrations/${name}.webp`,
  width: 400,
  quality: 80,
  draw,
}));
