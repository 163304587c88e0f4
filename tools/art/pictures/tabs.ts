import { circle, eachSide, outline, place, roundedBox, sparkle, star, symmetric } from '../paper/geometry.ts';
import { hareHead } from '../paper/hare.ts';
import { PaperStack, type SheetStyle } from '../paper/stack.ts';
import type { Picture } from '../picture.ts';

const SIZE = 192;

interface Tones {
  /** The main sheet, from top to foot. */
  main: readonly [string, string];
  /** The smaller sheet on it. */
  step: readonly [string, string];
  lit: boolean;
}

const RESTING: Tones = { main: ['#8B8796', '#6F6B7B'], step: ['#FFFFFF', '#ECE8F2'], lit: false };
const ACTIVE: Tones = { main: ['#B566FF', '#7426E0'], step: ['#FFFFFF', '#FFE3F0'], lit: true };

type Draw = (
  stack: PaperStack,
  tones: Tones,
  paper: (path: string, tone: 'main' | 'step', more?: SheetStyle) => void,
) => void;

function icon(draw: Draw, tones: Tones): PaperStack {
  const stack = new PaperStack(SIZE, SIZE, { grain: 0, halo: null });
  draw(stack, tones, (path, tone, more) =>
    stack.sheet(path, {
      fill: stack.linear(0, 24, 0, 172, tones[tone]),
      lift: tone === 'main' ? 0 : 3,
      seep: tones.lit ? 0.25 : 0,
      seepColour: '#FFD9F0',
      edgeWidth: 3,
      edge: 0.5,
      ...more,
    }),
  );
  return stack;
}

const lamp = (stack: PaperStack, { lit }: Tones): string => (lit ? stack.foil(60, 60, 70) : '#FFFFFF');

const home: Draw = (stack, tones, paper) => {
  const house = '96,30* 160,84* 160,92* 146,92* 146,162* 96,162*';
  paper(outline(symmetric(house, 96)), 'main', { grow: 10 });
  const light = stack.linear(0, 104, 0, 172, ['#FFFFFF', '#FFD27A']);
  paper(roundedBox(76, 104, 40, 68, 18), 'step', tones.lit ? { fill: light } : {});
};

const party: Draw = (stack, tones, paper) => {
  eachSide((side) =>
    paper(outline(place(side('-8,56* -36,22* -42,27* -20,58*'), 96, 0)), 'main', { grow: 3 }),
  );
  paper(roundedBox(18, 50, 156, 116, 34), 'main');
  paper(outline('82,86* 120,108* 82,130*'), 'step', { grow: 8, fill: lamp(stack, tones) });
};

const talk: Draw = (stack, tones, paper) => {
  const bubble = '96,24 150,38 177,87 150,136 96,150 78,149 42,172* 46,138 16,88 42,38';
  paper(outline(bubble), 'main');
  paper(sparkle(96, 88, 46, { inner: 0.4 }), 'step', { fill: lamp(stack, tones) });
};

const me: Draw = (stack, tones, paper) => {
  paper(outline('96,112 134,120 158,146 162,164* 30,164* 34,146 58,120'), 'main', { grow: 10 });
  paper(circle(96, 60, 42), 'main', { lift: 4 });
  paper(star(96, 146, 16), 'step', { grow: 2, fill: lamp(stack, tones) });
};

/** The round button that opens the talk: the hare's head on a lit violet disc. */
function talkButton(): PaperStack {
  const stack = new PaperStack(360, 360, {
    grain: 0.08,
    halo: { colour: '#5B2A9A', opacity: 0.24, blur: 6, drop: 4 },
  });
  const disc = circle(180, 176, 164);
  stack.sheet(disc, { fill: stack.linear(0, 12, 0, 340, ['#C98BFF', '#7426E0']), lift: 0 });
  stack.sheet(disc, { grow: -12, fill: stack.foil(0, 0, 200), lift: 0, seep: 0 });
  stack.sheet(disc, {
    grow: -15,
    fill: stack.radial(180, 190, 170, ['#FFFFFF', '#FFEFD0', '#F7B9E6', '#A65BFF']),
    lift: 0,
  });
  stack.within(circle(180, 176, 149), () => {
    stack.group('translate(180 224) rotate(4) scale(0.84)', () => hareHead(stack));
  });
  stack.sheet(sparkle(292, 74, 34, { inner: 0.34 }), { fill: stack.foil(260, 40, 70), lift: 4 });
  return stack;
}

const PAIRS = { home, party, ai: talk, me };

export const tabs: Picture[] = [
  ...Object.entries(PAIRS).flatMap(([name, draw]): Picture[] => [
    { file: `tabs/${name}.webp`, width: 96, draw: () => icon(draw, RESTING) },
    { file: `tabs/${name}-active.webp`, width: 96, draw: () => icon(draw, ACTIVE) },
  ]),
  { file: 'tabs/ai-navigation.webp', width: 180, draw: talkButton },
];
