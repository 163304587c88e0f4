/*
 * Draws the icons, effect medallions, hearts and battle pictures kept under live/ and lists them
 * as Picture entries. Name and colour tables feed small factories: a Thing or a Draw paints on a
 * stack handed to it, while the functions that return a PaperStack make a new one per call and
 * choose its size, grain and halo. The list at the end turns table rows into entries, so a new row
 * is enough to add a picture of a known kind. Later layers cover earlier ones, which makes the
 * order of the cut and gild calls part of a drawing.
 */
import { readGlyph } from '../../icons/read-glyph.ts';
import { cut, gild } from '../paper/cut.ts';
import { luckyEgg } from '../paper/egg.ts';
import { circle, outline, place, rotate, roundedBox, sparkle, star } from '../paper/geometry.ts';
import { MEDALLION, type MedallionTones } from '../paper/medallion.ts';
import { cloud } from '../paper/sky.ts';
import { PaperStack, type Stop } from '../paper/stack.ts';
import { flower, goldStar, liveScreen, microphone, moon, type Thing } from '../paper/things.ts';
import type { Picture } from '../picture.ts';
import { lit } from './home.ts';
import { badge, object } from './objects.ts';

/** A line icon as paper, in a frame of 100 round the origin. */
const glyph =
  (name: string, colours: readonly Stop[]): Thing =>
  (stack) =>
    stack.group('scale(0.2) translate(-256 -256)', () => {
      // The ends are in the icon's own units, because the group around them moves 256 to the
      // origin and scales by 0.2: 48 and 464 come out at -41.6 and 41.6. One gradient serves all
      // the icon's paths, so its parts shade as one piece.
      const fill = stack.linear(0, 48, 0, 464, colours);
      // A filled path gets width 0 and shows its area alone; an unfilled one keeps the stroke
      // width read from the icon.
      for (const { d, stroke: width, filled } of readGlyph(name))
        stack.press(d, { fill, width: filled ? 0 : width, dent: 0, silhouette: true });
    });

const WHITE = ['#FFFFFF', '#E9DBFF'];
const INK = ['#6A2BC4', '#34106E'];
const RED = ['#FF7A7A', '#E0304A'];

/** Small, and to be read on any video: white paper in a dark haze. */
function overVideo(name: string, colours = WHITE, scale = 1.06): () => PaperStack {
  // Nothing is drawn until the returned function runs, so building the list of pictures stays
  // cheap.
  return () => {
    const stack = new PaperStack(128, 128, {
      grain: 0,
      halo: { colour: '#16062E', opacity: 0.85, blur: 4, drop: 1 },
    });
    // The origin moves to the middle of the 128 frame. At 1.06 a 512-unit icon spans 512 × 0.2 ×
    // 1.06, about 109 units, which leaves room for the haze; at 1.24 it spans about 127, so a
    // larger scale would run over the frame.
    stack.group(`translate(64 64) scale(${scale})`, () => glyph(name, colours)(stack));
    return stack;
  };
}

/**
 * The counterpart of overVideo for a plain ground: the same size and frame, but in dark ink and
 * with no halo.
 */
function onSheet(name: string): () => PaperStack {
  return () => {
    const stack = new PaperStack(128, 128, { grain: 0, halo: null });
    stack.group('translate(64 64) scale(1.06)', () => glyph(name, INK)(stack));
    return stack;
  };
}

/**
 * The key is the file's name and the value is the icon's name for readGlyph. The two often differ,
 * so change the value to swap a drawing and the key to move the file.
 */
const OVER_VIDEO: Record<string, string> = {
  close: 'close',
  'left-arrow': 'chevron-back',
  'right-arrow': 'chevron-forward',
  edit: 'create',
  mode: 'videocam',
  dashboard: 'speedometer',
  'create-live': 'add-circle',
  'live-home': 'home',
  'live-mask': 'happy',
  'live-end': 'power',
  'live-gift': 'gift',
  'live-like': 'heart',
  'live-more': 'ellipsis-horizontal',
  'live-beauty': 'sparkles',
  'live-effects': 'color-wand',
  'live-request': 'person-add',
  'live-disconnect': 'unlink',
  'live-dashboard': 'pulse',
  'network-good': 'cellular',
  'mute-mic': 'mic',
  'start-camera': 'videocam-off',
  flip: 'camera-reverse',
  'flip-b': 'sync',
  mirror: 'contrast',
  'link-host': 'link',
  'link-guest': 'people',
};

/**
 * Read the same way as OVER_VIDEO, but drawn by onSheet. Keys of all the tables end up in one
 * folder, so a name may stand in one table alone.
 */
const ON_SHEET: Record<string, string> = {
  'back-black': 'arrow-back',
  logout: 'log-out',
  'kick-out-room': 'exit',
  'mute-speak': 'chatbubble-ellipses',
};

/**
 * Shrinks a glyph to sit inside a medallion with a rim left round it; icons given 0.94 fill more
 * of it than the default 0.86.
 */
const symbol =
  (name: string, colours: readonly Stop[], scale = 0.86): Thing =>
  (stack) => {
    stack.group(`scale(${scale})`, () => glyph(name, colours)(stack));
  };

/**
 * Each key names the file, and its pair gives the medallion's tones and the thing laid on it.
 * Paper things go in as they are, line icons through symbol, and the egg through a group of its
 * own that enlarges it.
 */
const EFFECTS: Record<string, readonly [MedallionTones, Thing]> = {
  beauty: [MEDALLION.rose, symbol('sparkles', ['#FF8FC0', '#D83A88'])],
  whiteness: [MEDALLION.gold, moon],
  smooth: [MEDALLION.blue, symbol('water', ['#8FD0FF', '#4A7BE0'], 0.94)],
  'live-ruddy': [MEDALLION.rose, flower],
  'no-effect': [MEDALLION.lilac, symbol('ban-outline', ['#B9A0EE', '#8D6BD0'])],
  'sound-effect': [MEDALLION.violet, symbol('musical-notes', ['#B566FF', '#6A22CC'])],
  'voice-wild': [MEDALLION.coral, symbol('balloon', ['#FF8468', '#D8405A'], 0.94)],
  'voice-loli': [MEDALLION.rose, symbol('ice-cream', ['#FF9CCB', '#D83A88'], 0.94)],
  'voice-uncle': [MEDALLION.blue, symbol('glasses', ['#6F8BFF', '#3B3FB8'], 0.94)],
  'voice-ghost': [MEDALLION.mint, symbol('leaf', ['#6CD2B4', '#0F7868'])],
  'lucky-egg': [MEDALLION.violet, (stack) => stack.group('scale(1.2)', () => luckyEgg(stack))],
  'reverb-ktv': [MEDALLION.violet, microphone],
  'reverb-metal': [MEDALLION.gold, symbol('notifications', ['#FFB93A', '#D8741A'])],
  'reverb-bass': [MEDALLION.night, symbol('radio', ['#FFFFFF', '#E6D0FF'])],
  'star-wish': [MEDALLION.night, goldStar],
  'reverb-bright': [MEDALLION.coral, symbol('megaphone', ['#FF9A5A', '#D8405A'])],
};

/**
 * The points run round the heart from the tip at the bottom, y 44, to the notch at y -20 and back.
 * The asterisks stand at these two sharp places.
 */
const HEART = '0,44* -40,8 -46,-16 -30,-36 -10,-34 0,-20* 10,-34 30,-36 46,-16 40,8';

const heart =
  (light: string, deep: string, turn = 0): Thing =>
  (stack) => {
    // The turn comes before the scale, so the outer heart and the smaller one inside it lean
    // alike. The sparkle is placed apart from this and stays upright.
    const shape = (scale: number) => outline(place(rotate(HEART, turn), 0, 0, scale));
    cut(stack, shape(1), [light, deep], { grow: 4, lift: 4, seepColour: '#FFF3E4' });
    // The same colour twice makes a flat inner heart, set off from the shaded one below by its
    // edge and lift.
    cut(stack, shape(0.66), [light, light], { lift: 2, edge: 0.9 });
    gild(stack, sparkle(-2, -4, 15), { lift: 1 });
  };

/**
 * The order matters: a row's index goes into its file name, gift_heart0 to gift_heart8, and picks
 * its tilt. Add new rows at the end, or the later hearts change names.
 */
const HEARTS = [
  ['#FF9CCB', '#E0407E'],
  ['#FFB37A', '#F0524A'],
  ['#FFD868', '#EE8218'],
  ['#C6F5D2', '#2E9C7E'],
  ['#9FE3FF', '#3E8BE0'],
  ['#9FB8FF', '#4A5BD8'],
  ['#D3A6FF', '#7426E0'],
  ['#FF8FA8', '#C9243F'],
  ['#FFC9F2', '#C23AB8'],
] as const;

/** The halves of the bar are stretched: no edge at their ends. */
function barHalf(light: string, deep: string, isLeft: boolean): () => PaperStack {
  return () => {
    const stack = new PaperStack(240, 45, { backdrop: true, grain: 0 });
    // Swapping the ends mirrors the gradient. The left half runs from deep at 0 to light at 240,
    // the right from light at 0 to deep at 240, so the light ends meet in the middle.
    const [from, to] = isLeft ? [0, 240] : [240, 0];
    // The sheet runs 8 units past the frame on each side, from -8 to 248 and from -8 to 53, which
    // keeps its own edges out of the picture.
    stack.sheet(roundedBox(-8, -8, 256, 61, 0), {
      fill: stack.linear(from, 0, to, 0, [deep, light]),
      lift: 0,
    });
    // Only 4 of the 12 units show, from y 0 to 4, and the strip below likewise shows from 41 to
    // 45: two thin foil lines along the bar.
    stack.raw(`<rect x="-8" y="-8" width="256" height="12" fill="${stack.foil(0, 0, 120)}"/>`);
    stack.raw(`<rect x="-8" y="41" width="256" height="12" fill="${stack.foil(0, 0, 120)}"/>`);
    // A pale gloss just under the upper foil line, from y 5 to 17.
    stack.raw('<rect x="-8" y="5" width="256" height="12" fill="#fff" opacity="0.22"/>');
    return stack;
  };
}

function timePlate(): PaperStack {
  const stack = new PaperStack(270, 84, { grain: 0.08 });
  const plate = outline('14,8* 256,8* 222,74* 48,74*');
  // The foil goes down first and grows by 5, so the violet plate laid over the same outline leaves
  // a gold rim.
  gild(stack, plate, { grow: 5, lift: 3 });
  cut(stack, plate, ['#5B21B6', '#2B0C55'], { lift: 0, edge: 0.4 });
  return stack;
}

/** Where the two sides meet: a blade of light, and round it a glow and dots. */
function marker(): PaperStack {
  const stack = new PaperStack(60, 150, {
    grain: 0,
    halo: { colour: '#FFF1B8', opacity: 0.9, blur: 7, drop: 0 },
  });
  // The blade stops 12 units short of the top and bottom, and the same at the sides, so the halo
  // has room to fade.
  cut(stack, outline('30,12* 42,75 30,138* 18,75'), ['#FFFFFF', '#FFE9A0', '#FFFFFF'], { lift: 0 });
  return stack;
}

function markerGlow(): PaperStack {
  const stack = new PaperStack(150, 150, { grain: 0, halo: null });
  // The stops fade to nothing at radius 74, one unit inside the frame of 150, so the glow ends
  // without a visible edge.
  stack.press(circle(75, 75, 74), {
    fill: stack.radial(75, 75, 74, [
      ['#FFFFFF', 0, 0.95],
      ['#FFE9A0', 0.3, 0.6],
      ['#FFB86B', 0.65, 0.16],
      ['#FFB86B', 1, 0],
    ]),
    dent: 0,
    silhouette: true,
  });
  return stack;
}

function spark(): PaperStack {
  const stack = new PaperStack(32, 32, {
    grain: 0,
    halo: { colour: '#FFE08A', opacity: 1, blur: 4, drop: 0 },
  });
  // A dot of radius 6 in the middle of 32 leaves 10 units round it for the glow.
  stack.press(circle(16, 16, 6), { fill: '#FFFFFF', dent: 0, silhouette: true });
  return stack;
}

/** Three seats a side, the best giver's nearest to the middle. Their middles stay open for the givers' faces. */
function seats(): PaperStack {
  const stack = new PaperStack(1125, 133, {
    grain: 0,
    halo: { colour: '#16062E', opacity: 0.45, blur: 6, drop: 3 },
  });
  // The right side mirrors the left about the middle of 1125: 360 and 765, 228 and 897, 102 and
  // 1023 each add up to 1125. Move seats in pairs.
  for (const [x, size, colours] of [
    [360, 100, ['#FF9CCB', '#E0407E']],
    [228, 88, ['#FF9CCB', '#E0407E']],
    [102, 88, ['#FF9CCB', '#E0407E']],
    [765, 100, ['#9FB8FF', '#4A5BD8']],
    [897, 88, ['#9FB8FF', '#4A5BD8']],
    [1023, 88, ['#9FB8FF', '#4A5BD8']],
  ] as const) {
    const y = 83;
    // The size doubles as the mark of the first seat, so changing 100 in the rows without changing
    // it here would drop the crown and the inner line.
    const isFirst = size === 100;
    // The crown comes before the seat so that its foot is tucked behind: the foot is at y 36, and
    // the seat's top at 83 - 50 = 33.
    if (isFirst)
      gild(stack, outline(place('-26,0* -32,-22* -15,-12 0,-32* 15,-12 32,-22* 26,0*', x, 36)), {
        lift: 2,
        grow: 1,
      });
    cut(stack, circle(x, y, size / 2), ['#3B1A78', '#2B0C55'], { lift: 2 });
    // Two circles in one path make a ring 9 units wide. The pressed line of a first seat runs
    // along its middle, at 50 - 4.5 = 45.5.
    cut(stack, circle(x, y, size / 2) + circle(x, y, size / 2 - 9), colours, { lift: 2 });
    if (isFirst) stack.press(circle(x, y, size / 2 - 4.5), { width: 2 });
  }
  return stack;
}

type Draw = (stack: PaperStack) => void;

function emblem(draw: Draw): () => PaperStack {
  return () => {
    const stack = new PaperStack(480, 300, {
      grain: 0.08,
      halo: { colour: '#16062E', opacity: 0.5, blur: 9, drop: 5 },
    });
    // The origin becomes the centre of the emblem, so a Draw works from -240 to 240 across and
    // from -150 to 150 down.
    stack.group('translate(240 150)', () => draw(stack));
    return stack;
  };
}

/**
 * A sign of 1 gives the right wing and -1 the left. A positive lift raises the upper edge, as y
 * grows downwards: with 16 the point at -96 goes to -112, with -8 it sinks to -88.
 */
const wing = (stack: PaperStack, sign: 1 | -1, colours: readonly [string, string], lift = 0): void => {
  const side = (shape: string) =>
    outline(place(shape, 0, 0).map(([x, y, corner]) => [x * sign, y, corner] as const));
  cut(
    stack,
    side(`30,${-60 - lift}* 210,${-96 - lift} 190,-40* 214,-34 176,8* 194,16 128,54* 30,62*`),
    colours,
    { lift: 6 },
  );
  cut(
    stack,
    side(`30,${-36 - lift}* 160,${-62 - lift} 144,-20* 156,-14 124,18* 30,40*`),
    [colours[0], colours[0]],
    { lift: 4 },
  );
};

const lampStar = (stack: PaperStack, radius: number): void => {
  gild(stack, star(0, 0, radius), { grow: 10, lift: 8 });
  cut(stack, star(0, 0, radius), ['#FFFFFF', '#FFE28A'], { grow: 0, lift: 3 });
};

/** Two sides fly at each other, and their lamp flares up between them. */
const battleStart: Draw = (stack) => {
  wing(stack, -1, ['#FF9CCB', '#D83A88']);
  wing(stack, 1, ['#9FB8FF', '#4A5BD8']);
  // The star must follow the wings, since it hides their roots at x 30 and -30; even between its
  // points it reaches about 128 × 0.62 = 79.
  gild(stack, star(0, 0, 128, { points: 10, inner: 0.62 }), { lift: 7, grow: 3 });
  cut(stack, star(0, 0, 102, { points: 10, inner: 0.66 }), ['#FFE9A0', '#FF9A5A'], { lift: 3, grow: 2 });
  cut(stack, outline('14,-84* -42,14* -4,14* -16,86* 44,-20* 6,-20*'), ['#FFFFFF', '#FFE9C8'], {
    grow: 5,
    lift: 6,
  });
};

const victory: Draw = (stack) => {
  wing(stack, -1, ['#FFE28A', '#EE8218'], 16);
  wing(stack, 1, ['#FFE28A', '#EE8218'], 16);
  // Drawn over the wings to cover the gap between their roots, with a paler disc on it as the
  // ground for the star.
  cut(stack, circle(0, 0, 98), ['#B566FF', '#5F1FC2'], { lift: 8 });
  cut(stack, circle(0, 0, 82), ['#D9B8FF', '#9A5CF0'], { lift: 2 });
  lampStar(stack, 62);
};

const defeat: Draw = (stack) => {
  cut(stack, circle(0, -16, 92), ['#8FA4E8', '#3B3FB8'], { lift: 7 });
  stack.group('translate(0 -24) scale(1.3)', () => moon(stack));
  // The cloud goes last so that it lies in front of the disc's foot and the moon seems to sink
  // behind it.
  cloud(
    stack,
    [
      [-120, 60, 34],
      [-66, 42, 46],
      [0, 54, 40],
      [62, 40, 48],
      [122, 60, 34],
    ],
    96,
    {},
  );
};

const draw: Draw = (stack) => {
  wing(stack, -1, ['#FF9CCB', '#D83A88'], -8);
  wing(stack, 1, ['#9FB8FF', '#4A5BD8'], -8);
  cut(stack, circle(0, 0, 78), ['#D9B8FF', '#7426E0'], { lift: 4 });
  // An outer and an inner circle in one path, for a band 24 units wide.
  const ring = (x: number) => circle(x, 0, 70) + circle(x, 0, 46);
  cut(stack, ring(-38), ['#FFC9DE', '#E0407E'], { lift: 6 });
  gild(stack, ring(38), { lift: 5 });
  // The left ring is drawn again over the gold one, but only within the upper left quarter, x -70
  // to 0 and y -80 to 0. There it passes over the gold and below it stays under, so the two rings
  // look linked.
  stack.within(roundedBox(-70, -80, 70, 80, 0), () =>
    cut(stack, ring(-38), ['#FFC9DE', '#E0407E'], { lift: 4 }),
  );
};

const live = (name: string) => `live/${name}.webp`;
/**
 * Inside this function draw means the parameter, not the emblem's Draw of the same name above.
 */
const small = (name: string, draw: () => PaperStack): Picture => ({ file: live(name), width: 96, draw });

/**
 * Entries with a table behind them are spread in; the rest are written out because they need their
 * own size or colours. The hearts' tilt repeats every three rows: index 0, 1, 2 gives -8, 0 and 8
 * degrees.
 */
export const liveKit: Picture[] = [
  small('rtc-logo', badge(MEDALLION.violet, liveScreen, 1)),
  ...Object.entries(OVER_VIDEO).map(([name, icon]) => small(name, overVideo(icon))),
  // Stands beside a name, 12 points high.
  small('unmute-mic', overVideo('mic-off', ['#FFB3BD', '#FF6478'], 1.24)),
  small('hangup', overVideo('call', RED)),
  ...Object.entries(ON_SHEET).map(([name, icon]) => small(name, onSheet(icon))),
  ...Object.entries(EFFECTS).map(
    ([name, [tones, thing]]): Picture => ({
      file: live(name),
      width: 144,
      draw: badge(tones, thing, 0.98),
    }),
  ),
  ...HEARTS.map(([light, deep], index) =>
    small(`gift_heart${index}`, object(heart(light, deep, (index % 3) * 8 - 8))),
  ),
  { file: live('like-float-heart'), width: 128, draw: object(heart('#FFA9CF', '#E0407E')) },
  // In place of the host's picture, on everybody's screen: it has no words.
  {
    file: live('camera-off'),
    draw: lit(
      {
        width: 360,
        height: 640,
        x: 180,
        y: 270,
        radius: 104,
        stars: '52,92,10 306,70,13 322,420,8 40,440,7 92,520,9 290,560,7',
      },
      ['#1B1466', '#7C92FA'],
      moon,
    ),
  },
  { file: live('battle/bar-left'), draw: barHalf('#FF9CCB', '#E0407E', true) },
  { file: live('battle/bar-right'), draw: barHalf('#9FB8FF', '#4A5BD8', false) },
  { file: live('battle/time-plate'), draw: timePlate },
  { file: live('battle/marker'), draw: marker },
  { file: live('battle/marker-glow'), draw: markerGlow },
  { file: live('battle/spark'), draw: spark },
  { file: live('battle/seats'), draw: seats },
  { file: live('battle/start'), draw: emblem(battleStart) },
  { file: live('battle/victory'), draw: emblem(victory) },
  { file: live('battle/defeat'), draw: emblem(defeat) },
  { file: live('battle/draw'), draw: emblem(draw) },
];
