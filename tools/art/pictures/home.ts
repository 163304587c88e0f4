/*
 * Draws the pictures of the home page and a set of sandbox covers, banners, presets and reports.
 * Most of them come from one recipe, a lit window with a figure in it: a frame gives size and
 * places, a colour pair the mood, and a table maps names to figures. Icons and topic avatars go
 * through `object` instead, and the score halo has a drawing of its own. All of it ends up in one
 * exported list.
 */
import { mix } from '../paper/colour.ts';
import { cut, gild } from '../paper/cut.ts';
import { circle, discs, sparkle } from '../paper/geometry.ts';
import { hareHead } from '../paper/hare.ts';
import { bank, fillPage, roundWindow, scatterStars, valley } from '../paper/page.ts';
import { type ColourPair, cloud } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import * as things from '../paper/things.ts';
import { type Picture, sandboxMedia } from '../picture.ts';
import { object } from './objects.ts';

/**
 * The deep tone comes first and the bright one second. `lit` and `onDisc` take the pairs apart in
 * that order, so a swapped pair would turn night into day.
 */
const VIOLET: ColourPair = ['#3A1280', '#9A5CF0'];
const ROSE: ColourPair = ['#7A1B6C', '#FC65B0'];
const BLUE: ColourPair = ['#23278A', '#7C92FA'];
const JADE: ColourPair = ['#073F38', '#4FB399'];
const AMBER: ColourPair = ['#8F2D4A', '#FF9A4A'];

interface Frame {
  width: number;
  height: number;
  /** The window. */
  x: number;
  y: number;
  /**
   * The radius of the innermost opening. The glow, the outer steps and the size of the figure are
   * all derived from it.
   */
  radius: number;
  /**
   * Groups of x, y and size, separated by spaces, which `discs` takes apart.
   */
  stars: string;
}

/** A lit window in a night sky over a bank of clouds, and something that stands in it. */
export function lit(
  { width, height, x, y, radius, stars }: Frame,
  [deep, bright]: ColourPair,
  figure: things.Thing,
) {
  // Nothing is drawn until the returned function is called, and each call starts a new stack.
  return () => {
    const stack = new PaperStack(width, height, { backdrop: true, grain: 0.1 });
    // The glow reaches a tenth beyond the opening, 140.8 for a radius of 128, so that its edge
    // lies under the first sheet.
    fillPage(stack, stack.radial(x, y, radius * 1.1, ['#FFFDF2', '#FFE3C4', mix(bright, '#FFFFFF', 0.5)]));
    // Three rings, each a fifth of the radius wider and closer to the deep tone. A radius of 128
    // gives 128, 153.6 and 179.2. For the last ring the second tone is mixed by 0.4 + 0.6 = 1 and
    // so arrives at `deep`, the colour of the sheet beyond.
    const steps = [0, 1, 2].map((step) => ({
      radius: radius * (1 + step * 0.2),
      colours: [
        mix(mix(bright, '#FFFFFF', 0.35), deep, step * 0.33),
        mix(bright, deep, 0.4 + step * 0.3),
      ] as const,
    }));
    roundWindow(stack, { x, y, steps, far: deep, lift: 8 });
    scatterStars(stack, discs(stars));
    // Figures are drawn about 0,0, and 72 of their units fill the radius: 128 scales them by about
    // 1.78, 96 by 1.33. The figure comes after the window and before the clouds, which can then
    // cover its foot.
    stack.group(`translate(${x} ${y}) scale(${radius / 72})`, () => figure(stack));
    // The last number for the valley grows with the width, so wide frames do not get stretched
    // clouds: 280 gives 5, 400 gives 6 and 1074 gives 17.
    bank(
      stack,
      valley(width, height - 4, 20, Math.round(width / 62)),
      ['#FFFFFF', mix(bright, '#FFFFFF', 0.6)],
      { lift: 8 },
    );
    return stack;
  };
}

/**
 * The outermost ring has 1.4 times the radius, here 179.2, so it runs from 20.8 to 379.2 and just
 * fits the width. Check this when changing a frame.
 */
const SQUARE = {
  width: 400,
  height: 400,
  x: 200,
  y: 196,
  radius: 128,
  stars: '36,110,9 356,96,12 372,270,7 24,262,6',
};
const UPRIGHT = { width: 280, height: 340, x: 140, y: 160, radius: 96, stars: '34,34,9 240,28,12 250,284,6' };
const LANDSCAPE = {
  width: 720,
  height: 400,
  x: 360,
  y: 192,
  radius: 124,
  stars: '70,70,12 150,290,7 590,60,9 660,220,13',
};
/**
 * The window stands far to the right and leaves the left to a few stars. Its outermost ring,
 * 156.8, ends at 1036.8 across and 298.8 down, but is cut off by the upper edge.
 */
const WIDE = {
  width: 1074,
  height: 300,
  x: 880,
  y: 142,
  radius: 112,
  stars: '650,50,13 40,40,8 610,222,8 380,30,7',
};

/**
 * A name may hold a slash, as 'covers/tea' does, and then leads to a folder inside the domain.
 * Names need to be unique only within their domain.
 */
const served = (domain: string, frame: Frame, list: Record<string, [ColourPair, things.Thing]>): Picture[] =>
  Object.entries(list).map(([name, [tones, figure]]) => ({
    file: sandboxMedia(domain, `${name}.webp`),
    quality: 80,
    draw: lit(frame, tones, figure),
  }));

const ICONS = {
  invite: things.envelope,
  'add-profile': things.identityCard,
  'lucky-number': things.goldStar,
  overall: things.compass,
  picks: things.speechBubble,
  sign: things.scroll,
  'sign-decoration': things.lotus,
};

/** A window in three pale steps with a thread of foil, and a cloud at either side of its foot. */
function scoreHalo() {
  const stack = new PaperStack(600, 600, { grain: 0.08, halo: null, shadowColour: '#8D55D8' });
  // From large to small, since each sheet lies on the one before and would hide it if the order
  // were turned round.
  const steps: [number, string[]][] = [
    [232, ['#FFE9E4', '#FBE3F2', '#E9DAFF']],
    [204, ['#FFF6DC', '#FFE9DC', '#FFD5E6']],
    [176, ['#FFFFFF', '#FFFBEE', '#FFEBD2']],
  ];
  for (const [radius, tones] of steps)
    stack.sheet(circle(300, 300, radius), { fill: stack.radial(300, 300, radius, tones), lift: 5 });
  // The foil thread runs at 218, halfway between the edges at 232 and 204.
  stack.press(circle(300, 300, 218), { width: 2.5 });
  for (const [x, y, size] of discs('126,128,20 86,196,9 478,134,15 520,198,8'))
    gild(stack, sparkle(x, y, size), { lift: 2 });
  const clouds = {
    steps: [
      ['#F6D5F0', '#DCC4FF'],
      ['#FFFFFF', '#F8EEFF'],
    ] as ColourPair[],
    inset: 8,
    foil: false,
  };
  // The two clouds nearly mirror each other about the middle at x = 300: their ends lie at 70 and
  // 280, and at 320 and 530.
  cloud(stack, discs('70,0,20 116,478,36 172,462,46 232,484,36 280,0,20'), 524, clouds);
  cloud(stack, discs('320,0,20 368,486,34 426,466,44 484,482,34 530,0,20'), 524, clouds);
  return stack;
}

/**
 * The shift stands before the scale, so the head moves down by a full 26 units and not by half of
 * that.
 */
const hareFace: things.Thing = (stack) => stack.group('translate(0 26) scale(0.5)', () => hareHead(stack));

const TOPIC_AVATARS: Record<string, [ColourPair, things.Thing]> = {
  moon: [BLUE, things.moon],
  lotus: [JADE, things.lotus],
  sun: [ROSE, things.sun],
  star: [VIOLET, things.goldStar],
  lantern: [BLUE, things.lantern],
  flower: [JADE, things.flower],
  teacup: [AMBER, things.teacup],
};

/**
 * The pair is turned round here, because the disc takes its light tone first. At 0.85 a thing that
 * reaches 72 units from the middle ends at 61.2, inside the disc's 66.
 */
const onDisc = ([deep, bright]: ColourPair, thing: things.Thing) =>
  object((stack) => {
    cut(stack, circle(0, 0, 66), [bright, deep], { lift: 0 });
    stack.group('scale(0.85)', () => thing(stack));
  });

export const home: Picture[] = [
  { file: 'newhome/score-halo.webp', quality: 82, draw: scoreHalo },
  { file: 'newhome/sign-mascot.webp', width: 96, draw: object(hareFace) },
  ...Object.entries(TOPIC_AVATARS).map(([name, [tones, thing]]) => ({
    file: `newhome/topic-${name}.webp`,
    width: 72,
    draw: onDisc(tones, thing),
  })),
  ...Object.entries(ICONS).map(([name, thing]) => ({ file: `newhome/${name}.webp`, draw: object(thing) })),
  ...served('home', WIDE, {
    'banners/charts': [VIOLET, things.orrery],
    'banners/points': [ROSE, things.gift],
    'banners/articles': [BLUE, things.openBook],
  }),
  ...served('home', SQUARE, {
    'covers/moonlight': [VIOLET, things.moon],
    'covers/tea': [JADE, things.teacup],
  }),
  ...served('live', SQUARE, {
    'covers/dreams': [BLUE, things.lotus],
    'covers/numbers': [AMBER, things.compass],
    'covers/palaces': [ROSE, things.orrery],
  }),
  ...served('live', SQUARE, {
    'presets/crescent': [VIOLET, things.moon],
    'presets/lantern-light': [ROSE, things.lantern],
    'presets/tea-time': [JADE, things.teacup],
    'presets/lotus-pond': [BLUE, things.lotus],
    'presets/morning-sun': [AMBER, things.sun],
    'presets/wishing-star': [VIOLET, things.goldStar],
    'presets/little-boat': [BLUE, things.paperBoat],
    'presets/spring-kite': [JADE, things.kite],
    'presets/night-sky': [VIOLET, things.orrery],
    'presets/in-bloom': [ROSE, things.flower],
    'presets/two-hearts': [AMBER, things.twoHearts],
    'presets/open-book': [BLUE, things.openBook],
  }),
  ...served('articles', LANDSCAPE, {
    'the-star': [BLUE, things.goldStar],
    'moon-dreams': [VIOLET, things.moon],
    'sun-sign': [ROSE, things.sun],
    'day-master': [JADE, things.youngTree],
    'calm-bedroom': [AMBER, things.lantern],
    'life-path': [BLUE, things.compass],
    'long-distance': [ROSE, things.envelope],
    'changing-jobs': [VIOLET, things.steps],
    'three-cards': [VIOLET, things.magnifier],
    'five-elements': [AMBER, things.orrery],
    'evening-ritual': [JADE, things.teacup],
    'feared-cards': [BLUE, things.shield],
  }),
  ...served('reports', UPRIGHT, {
    love_2026: [ROSE, things.twoHearts],
    career_2026: [BLUE, things.steps],
    wealth_2026: [AMBER, things.treasure],
    soulmate_portrait: [VIOLET, things.envelope],
    personal_growth_2026: [JADE, things.youngTree],
    current_status_2026: [BLUE, things.lantern],
    comprehensive_exploration_2026: [VIOLET, things.compass],
  }),
];
