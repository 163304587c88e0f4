/*
 * Paints one figure for two settings out of the same parts. `bust` lays down hair, dress, sleeves,
 * head, collar and pin in a fixed order, and each exported character then adds its own lotus,
 * forearms and cloud foot. Points of the head are turned and moved by `onHead`, while points of
 * the body are written straight in the figure's frame, and the hair edges join the two kinds. The
 * eyes are drawn closed in both settings, so neither `paint` takes the second argument.
 */
import { forearm, type Sleeve } from '../../paper/arm.ts';
import { cloudFoot } from '../../paper/cloud-foot.ts';
import { collar, lobeAngles, onCollar } from '../../paper/collar.ts';
import { mix } from '../../paper/colour.ts';
import { cut } from '../../paper/cut.ts';
import { brows, closedEyes, face, mouth, SKIN } from '../../paper/face.ts';
import {
  around,
  between,
  circle,
  eachSide,
  line,
  outline,
  type Point,
  petal,
  place,
  points,
  ribbon,
  rotate,
  type Shape,
  sample,
  sparkle,
} from '../../paper/geometry.ts';
import { hair } from '../../paper/hair.ts';
import { neck } from '../../paper/neck.ts';
import { blossom, lotus } from '../../paper/sky.ts';
import type { PaperStack } from '../../paper/stack.ts';
import type { Character } from './character.ts';

/**
 * `onHead`, the group in `head`, the neck and both exported characters read this. Shapes that
 * follow the face must go through one of them, or they stay behind when it is moved or tilted.
 */
const HEAD = { x: 484, y: 300, tilt: 6, scale: 1 };
/** A point of the tilted head in the space of the figure. */
const onHead = (shape: Shape): Point[] => place(rotate(shape, HEAD.tilt), HEAD.x, HEAD.y);

const TIP = '#FFA58C';
const FRONT_HAIR = { colours: ['#B445DA', '#8428BE', '#54188E', '#34106A'], fullness: 1.6, tip: TIP };
/**
 * Skirt, sleeves, collar and held lotus are built around this x. The face sits 16 to its left, so
 * only the body is symmetrical.
 */
const AXIS = 500;

/** Where the long hair flows, past the shoulders. */
interface Sweep {
  /**
   * The inner edge, in figure coordinates. These points are appended to two points of the head, so
   * the first must carry on from there.
   */
  near: string;
  /**
   * The outer edge, joined to the head in the same way.
   */
  far: string;
}

/** Thin pale strands along the locks, each at its share of the way from the face outwards. */
function paleStrands(stack: PaperStack, near: Shape, far: Shape, shares: readonly number[]): void {
  // Both edges are sampled with the same count, so equal steps lie opposite each other and can be
  // paired by index.
  const outer = sample(far, 20);
  for (const share of shares) {
    // Each point lies the given share of the way from the inner to the outer edge: with 0.3, an
    // inner x of 650 and an outer x of 786 give 690.8. Dropping the first sample and the last
    // three keeps the strand short of both ends of the lock.
    const spine = sample(near, 20)
      .map(([x, y], step): Point => {
        const [outerX, outerY] = around(outer, step);
        return [between(x, outerX, share), between(y, outerY, share)];
      })
      .slice(1, -3);
    // The width goes from 0.3 at the ends up to 4.5. The power moves the thickest place to about
    // 0.37 of the length, so the strand has a long thin tail.
    const strand = ribbon(spine, (along) => 4.2 * Math.sin(Math.PI * along ** 0.7) + 0.3, { steps: 24 });
    cut(stack, strand, ['#D39BFA', '#FFB9DC'], {
      lift: 1,
      shadow: 0.15,
      edge: 0.3,
      underEdge: 0,
      seep: 0.2,
    });
  }
}

/**
 * The long hair, its strands and a dark sheet behind the face and neck. It has to be laid before
 * the dress and head, which cover most of that sheet.
 */
function backHair(stack: PaperStack, sweep: Sweep, strands: readonly number[]): void {
  // The tilt turns only the head points. If HEAD changes, the joint between the last of them and
  // the first body point has to be looked at again.
  const near = [...onHead('20,-60 108,90'), ...points(sweep.near)];
  const far = [...onHead('40,-170 200,-84'), ...points(sweep.far)];
  hair(stack, near, far, [1, 0.35, 1.3, 0.9, 0.3, 1.4, 0.4, 1], {
    colours: ['#2B0C55', '#4E1688', '#8A2BC8', '#C64BD0'],
    uneven: 0.16,
    tip: TIP,
  });
  // An empty list draws no strands, which is how `guide` uses it.
  paleStrands(stack, near, far, strands);
  const behind = [
    ...onHead('-150,-20 -118,-140 0,-200 118,-140 150,-20'),
    ...points('640,480 610,600* 392,600* 360,480'),
  ];
  stack.sheet(outline(behind), {
    fill: stack.linear(0, 100, 0, 560, ['#2B0C55', '#4E1688']),
    seepColour: '#7A35E0',
  });
}

/**
 * The neck lies between the two sheets: over the violet gown and under the pale front panel, whose
 * top edge covers its lower end.
 */
function dress(stack: PaperStack): void {
  stack.sheet(
    outline('430,520* 330,552 270,650 240,900 230,1126* 770,1126* 760,900 730,650 670,552 570,520*'),
    { fill: stack.linear(0, 500, 0, 1200, ['#5A22B4', '#3B1478']), seepColour: '#D9A8FF' },
  );
  neck(stack, HEAD, SKIN.light, 492, 532, 48);
  stack.sheet(outline('420,530* 496,574 572,530* 650,580 640,860 690,1126* 310,1126* 360,860 350,580'), {
    fill: stack.linear(0, 540, 0, 1130, [
      ['#FFFFFF', 0],
      ['#FFF0D8', 0.52],
      ['#F3DCFF', 0.72],
      ['#D3ACFF', 1],
    ]),
  });
}

/** The open skirt over the dress. */
function skirt(stack: PaperStack): void {
  // The inset pushes the panel's inner edge away from the axis, and more so further down.
  for (const [colour, inset] of [
    ['#FFB3CF', 60],
    ['#E08BEF', 36],
    ['#A85BFF', 12],
  ] as const) {
    // Distances from the axis, for one half. With an inset of 12 the inner edge is 14.8 from the
    // axis at the top and 106.4 at the hem, so the skirt opens downwards. The third number marks a
    // corner.
    const panel: Point[] = [
      [10 + inset * 0.4, 860, 1],
      [30 + inset, 960],
      [60 + inset * 1.7, 1060],
      [80 + inset * 2.2, 1126, 1],
      [260, 1126, 1],
      [200, 860, 1],
    ];
    // Mirrors the panel by the sign alone and hands the corner mark on: a distance of 260 becomes
    // x 240 or 760.
    for (const sign of [-1, 1])
      stack.sheet(outline(panel.map(([x, y, corner]): Point => [AXIS + x * sign, y, corner])), {
        fill: stack.linear(0, 860, 0, 1130, [colour, mix(colour, '#5A22B4', 0.3)]),
        seepColour: '#FFE9D8',
      });
  }
}

/** Pleats from the upper arm to the hem: narrow above, broad below. Points count from the axis outwards. */
const PLEATS: readonly (readonly [spine: string, halfWidth: number, colour: string])[] = [
  ['-200,650 -286,800 -324,960 -310,1130', 26, '#9A48F5'],
  ['-180,660 -246,820 -278,980 -254,1130', 26, '#A95CFA'],
  ['-164,680 -200,830 -220,980 -188,1110', 24, '#BA78FC'],
  ['-148,700 -156,830 -160,960 -128,1060', 22, '#CC98FF'],
  ['-134,720 -116,820 -104,900 -76,960', 18, '#DDB6FF'],
];

/** Every sheet near the lotus is bright and warm, every sheet far from it deep and cool. */
const lamplight = (stack: PaperStack, colour: string): string =>
  stack.radial(AXIS, 800, 400, [
    ['#FFE6BE', 0.24],
    [mix(colour, '#FFD9DC', 0.72), 0.38],
    [mix(colour, '#F0DCFF', 0.4), 0.58],
    [colour, 0.86],
    [mix(colour, '#5A22B4', 0.3), 1],
  ]);

/**
 * Each sleeve is built from the inside out: two lining sheets, then the outer sheet that carries
 * the pleats, then a pressed line along its opening.
 */
function sleeves(stack: PaperStack): void {
  eachSide((side, sign) => {
    // Shapes are written as distances from the axis with y as in the figure, so -96,800 lands at
    // 404,800 and, mirrored, at 596,800.
    const at = (shape: string): Point[] => place(side(shape), AXIS, 0);
    // The gradient runs from 200 off the axis to 50 off it, 700 to 550 for sign 1, so the pale end
    // faces the lotus on both sides.
    stack.sheet(outline(at('-96,800* -44,880 -54,980 -128,1080 -264,1112* -200,950')), {
      fill: stack.linear(AXIS + sign * 200, 0, AXIS + sign * 50, 0, ['#FF9D6B', '#FFF3D0']),
      lift: 5,
    });
    stack.sheet(outline(at('-100,796* -60,880 -78,974 -150,1066 -268,1110* -200,950')), {
      fill: stack.linear(0, 800, 0, 1100, ['#FFA9CF', '#FC65B0']),
      lift: 5,
      seepColour: '#FFE0C0',
    });
    // The pleats are made as markup and given to the outer sheet as its `art`, not laid on the
    // stack by themselves, so they must be ready before that sheet. A pleat of half-width 26
    // starts at 3.12 and reaches 26 at the hem.
    const pleats = PLEATS.map(([spine, halfWidth, colour]) =>
      stack.sheetMarkup(
        ribbon(at(spine), (share) => halfWidth * (0.12 + 0.88 * share), { steps: 10, ends: 'blunt' }),
        { fill: lamplight(stack, colour), lift: 4, seepColour: '#FFF0FF', shadow: 0.3, seepWidth: 5 },
      ),
    );
    stack.sheet(
      outline(
        at(
          '-128,600* -200,640 -268,770 -310,920 -314,1030 -278,1110* -174,1050 -102,960 -78,870 -102,790* -120,720',
        ),
      ),
      { fill: lamplight(stack, '#8D48F0'), lift: 9, seepColour: '#FFF0FF', seep: 0.5, art: pleats.join('') },
    );
    // Follows the opening of the outer sheet a few units inside its edge, so it has to be pressed
    // after that sheet is laid.
    stack.press(line(at('-274,1102* -178,1043 -109,956 -86,870 -106,798*')), { width: 4.5 });
  });
}

/**
 * Three collars share one throat and one neck size and shrink from 232 to 214 to 140, which leaves
 * rims of 18 and 74 in view. A different throat for one of them would make its rim uneven.
 */
function petalCollar(stack: PaperStack): void {
  const throat = [AXIS - 6, 512] as const;
  stack.sheet(outline(collar(throat, 232, { neck: 74 })), {
    fill: stack.linear(0, 560, 0, 780, ['#FFC9B0', '#FF9CCB']),
    lift: 9,
    seepColour: '#FFF0DA',
  });
  stack.sheet(outline(collar(throat, 214, { neck: 74 })), {
    fill: stack.radial(AXIS, 790, 330, [
      ['#FFE0A0', 0.3],
      ['#FF9FB0', 0.44],
      ['#B85CF5', 0.6],
      ['#7A2FE0', 0.78],
      ['#4B1C9C', 1],
    ]),
    seepColour: '#D9A8FF',
    seep: 0.5,
  });
  // The holes belong to the middle collar, so they come after it and before the smallest one. The
  // stars sit at 180, between the edges at 140 and 214, and only on lobes more than 50 from the
  // middle; the small round holes at 211 go on every lobe.
  for (const angle of lobeAngles()) {
    if (Math.abs(angle) > 50) stack.hole(sparkle(...onCollar(throat, 180, angle), 15, { inner: 0.32 }));
    stack.hole(circle(...onCollar(throat, 211, angle), 3.6));
  }
  stack.sheet(outline(collar(throat, 140, { neck: 74 })), {
    fill: stack.radial(AXIS, 790, 300, [
      ['#FFF6DC', 0.4],
      ['#FFE3D0', 0.65],
      ['#FBC6E0', 1],
    ]),
    seep: 0.5,
  });
  const band = '424,500* 440,534 494,558 548,534 564,500* 577,508* 558,546 494,573 430,546 411,508*';
  stack.sheet(outline(band), { fill: stack.foil(), lift: 3 });
}

/**
 * Laid before the collar, so these locks disappear under it, unlike the left ones.
 */
function rightLocks(stack: PaperStack, strands: readonly number[]): void {
  // The last head point, 126,110, turns and moves to about 598,423, from where the edge runs on to
  // 640,520 on the body.
  const near = [...onHead('-30,-124 32,-122 80,-96 112,-52 122,4 126,110'), ...points('640,520 690,640')];
  const far = [...onHead('-28,-207 46,-201 114,-164 161,-100 180,-22 200,110'), ...points('750,500 840,640')];
  hair(stack, near, far, [1.2, 0.3, 1.4, 0.5, 1, 0.8], { ...FRONT_HAIR, uneven: 0.1 });
  paleStrands(stack, near, far, strands);
}

/**
 * Laid after the collar, so these locks fall over it down to the waist.
 */
function leftLocks(stack: PaperStack, strands: readonly number[]): void {
  const near = [
    ...onHead('-30,-124 -70,-104 -107,-63 -123,-8 -120,76'),
    ...points('372,490 374,630 410,740 388,850'),
  ];
  const far = [
    ...onHead('-28,-207 -102,-174 -154,-115 -177,-38 -186,76'),
    ...points('270,510 272,650 316,770 270,850'),
  ];
  hair(stack, near, far, [1.2, 0.3, 1.2, 0.9, 0.35, 1], { ...FRONT_HAIR, uneven: 0.16 });
  paleStrands(stack, near, far, strands);
}

function blossomPin(stack: PaperStack): void {
  // The point on the tilted head comes out at about 627,243. From there the pendants are drawn in
  // the figure's frame, so they hang straight down and do not lean with the head.
  const [[x, y]] = onHead('136,-72') as [Point];
  for (const [shift, drop] of [
    [-9, 54],
    [7, 84],
  ] as const) {
    // The petal is placed 20 below the end of its thread. The blossom is laid last and covers the
    // upper ends of both threads.
    stack.press(`M${x + shift} ${y}L${x + shift} ${y + drop}`, { width: 2 });
    stack.sheet(petal(x + shift, y + drop + 20, 24, 6.5, 0, { belly: 0.35 }), {
      fill: stack.foil(),
      lift: 2,
    });
  }
  blossom(stack, x, y, 36, { turn: 10 });
}

/**
 * The lamp matches the glow of the raised lotus at 224,505. `heldLotus` replaces its place and
 * reach and keeps its colours.
 */
const SLEEVE: Sleeve = {
  lamp: { x: 224, y: 505, reach: 620, near: '#FFEBD0', far: '#5A22B4' },
  tones: ['#8D48F0', '#A95CFA', '#BA78FC', '#CC98FF'],
  lining: ['#FFA9CF', '#FC65B0'],
  girth: 68,
};

/**
 * One glow goes behind the lotus and a smaller, paler one over it, and the lotus's own is switched
 * off. The forearms come last, so the hands lie in front.
 */
function heldLotus(stack: PaperStack): void {
  stack.glow(AXIS, 770, 360, { colour: '#FFB14A', strength: 0.8 });
  lotus(stack, AXIS, 849, 1, { held: true, glow: false });
  stack.glow(AXIS, 780, 170, { colour: '#FFF0B8', strength: 0.5 });
  // The lamp is spread on its own because a new `lamp` replaces the whole object, and the near and
  // far colours would be lost.
  const sleeve: Sleeve = { ...SLEEVE, lamp: { ...SLEEVE.lamp, x: AXIS, y: 800, reach: 400 }, girth: 54 };
  // The wrists come to 376 and 624 and the directions to -10 and -170, so the hands mirror each
  // other about the axis.
  for (const sign of [-1, 1])
    forearm(stack, sleeve, {
      elbow: [AXIS + sign * 250, 940],
      hand: {
        pose: 'open',
        wrist: [AXIS + sign * 124, 880],
        direction: -90 - sign * 80,
        isMirrored: sign > 0,
        scale: 0.82,
      },
    });
}

function head(stack: PaperStack): void {
  // The same turn and move as `onHead`, so the features line up with hair points that went through
  // it.
  stack.group(`translate(${HEAD.x} ${HEAD.y}) rotate(${HEAD.tilt})`, () => {
    face(stack);
    closedEyes(stack);
    brows(stack);
    mouth(stack);
  });
}

/**
 * The collar is laid between the right and the left locks, so the hair passes behind it on one
 * side and in front on the other. The pin comes last because it sits on the hair.
 */
function bust(stack: PaperStack, sweep: Sweep, strands: readonly number[] = [], withSkirt = true): void {
  backHair(stack, sweep, strands);
  dress(stack);
  if (withSkirt) skirt(stack);
  sleeves(stack);
  head(stack);
  rightLocks(stack, strands);
  petalCollar(stack);
  leftLocks(stack, strands);
  blossomPin(stack);
}

/** The house character: she holds the lotus that lights everything around her. */
export const guide: Character = {
  width: 1000,
  height: 1200,
  head: HEAD,
  shadow: '#2B0F55',
  paint: (stack) => {
    bust(stack, { near: '650,560 742,680 780,800 872,890', far: '786,384 912,530 898,690 972,780' });
    heldLotus(stack);
    cloudFoot(stack);
  },
};

/**
 * Moves the bust from its own place to the one the light scene uses. The exported head adds the
 * same numbers (484,300 becomes 555,457); if the two differ, the scene looks for the face in the
 * wrong place.
 */
const LIGHT_SHIFT = [71, 157] as const;

/** The lotus rests in her raised hand, beside her face: its centre is where the scene lets it shine. */
function raisedLotus(stack: PaperStack): void {
  // Given in the final frame, since it is called outside the shifted group. The glow shares its
  // centre with the lamp in SLEEVE, so both must move together.
  stack.glow(224, 505, 300, { colour: '#FFB14A', strength: 0.85 });
  lotus(stack, 222, 604, 0.92, { held: true, glow: false });
  forearm(stack, SLEEVE, {
    elbow: [372, 970],
    hand: { pose: 'open', wrist: [268, 700], direction: -140, isMirrored: true, scale: 1.08 },
    hangsTo: [236, 1090],
  });
}

/** The house character as the light scene shows her. */
export const guideInLight: Character = {
  width: 1000,
  height: 1200,
  head: { x: HEAD.x + LIGHT_SHIFT[0], y: HEAD.y + LIGHT_SHIFT[1], tilt: HEAD.tilt, scale: 1 },
  shadow: '#2B0F55',
  paint: (stack) => {
    // The shift takes the hem from 1126 to 1283, past the frame's height of 1200. The crop ends
    // the figure at 1110.
    stack.crop('M0 0L1000 0L1000 1110L0 1110Z', () => {
      stack.group(`translate(${LIGHT_SHIFT.join(' ')})`, () =>
        bust(
          stack,
          { near: '650,520 710,640 730,760 800,850', far: '740,340 860,500 830,660 908,780' },
          // The scene lets light run through them.
          [0.3, 0.68],
          false,
        ),
      );
      raisedLotus(stack);
    });
    // Stays outside the crop so that the clouds can lie over the cut at 1110. The scaling comes
    // before the move: a point at y 1200 ends at 1224.
    stack.group('translate(-6 -96) scale(1.1)', () => cloudFoot(stack));
  },
};
