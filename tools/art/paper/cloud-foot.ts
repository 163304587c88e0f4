import { discs } from './geometry.ts';
import { type ColourPair, cloud } from './sky.ts';
import type { PaperStack } from './stack.ts';

/** Two clouds behind and one in front close a figure of 1000 by 1200, so that it can stand anywhere. */
export function cloudFoot(
  stack: PaperStack,
  {
    back = [
      ['#FFBFD6', '#DDB0FF'],
      ['#FFE0EA', '#EBD2FF'],
    ],
    front,
    leak = '#FFC08A',
  }: { back?: readonly ColourPair[]; front?: readonly ColourPair[]; leak?: string } = {},
): void {
  const left = discs('180,0,22 222,1097,34 286,1073,50 362,1097,38 408,0,22');
  const right = discs('566,0,24 612,1093,40 694,1057,62 780,1093,40 828,0,24');
  const middle = discs('268,0,24 314,1129,34 384,1103,54 468,1121,42 546,1107,52 622,1131,34 668,0,24');
  cloud(stack, left, 1131, { steps: back, foil: false, leak });
  cloud(stack, right, 1135, { steps: back, foil: false, leak });
  cloud(stack, middle, 1165, { steps: front, leak });
}
