import { mix } from './colour.ts';
import { around, between, outline, type Point, type Shape, sample } from './geometry.ts';
import type { PaperStack } from './stack.ts';

export interface HairStyle {
  /** From the face outwards. */
  colours?: readonly string[];
  /** The colour on the way to the tips, and that of the tips. */
  middle?: string;
  tip?: string;
  /** Thin locks are mixed with this light. */
  glint?: string;
  /** Draws the lock at the face first instead of last. */
  innerFirst?: boolean;
  /** How much the locks overlap. */
  fullness?: number;
  lift?: number;
  /** How wide the roots are, as a share of the lock. */
  root?: number;
  /** How the lock thins out towards its end; 0 keeps its width, as cloth does. */
  thinning?: number;
  /** How much shorter some locks are. */
  uneven?: number;
  seepColour?: string;
  seep?: number;
  /** False when the roots should be pointed. */
  blunt?: boolean;
  steps?: number;
}

/** Locks of unequal width between two guide lines, one along the face and one along the outer edge. Turbans and short beards are the same bands. */
export function hair(
  stack: PaperStack,
  faceSide: Shape,
  outerSide: Shape,
  widths: readonly number[],
  style: HairStyle = {},
): void {
  const {
    colours = ['#4A1C8F', '#7A35E0', '#B35CFF'],
    tip = '#FF9CCB',
    middle = '#F0589F',
    glint = '#FFD9EC',
  } = style;
  const { fullness = 1.5, lift = 5, root = 1, thinning = 0.9, uneven = 0, blunt = true, steps = 20 } = style;
  const inner = sample(faceSide, steps);
  const outer = sample(outerSide, steps);
  const total = widths.reduce((sum, width) => sum + width, 0);
  let used = 0;
  const locks = widths.map((width, index) => {
    used += width;
    return { place: (used - width / 2) / total, width: width / total, index };
  });
  if (!style.innerFirst) locks.reverse();

  for (const { place, width, index } of locks) {
    const length = Math.round(steps * (1 - (uneven * ((index * 7919 + 3) % 5)) / 5));
    const at = (step: number, share: number, corner?: 1): Point => {
      const [near, far] = [around(inner, step), around(outer, step)];
      const clamped = Math.max(0, share);
      return [between(near[0], far[0], clamped), between(near[1], far[1], clamped), corner];
    };
    const left: Point[] = [];
    const right: Point[] = [];
    for (let step = 0; step < length; step++) {
      const share = step / length;
      const opening = share < 0.25 ? root + (1 - root) * Math.sin((share / 0.25) * (Math.PI / 2)) : 1;
      const closing = share > 0.45 ? Math.cos(((share - 0.45) / 0.55) * (Math.PI / 2)) ** thinning : 1;
      const half = width * 0.5 * fullness * opening * closing;
      const corner = step === 0 ? 1 : undefined;
      if (step === 0 && !blunt) left.push(at(step, place, 1));
      else {
        left.push(at(step, place - half, corner));
        right.push(at(step, place + half, corner));
      }
    }
    const end = at(length, place, 1);
    const position = place * (colours.length - 1);
    const first = Math.max(0, Math.min(colours.length - 2, Math.floor(position)));
    const own =
      colours.length === 1
        ? around(colours, 0)
        : mix(around(colours, first), around(colours, first + 1), position - first);
    const colour = width < 0.55 / widths.length ? mix(own, glint, 0.5) : own;
    const start = around(left, 0);
    stack.sheet(outline([...left, end, ...right.reverse()]), {
      fill: stack.linear(start[0], start[1], end[0], end[1], [
        [colour, 0],
        [colour, 0.4],
        [mix(colour, middle, 0.8), 0.73],
        [mix(colour, tip, 0.9), 0.97],
      ]),
      lift,
      seepColour: style.seepColour ?? '#FFD9F0',
      seep: style.seep ?? 0.45,
      seepWidth: 6,
      edgeColour: '#FFE6F6',
      edge: 0.7,
      edgeWidth: 1.3,
      shadow: 0.4,
    });
  }
}
