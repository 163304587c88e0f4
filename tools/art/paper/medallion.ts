/*
 * Builds a round badge from back to front: a lit disc, the clipped inner picture, a step ring, a
 * rim ring, a pressed foil line and finally whatever lies on top. Both rings share the outer
 * radius of 88 and differ in their opening, so the step shows from 73 to 80 and the rim from 80 to
 * 88.
 */
import { circle } from './geometry.ts';
import type { ColourPair, ColourTriple } from './sky.ts';
import type { PaperStack } from './stack.ts';

export interface MedallionTones {
  rim: ColourPair;
  step: ColourPair;
  /**
   * Runs from the centre outwards here, whereas planet() takes the first colour of such a triple
   * for its edge.
   */
  ground: ColourTriple;
}

export const MEDALLION = {
  violet: {
    rim: ['#A047FF', '#5F1FC2'],
    step: ['#DDB2FF', '#B57BFF'],
    ground: ['#FFFFFF', '#F7E6FF', '#D9B0FF'],
  },
  rose: {
    rim: ['#FF7DBC', '#D83A88'],
    step: ['#FFC9DE', '#FF9CCB'],
    ground: ['#FFFFFF', '#FFEFF4', '#FFBFD8'],
  },
  blue: {
    rim: ['#6F8BFF', '#3B3FB8'],
    step: ['#C3D6FF', '#93AFFF'],
    ground: ['#FFFFFF', '#E6F3FF', '#A9CBFF'],
  },
  gold: {
    rim: ['#FFB93A', '#EE8218'],
    step: ['#FFE3A0', '#FFC962'],
    ground: ['#FFFFFF', '#FFF6DC', '#FFD98A'],
  },
  coral: {
    rim: ['#FF8468', '#D8405A'],
    step: ['#FFD0BC', '#FFA78E'],
    ground: ['#FFFFFF', '#FFF2EA', '#FFC4AE'],
  },
  night: {
    rim: ['#6A2BC4', '#34106E'],
    step: ['#C58BFF', '#8D48F0'],
    ground: ['#F3E2FF', '#C99BFF', '#8D48F0'],
  },
  mint: {
    rim: ['#3FBFA0', '#0F7868'],
    step: ['#BDF0DC', '#84D9BE'],
    ground: ['#FFFFFF', '#EAFBF4', '#A8E6D0'],
  },
  lilac: {
    rim: ['#C79BFF', '#9A5CF0'],
    step: ['#EBD6FF', '#D3ACFF'],
    ground: ['#FFFFFF', '#F9F2FF', '#E0C6FF'],
  },
} as const satisfies Record<string, MedallionTones>;

/** A ring of paper with one step and lit ground: radius 88, centred on the origin. What is drawn `inside` may run under the ring. */
export function medallion(
  stack: PaperStack,
  { rim, step, ground }: MedallionTones,
  { inside, on }: { inside?: () => void; on?: () => void },
): void {
  stack.sheet(circle(0, 0, 88), { fill: stack.radial(0, -6, 78, ground), lift: 0 });
  if (inside) stack.within(circle(0, 0, 80), inside);
  // The second circle becomes a hole through the even-odd fill of a sheet. A positive `grow` would
  // lose that rule, as such sheets are drawn without it.
  const ring = (opening: number): string => circle(0, 0, 88) + circle(0, 0, opening);
  stack.sheet(ring(73), {
    fill: stack.linear(0, -88, 0, 88, step),
    lift: 4,
    seepColour: '#FFF3E4',
    seep: 0.55,
    seepWidth: 4,
    leak: '#FFE0B0',
    leakStrength: 0.5,
    leakWidth: 5,
  });
  stack.sheet(ring(80), { fill: stack.linear(0, -88, 0, 88, rim), lift: 4, seep: 0.4, seepWidth: 3.5 });
  stack.press(circle(0, 0, 82.5), { width: 1.6 });
  // Runs outside the clip, so this part may stand out over the rim, and its sheets count towards
  // the silhouette.
  on?.();
}
