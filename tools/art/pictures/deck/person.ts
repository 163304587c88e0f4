/*
 * Builds a paper figure from a short description of clothes, pose and head. The figure is drawn
 * around x 0 with its feet at y 0 and upwards into negative y, so a scene can place and scale it
 * as a whole. Poses are tables of joints: an arm is stored for the right side and mirrored for the
 * left, and the hand and anything it holds follow from the direction of the forearm. The layers go
 * from cape and back hair over body and arms to collar and face, and that order does all the
 * overlapping.
 */
import { collar } from '../../paper/collar.ts';
import { mix } from '../../paper/colour.ts';
import { SKIN } from '../../paper/face.ts';
import { circle, eachSide, outline, type Point, petal, place, symmetric } from '../../paper/geometry.ts';
import { finger } from '../../paper/hand.ts';
import type { ColourPair } from '../../paper/sky.ts';
import type { PaperStack } from '../../paper/stack.ts';
import type { Thing } from '../../paper/things.ts';
import { backOfHead, type Head, head } from './heads.ts';
import { mirrored, PAPER, pointAt, put, shape, sheet, strip } from './kit.ts';

/** Elbow and wrist of the arm on the right of the card. */
const ARMS = {
  down: '54,-212 64,-164',
  low: '62,-214 98,-184',
  out: '62,-208 98,-232',
  wide: '82,-246 118,-280',
  raised: '80,-286 92,-342',
  chest: '60,-204 26,-222',
  lap: '58,-208 30,-178',
} as const;

/** From the hip over the knee to the ankle. */
const LEGS = {
  standing: ['-17,-150 -19,-80 -19,-12', '17,-150 20,-80 24,-12'],
  striding: ['-14,-150 -46,-92 -54,-22', '14,-150 26,-80 54,-16'],
  crossed: ['16,-150 66,-96 -14,-72', '-10,-150 -8,-80 -6,-12'],
  riding: ['0,-160 -44,-110 -34,-40'],
} as const;

/**
 * The right half from neck to waist. A skirt is appended to this string and carries the outline on
 * to x 0, so a skirt has to follow on from 30,-194.
 */
const BODICE = '0,-274 14,-286* 42,-272 39,-232 30,-194*';
const SKIRTS = {
  gown: '52,-104 78,-6* 0,4',
  seated: '68,-166 84,-126 80,-70 96,-4* 0,6',
  tunic: '46,-156 58,-116* 0,-106',
} as const;

/**
 * The thing held is drawn around its own origin, which comes to lie in the hand. Without one the
 * hand is open.
 */
type Arm = readonly [pose: keyof typeof ARMS, holds?: Thing];

export interface Person extends Head {
  dress: ColourPair;
  /** The colours of collar, sash and leggings. */
  trim?: ColourPair;
  cape?: ColourPair;
  /** Whoever shows legs wears a tunic; the others wear a gown. */
  legs?: keyof typeof LEGS;
  /**
   * Changes the skirt and the spread of its folds, but legs win over it when the outline is
   * chosen.
   */
  isSeated?: boolean;
  /**
   * Left and right are those of the card as it is looked at, not of the figure. An arm left out
   * hangs down.
   */
  left?: Arm;
  right?: Arm;
  /**
   * Degrees the head is turned. Left out it is 6, so an upright head needs an explicit 0.
   */
  tilt?: number;
}

function legs(stack: PaperStack, pose: keyof typeof LEGS, colours: ColourPair): void {
  for (const spine of LEGS[pose]) {
    // The last point of a leg is its ankle, where the boot is placed. Both boots point to the left
    // of the card, whatever the pose.
    const [x, y] = pointAt(spine, -1);
    sheet(stack, strip(spine, 17, 9), colours);
    shape(stack, place('-11,-16* 11,-16* 11,12* -28,12* -22,4 -11,-2', x, y), PAPER.night, { lift: 2 });
  }
}

function dress(stack: PaperStack, { dress: colours, trim = PAPER.amber, legs, isSeated }: Person): void {
  const cloth = outline(symmetric(`${BODICE} ${SKIRTS[legs ? 'tunic' : isSeated ? 'seated' : 'gown']}`));
  sheet(stack, cloth, colours, { lift: 4 });
  // The folds run down to y 10 and the gown's hem out to 100, past the cloth, so they are drawn
  // within its outline.
  stack.within(cloth, () => {
    // Wide and faint to narrow and bright: the three panels stack up to a highlight down the
    // middle.
    for (const [reach, light] of [
      [54, 0.14],
      [32, 0.34],
      [12, 0.66],
    ] as const) {
      const tones = colours.map((colour) => mix(colour, '#FFF0DC', light));
      // Seated knees push the folds apart: the widest panel is 59.4 to a side at y -120, against
      // 35.6 when standing.
      const knee = isSeated ? 1.1 : 0.66;
      mirrored(stack, `0,-196* ${reach * 0.4},-196* ${reach * knee},-120 ${reach * 1.1},10* 0,10*`, tones, {
        lift: 2,
      });
    }
    sheet(stack, strip(legs ? '-62,-122 0,-110 62,-122' : '-100,-18 0,-4 100,-18', 6), trim, { lift: 1 });
  });
  // The sash goes on last, over the waist where the panels begin.
  sheet(stack, strip('-32,-198 0,-192 32,-198', 7), trim, { lift: 2 });
}

function arm(stack: PaperStack, figure: Person, sign: -1 | 1, [pose, holds]: Arm): void {
  const { dress: colours, trim = PAPER.amber, skin = SKIN.light } = figure;
  // Only x is mirrored, so both arms reach the same height.
  const joint = (index: number): Point => {
    const [x, y] = pointAt(ARMS[pose], index);
    return [x * sign, y];
  };
  const [elbow, wrist] = [joint(0), joint(1)];
  const angle = Math.atan2(wrist[1] - elbow[1], wrist[0] - elbow[0]);
  // The shaded side goes just 55 percent of the way to the dress's darker colour, which sets the
  // sleeve off from the gown.
  const sleeve: ColourPair = [colours[0], mix(colours[0], colours[1], 0.55)];
  // A hanging sleeve needs a gown and a wrist more than 90 from the middle, which fits low, out
  // and wide. Raised, at 92, would pass too and is therefore ruled out by name.
  if (!figure.legs && Math.abs(wrist[0]) > 90 && pose !== 'raised') {
    const hem: Point = [wrist[0] - sign * 8, wrist[1] + 84, 1];
    shape(
      stack,
      [[...elbow] as Point, [wrist[0], wrist[1], 1], hem, [elbow[0] - sign * 8, elbow[1] + 22]],
      colours,
    );
  }
  sheet(stack, finger([elbow, [sign * 33, -262]], 14, 14), sleeve, { lift: 2 });
  sheet(stack, finger([wrist, elbow], figure.legs ? 11 : 15, 14), sleeve, { lift: 2 });
  // Placed 15 beyond the wrist along the forearm: for out on the right, 98,-232 becomes about
  // 110.5,-240.3. It comes before the hand so that the fingers close over it, and it doesn't turn
  // with the arm.
  if (holds) put(stack, holds, wrist[0] + Math.cos(angle) * 15, wrist[1] + Math.sin(angle) * 15);
  // Turning alone would leave the left hand upside down, so its y is mirrored back by the sign.
  stack.group(
    `translate(${wrist[0]} ${wrist[1]}) rotate(${(angle * 180) / Math.PI}) scale(1 ${sign})`,
    () => {
      const palm = holds
        ? '0,-7* 12,-11 23,-8 25,3 17,10 0,7*'
        : '0,-7* 9,-10 18,-16* 16,-7* 31,-3 29,5 14,9 0,7*';
      shape(stack, palm, [skin.middle, skin.edge], { lift: 1.5 });
      sheet(stack, strip('-6,0 2,0', figure.legs ? 12 : 16), trim, { lift: 1 });
    },
  );
}

/** Somebody who stands on the origin, 400 high. */
export const person =
  (figure: Person): Thing =>
  (stack) => {
    const {
      cape,
      trim = PAPER.amber,
      skin = SKIN.light,
      left = ['down'],
      right = ['down'],
      tilt = 6,
    } = figure;
    // Back hair and face share this placement, so they stay aligned at any tilt. The head also
    // shifts sideways by half the tilt, 5 for a tilt of 10.
    const onHead = (draw: Thing): void => put(stack, draw, tilt * 0.5, -332, 0.3, tilt);
    // With legs the cape blows out to the right; otherwise it falls evenly on both sides down to
    // the hem.
    if (cape && figure.legs)
      shape(stack, '-40,-274* 40,-276* 92,-230 138,-160* 104,-150 84,-104* 20,-130 -44,-150*', cape);
    else if (cape) mirrored(stack, '0,-280* 44,-274 76,-190 106,-8* 0,-8*', cape, { lift: 5 });
    // Laid before neck and dress, so that long hair falls behind the shoulders.
    onHead(() => backOfHead(stack, figure));
    if (figure.legs) legs(stack, figure.legs, trim);
    sheet(stack, strip('0,-304 0,-266', 11, 14), skin.neck, { lift: 0 });
    dress(stack, figure);
    arm(stack, figure, -1, left);
    arm(stack, figure, 1, right);
    const lobes = { lobes: 5, neck: 14, drop: 16, reference: 50, span: 96 };
    // Two collars with the same lobes, 47 under 29, so the trim shows as a border around the
    // cream. They also cover the foot of the neck.
    shape(stack, collar([0, -281], 47, lobes), trim, { lift: 2 });
    shape(stack, collar([0, -281], 29, lobes), PAPER.cream, { lift: 1.5 });
    sheet(stack, circle(0, -256, 4.5), PAPER.rose, { lift: 1 });
    onHead(() => head(stack, figure));
  };

/** They lie behind a person who stands on the same place. */
export const featheredWings: Thing = (stack) =>
  eachSide((_, sign) => {
    // The longer blush feathers go first and the white ones cover their roots. A feather pointing
    // up is longer than one pointing down: at a size of 170, a lean of 40 gives about 180 and one
    // of 128 about 126.
    for (const [size, colours] of [
      [170, PAPER.blush],
      [118, PAPER.white],
    ] as const)
      for (const lean of [128, 106, 84, 62, 40])
        sheet(stack, petal(sign * 24, -256, size * (1.2 - lean / 280), size / 8, sign * lean), colours, {
          lift: 2,
        });
  });

export const batWings: Thing = (stack) =>
  eachSide((side) => {
    // The ribs below run from just inside the wing's peak to three points of this outline, so
    // those points have to change in both places.
    const wing = '-20,-260* -80,-330 -130,-410* -176,-320 -184,-200* -150,-226 -124,-176* -96,-206 -62,-166*';
    shape(stack, side(wing), PAPER.night, { lift: 5 });
    for (const tip of ['-184,-200', '-124,-176', '-62,-166'])
      sheet(stack, strip(side(`-130,-404 ${tip}`), 2.5, 1), PAPER.violet, { lift: 0 });
  });
