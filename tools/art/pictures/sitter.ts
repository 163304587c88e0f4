import { mix } from '../paper/colour.ts';
import { cut, gild, stroke } from '../paper/cut.ts';
import { brows, face, mouth, openEyes, type Skin } from '../paper/face.ts';
import { circle, discs, eachSide, line, outline, petal, sparkle, symmetric } from '../paper/geometry.ts';
import { type HairStyle, hair } from '../paper/hair.ts';
import { drawHead, type HeadPlace } from '../paper/head.ts';
import { neck } from '../paper/neck.ts';
import type { ColourPair } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';

/** Everything on the head is drawn in the face's own space. */
type Part = (stack: PaperStack, sitter: Sitter) => void;

export interface Sitter {
  skin: Skin;
  tilt: number;
  /** The deep and the bright tone of each. */
  ground: ColourPair;
  robe: ColourPair;
  locks: ColourPair;
  isMan?: boolean;
  behind: Part[];
  before: Part[];
}

const SIZE = 720;
const MIDDLE = SIZE / 2;
const CREAM = '#FFF6DC';
const LOCKS = [1.1, 0.3, 1, 0.5, 0.8];

const styleOf = ({ locks: [deep, bright] }: Sitter): HairStyle => ({
  colours: [bright, deep, deep],
  middle: bright,
  tip: bright,
  glint: mix(bright, CREAM, 0.5),
  seepColour: bright,
  fullness: 1.7,
});

const both = (shape: string) => outline(symmetric(shape));
const shaded = ([deep, bright]: ColourPair) => [bright, deep];

export const scalp: Part = (stack, { locks }) =>
  cut(stack, both('0,-196 90,-174 134,-84 122,30* 0,60*'), locks[0]);

export const ears: Part = (stack, { skin }) =>
  eachSide((_side, sign) => cut(stack, circle(sign * 118, 20, 17, 30), [skin.middle, skin.edge]));

export const longHair: Part = (stack, sitter) => {
  cut(stack, both('0,-100* 130,-60 150,120 140,240* 0,240*'), sitter.locks[0]);
  eachSide((side) =>
    hair(
      stack,
      side('90,-90 96,60 84,180 116,290 96,370'),
      side('130,-130 180,20 176,160 214,270 180,360'),
      LOCKS,
      styleOf(sitter),
    ),
  );
};

export const bun: Part = (stack, { locks }) => {
  gild(stack, outline('-120,-226* 124,-262* 126,-252* -120,-220*'));
  cut(stack, circle(0, -214, 66, 54), shaded(locks), { lift: 6 });
};

export const parting: Part = (stack, sitter) =>
  eachSide((side) =>
    hair(
      stack,
      side('-10,-128 56,-110 102,-56 116,0 118,60'),
      side('0,-202 88,-182 144,-92 152,0 130,70'),
      LOCKS,
      styleOf(sitter),
    ),
  );

export const swept: Part = (stack, sitter) => {
  hair(stack, '60,-122 96,-92 112,-46 116,6', '66,-190 122,-148 142,-70 126,6', [1, 0.4, 1], styleOf(sitter));
  hair(
    stack,
    '66,-122 0,-104 -66,-98 -104,-62 -116,6',
    '74,-190 0,-216 -90,-188 -140,-100 -128,6',
    LOCKS,
    styleOf(sitter),
  );
};

export const moustache: Part = (stack, { locks }) =>
  eachSide((side) => cut(stack, outline(side('2,84* 26,82 52,104* 24,97')), shaded(locks), { lift: 2 }));

export const goatee: Part = (stack, { locks }) =>
  cut(stack, both('0,136 24,140 20,180 0,216*'), shaded(locks), { lift: 3 });

export const glasses: Part = (stack) =>
  stroke(
    stack,
    `${circle(-56, 2, 44, 38)}${circle(56, 2, 44, 38)}${line('-12,-4 0,-10 12,-4')}`,
    '#C98920',
    5,
  );

export const earrings: Part = (stack) =>
  eachSide((_side, sign) => gild(stack, circle(sign * 120, 84, 17) + circle(sign * 120, 84, 9)));

export const blossom: Part = (stack) => {
  for (const angle of [0, 72, 144, 216, 288])
    cut(stack, petal(-118, -96, 54, 19, angle), ['#FFFFFF', '#FFE3D6'], { lift: 3 });
  gild(stack, circle(-118, -96, 11));
};

export const scarf: Part = (stack, { locks }) => {
  const steps = [
    '0,-204 104,-174 156,-50 156,100 206,240 120,330 0,372*',
    '0,-186 94,-158 142,-46 138,96 140,210 0,300',
    '0,-168 84,-144 130,-40 124,80 84,176 0,222',
  ];
  for (const [step, shape] of steps.entries())
    cut(
      stack,
      both(shape),
      shaded(locks).map((tone) => mix(tone, CREAM, step * 0.16)),
      { lift: 6 },
    );
};

export const scarfBand: Part = (stack, { locks }) => {
  eachSide((side) =>
    cut(stack, outline(side('-30,-122* 50,-102 102,-48 118,30* 130,-50 84,-146 -10,-168*')), [
      mix(locks[1], CREAM, 0.4),
      locks[1],
    ]),
  );
  gild(stack, sparkle(96, 196, 22));
};

export function lampWindow(stack: PaperStack, [deep, bright]: ColourPair) {
  const light = (tones: string[]) => ({ fill: stack.radial(MIDDLE, 330, 460, tones), lift: 9 });
  stack.sheet(circle(MIDDLE, MIDDLE, SIZE), light([bright, bright, deep]));
  stack.sheet(circle(MIDDLE, 380, 340), light([CREAM, mix(bright, CREAM, 0.4), bright]));
  stack.sheet(circle(MIDDLE, 380, 300), light(['#FFFFFF', CREAM, mix(bright, CREAM, 0.4)]));
  stack.press(circle(MIDDLE, 380, 320), { width: 3 });
  for (const [x, y, size] of discs('70,90,18 126,44,9 650,76,14 684,150,8')) gild(stack, sparkle(x, y, size));
}

function shoulders(stack: PaperStack, { robe, skin }: Sitter, head: HeadPlace) {
  stack.group(`translate(${MIDDLE} 520)`, () =>
    cut(stack, both('0,-10* 84,-6 214,56 276,230* 0,230*'), shaded(robe), { lift: 9 }),
  );
  neck(stack, head, skin, MIDDLE, 540, 46);
  const lapels = [
    [0, CREAM],
    [16, '#EBAE32'],
    [24, robe[1]],
  ] as const;
  stack.group(`translate(${MIDDLE} 500)`, () =>
    eachSide((side) => {
      for (const [inset, tone] of lapels) {
        const lapel = `${58 + inset},${inset * 0.7}* ${112 + inset},${30 + inset * 0.6}* ${70 + inset},150 ${inset - 10},260* ${inset - 90},260* ${inset - 10},130 ${40 + inset},60`;
        cut(stack, outline(side(lapel)), [tone, mix(tone, robe[0], 0.4)]);
      }
    }),
  );
}

export function portrait(sitter: Sitter): PaperStack {
  const { skin, tilt, isMan, locks } = sitter;
  const stack = new PaperStack(SIZE, SIZE, { grain: 0.1, halo: null });
  const head = { x: MIDDLE, y: 320, tilt, scale: 1 };
  lampWindow(stack, sitter.ground);
  shoulders(stack, sitter, head);
  const wearsLongHair = sitter.behind.includes(longHair);
  drawHead(stack, head, () => {
    for (const part of sitter.behind) part(stack, sitter);
  });
  if (wearsLongHair) neck(stack, head, skin, MIDDLE, 540, 46);
  drawHead(stack, head, () => {
    face(stack, skin, isMan ? { blush: 0.14, widen: 1.03 } : {});
    openEyes(stack, skin);
    brows(stack, isMan ? { ...skin, brow: locks[0] } : skin, { thickness: isMan ? 15 : 8 });
    mouth(stack, isMan ? { ...skin, lips: [skin.shade, mix(skin.shade, skin.lips[1], 0.4)] } : skin);
    for (const part of sitter.before) part(stack, sitter);
  });
  return stack;
}
