/*
 * Draws the sky behind a scene and the things that hang in it. The sky has to come first, because
 * it fills the whole page before it lays its rings. The rest are Things round their own origin,
 * which the caller places and scales. Sun and moon are plain discs that withFace can wrap: it
 * draws the disc and then sets a sleeping face on it.
 */
import { gild, stroke } from '../../paper/cut.ts';
import { brows, closedEyes, mouth, SKIN } from '../../paper/face.ts';
import { circle, discs, floatingCloud, line, petal, ribbon, sparkle } from '../../paper/geometry.ts';
import { fillPage, scatterStars } from '../../paper/page.ts';
import type { PaperStack } from '../../paper/stack.ts';
import type { Thing } from '../../paper/things.ts';
import { PAPER, put, shape, sheet } from './kit.ts';

/** The rings of each sky, from its lamp outwards. */
const SKY = {
  day: ['#FFFBEA', '#FFF0C4', '#D8EEF0', '#A9D8F5', '#84B8F5'],
  gold: ['#FFFBEA', '#FFEDB0', '#FFD88A', '#FFB877', '#FA9478'],
  dawn: ['#FFF8E2', '#FFE2C4', '#FFC4CC', '#F2A2DA', '#C487F2'],
  dusk: ['#FFEFC0', '#FFC49A', '#F58AA8', '#B058D0', '#6A2BB4'],
  night: ['#E9CCFA', '#A878F0', '#7442D0', '#4B1C9C', '#2F0F68'],
  frost: ['#FFFFFF', '#E3EAFF', '#B9C8FF', '#8C9CF5', '#6268DC'],
  spring: ['#FFFBE6', '#F6F6C4', '#CDEFCB', '#97DCC4', '#62BFB4'],
  ember: ['#FFC47A', '#F5705A', '#B42C68', '#661466', '#2F0B4E'],
} as const;

/**
 * Taken from the table's keys, so a new row is at once a valid name. It needs five tones, as sky
 * reads places 0 to 4.
 */
export type Sky = keyof typeof SKY;

/** Rings of paper round the lamp at (x, y). */
export function sky(stack: PaperStack, name: Sky, x: number, y: number, radius = 96): void {
  const tones = SKY[name];
  fillPage(stack, tones[4]);
  // From the largest ring to the smallest, or the large ones would bury the lamp.
  for (const ring of [3, 2, 1, 0] as const) {
    // The steps widen outwards: with a radius of 96 the rings reach 96, 151, 220 and 303.
    const reach = radius + ring * (48 + ring * 7);
    // The colour runs from the next inner ring's tone to the ring's own. The gradient is half as
    // wide again as the ring, so 0.66 of it falls at 0.99 of the reach, right at the rim. Ring 0
    // has no inner neighbour and keeps one tone.
    stack.sheet(circle(x, y, reach), {
      fill: stack.radial(x, y, reach * 1.5, [
        [tones[Math.max(0, ring - 1)] ?? tones[0], 0.2],
        [tones[ring], 0.66],
      ]),
      lift: 2,
      shadow: 0.1,
      seep: 0,
      edge: 0.25,
      underEdge: 0,
    });
  }
}

export const stars = (stack: PaperStack, list: string): void => scatterStars(stack, discs(list));

export const cloud: Thing = (stack) => {
  const path = floatingCloud(discs('-52,0,12 -28,-6,19 2,-14,25 32,-4,17 54,0,11'), 16);
  sheet(stack, path, ['#FFE3EE', '#E3C2FF'], { shadow: 0.22 });
  // The same path shrunk by 5, so the darker sheet below shows as a border.
  sheet(stack, path, ['#FFFFFF', '#FBF0FF'], { grow: -5, lift: 1.5, shadow: 0.2 });
};

export const stormCloud: Thing = (stack) => {
  // The outline is the same as in cloud; change both to keep the two alike.
  const path = floatingCloud(discs('-52,0,12 -28,-6,19 2,-14,25 32,-4,17 54,0,11'), 16);
  sheet(stack, path, ['#8A68D8', '#4B2A9C']);
  sheet(stack, path, ['#B79CF0', '#7654C8'], { grow: -5, lift: 1.5 });
};

export const bird: Thing = (stack) =>
  shape(stack, '-22,-8* -9,-8 0,0* 10,-11 24,-13* 11,-4 1,8* -9,-1', '#FFFFFF', { lift: 1.5 });

export const sun: Thing = (stack) => {
  // The shorter rays go below, turned by 15 so that they show between the longer ones. The disc
  // then hides the roots of both sets.
  for (let ray = 0; ray < 12; ray++)
    sheet(stack, petal(0, 0, 58, 11, ray * 30 + 15), PAPER.coral, { lift: 1 });
  for (let ray = 0; ray < 12; ray++) sheet(stack, petal(0, 0, 66, 11, ray * 30), PAPER.amber, { lift: 1 });
  sheet(stack, circle(0, 0, 36), ['#FFFBEA', '#FFD45C'], { lift: 2 });
};

export const fullMoon: Thing = (stack) => {
  stack.glow(0, 0, 90, { colour: '#FFE9C0', strength: 0.7 });
  sheet(stack, circle(0, 0, 42), PAPER.amber, { lift: 2 });
  // Shifted to the upper left but still inside the disc of 42: the amber rim is 1 wide at the left
  // and 9 at the right.
  sheet(stack, circle(-4, -2, 37), ['#FFFFFF', '#FFEFC0'], { lift: 1, shadow: 0.15 });
};

/** Sun or moon with a sleeping face. */
export const withFace =
  (disc: Thing): Thing =>
  (stack) => {
    disc(stack);
    // The face helpers work at the size of a full head. At 0.23 the cheeks at 80 come to about 18
    // from the middle, well within either disc.
    put(
      stack,
      () => {
        for (const x of [-80, 80]) stack.glow(x, 62, 56, { colour: '#FF6F8F', blend: 'normal' });
        closedEyes(stack);
        brows(stack, { ...SKIN.light, brow: '#C9764A' });
        stroke(stack, line('8,20 18,60 2,70'), '#E8A46A', 6);
        mouth(stack);
      },
      -1,
      -7,
      0.23,
    );
  };

export const greatStar: Thing = (stack) => {
  stack.glow(0, 0, 90, { colour: '#FFE9C0', strength: 0.8 });
  // The gold star is turned by 45, so its points show between those of the amber one laid over it.
  gild(stack, sparkle(0, 0, 46, { turn: 45, inner: 0.3 }));
  sheet(stack, sparkle(0, 0, 66, { inner: 0.27 }), PAPER.amber);
  sheet(stack, sparkle(0, 0, 44, { inner: 0.27 }), ['#FFFFFF', '#FFF3CC'], { lift: 1 });
};

export const lightning: Thing = (stack) => {
  const bolt = '50,-90* 4,-22* 26,-20* -48,70* -14,-2* -36,-4* 12,-90*';
  shape(stack, bolt, ['#FFFFFF', '#FFC93A'], { leak: '#FFE08A', leakWidth: 9, leakStrength: 0.9 });
};

export const rainbow: Thing = (stack) => {
  ['#FF7FB0', '#FFB877', '#FFEDA0', '#9FE6CC', '#A9A0FA'].forEach((colour, index) => {
    // The bows are 13 apart but 14 wide, so neighbours overlap by 1 and no sky shows between them.
    const reach = 190 - index * 13;
    // Five points of a half circle; 0.71 stands for the sine and cosine of 45 degrees.
    const bow = `${-reach},0 ${-reach * 0.71},${-reach * 0.71} 0,${-reach} ${reach * 0.71},${-reach * 0.71} ${reach},0`;
    stroke(stack, line(bow), colour, 14);
  });
};

export const gust: Thing = (stack) => {
  for (const spine of ['-70,6 -30,-4 20,4 56,-8 50,-26 34,-18', '-50,22 -10,16 30,22 70,14']) {
    // The sine is 0 at both ends and 1 halfway, so the ribbon tapers to points and is fullest in
    // the middle.
    const path = ribbon(spine, (share) => 3.4 * Math.sin(Math.PI * share), { steps: 24 });
    sheet(stack, path, '#FFFFFF', { lift: 1, shadow: 0.15 });
  }
};
