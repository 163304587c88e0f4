/*
 * Builds the gift animations the app draws itself, as Lottie documents turned into strings once,
 * when the module loads. The gift box is written out key by key, while confetti and fireworks are
 * computed by placing pieces on a circle. The confetti effect reuses the box layers and lists its
 * own pieces first, so they fly in front.
 */
import { box, dot, type Layer, lottie, star } from './lottie';

const GOLD = '#FFD868';
const PAPERS = ['#FC65B0', '#8D35FF', '#FFD868', '#6CD2FF', '#FFC9B0', '#39D98A'];
const CENTRE = 200;

const paper = (index: number) => PAPERS[index % PAPERS.length] ?? GOLD;

/**
 * Index 0 lies to the right of the centre and later ones go clockwise, since y grows downwards:
 * around(5, 20, 96) is a quarter turn and gives [200, 296].
 */
const around = (index: number, count: number, reach: number) => {
  const angle = (index / count) * 2 * Math.PI;
  return [CENTRE + Math.cos(angle) * reach, CENTRE + Math.sin(angle) * reach];
};

/** The lid jumps, and a star rises out of the box. */
const giftBox: Layer[] = [
  {
    shapes: [box(GOLD, [-14, -22, 28, 44], 4), box('#FC65B0', [-96, -22, 192, 44])],
    position: { 0: [200, 196], 14: [200, 206], 28: [200, 96], 60: [200, 84] },
    degrees: { 14: [0], 28: [-14], 60: [-10] },
  },
  {
    shapes: [box(GOLD, [-14, -60, 28, 120], 4), box('#8D35FF', [-84, -60, 168, 120])],
    position: [200, 274],
    scale: { 0: [100, 100], 14: [106, 92], 24: [98, 104], 34: [100, 100] },
  },
  {
    shapes: [star(GOLD, 46)],
    position: { 16: [200, 250], 44: [200, 158] },
    scale: { 16: [20, 20], 44: [100, 100] },
    opacity: { 12: [0], 20: [100] },
    degrees: { 16: [-60], 60: [0] },
  },
];

/**
 * Pieces stay invisible up to frame 16, hidden while the lid is still shut. Their reach cycles
 * through 120, 142, 164 and 186, so the ring looks uneven.
 */
const confetti = Array.from({ length: 18 }, (_, index): Layer => {
  const [x = CENTRE, y = CENTRE] = around(index, 18, 120 + (index % 4) * 22);
  return {
    shapes: [box(paper(index), [-7, -4, 14, 8], 2)],
    position: { 18: [200, 220], 42: [x, y - 40], 78: [x, y + 60] },
    degrees: { 18: [0], 78: [index * 70] },
    opacity: { 16: [0], 20: [100], 62: [100], 78: [0] },
  };
});

/**
 * Offsets from the centre, and the first frame. The last burst fades out at 32 + 38 = 70, within
 * the 76 frames of the document.
 */
const BURSTS = [
  { x: 0, y: 0, start: 0 },
  { x: -110, y: -70, start: 18 },
  { x: 100, y: -90, start: 32 },
];

const fireworks = BURSTS.flatMap(({ x, y, start }, burst) =>
  Array.from({ length: 20 }, (_, index): Layer => {
    const [endX = CENTRE, endY = CENTRE] = around(index, 20, index % 2 ? 96 : 62);
    return {
      shapes: [dot(paper(index + burst), index % 2 ? 9 : 13)],
      position: { [start]: [CENTRE + x, CENTRE + y], [start + 30]: [endX + x, endY + y + 14] },
      scale: { [start]: [40, 40], [start + 12]: [100, 100], [start + 38]: [10, 10] },
      opacity: { [start]: [0], [start + 3]: [100], [start + 26]: [100], [start + 38]: [0] },
    };
  }),
);

/** Our own animations. */
export const GIFT_EFFECT_ASSETS = [
  { format: 'lottie', id: 'gift-box-simple', label: '基础礼盒', source: lottie(66, giftBox) },
  {
    format: 'lottie',
    id: 'gift-box-confetti',
    label: '礼盒彩纸',
    source: lottie(84, [...confetti, ...giftBox]),
  },
  { format: 'lottie', id: 'fireworks', label: '全屏烟花', source: lottie(76, fireworks) },
] as const;

export type GiftEffectId = (typeof GIFT_EFFECT_ASSETS)[number]['id'];
/**
 * The first entry is the default, so reordering the list changes it.
 */
export const [DEFAULT_GIFT_EFFECT_ASSET] = GIFT_EFFECT_ASSETS;
