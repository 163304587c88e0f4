import { expect, it } from 'vitest';
import { LIGHT_BACKGROUND_SHADER } from '../light/background-shader';
import { LIGHT_CHARACTER_SHADER } from '../light/character-shader';
import { RAZ_BACKGROUND_SOURCE } from '../raz/background-shader';
import { RAZ_CHARACTER_SOURCE, RAZ_EYES_SOURCE } from '../raz/character-shader';
import { RAZ_INCENSE_SOURCE } from '../raz/incense-shader';
import { TAROT_CHARACTER_SOURCE } from '../tarot/character-shader';
import { ZIZUDUVA_LAYERED_SOURCE } from '../zizuduva/figure-shader';
import { ZIZUDUVA_BACKGROUND_SOURCE } from '../zizuduva/gate-shader';
import { ZIZUDUVA_JADE_SOURCE } from '../zizuduva/jade-shader';
import { ZOZEZUR_CHARACTER_SOURCE } from '../zozezur/character-shader';
import { ZOZEZUR_ORRERY_SOURCE } from '../zozezur/orrery-shader';
import { ZOZEZUR_EYES_SOURCE, ZOZEZUR_REFINED_CHARACTER_SOURCE } from '../zozezur/refined-character-shader';
import { differenceOf, paint, type Uniforms } from './paint';

const AT_REST = { time: 7.3, motion: 0, gaze: [0, 0], openness: 1 };
const NO_TOUCH = { touchPoint: [188, 365], touchStrength: 0 };
const JADE = 'mascot/zizuduva-scene';
const GREEN = 'mascot/raz-scene';
const SKY = 'mascot/zozezur-scene';

const RAZ = {
  pictures: [`${GREEN}/character.webp`, `${GREEN}/head-blink.webp`],
  size: [375, 450],
  scale: [1000 / 375, 1000 / 375],
};
const ZOZEZUR = {
  pictures: [`${SKY}/character.webp`, `${SKY}/head-blink.webp`],
  uniforms: {},
  size: [352, 552],
  scale: [3, 3],
};

it.each([
  {
    of: 'the ribbons of light',
    source: LIGHT_BACKGROUND_SHADER,
    pictures: ['mascot/light-scene/background.webp'],
    uniforms: { ...NO_TOUCH, sourceSize: [750, 1624] },
    size: [375, 811],
    scale: [2, 1624 / 811],
  },
  {
    of: 'the house character',
    source: LIGHT_CHARACTER_SHADER,
    pictures: ['mascot/light-scene/character.webp'],
    uniforms: NO_TOUCH,
    size: [325, 390],
    scale: [1000 / 325, 1000 / 325],
  },
  {
    of: 'the moon gate',
    source: ZIZUDUVA_BACKGROUND_SOURCE,
    pictures: [`${JADE}/background.webp`],
    uniforms: { sourceSize: [750, 1624], upgraded: 1 },
    size: [375, 812],
    scale: [2, 2],
  },
  {
    of: 'Zizuduva',
    source: ZIZUDUVA_LAYERED_SOURCE,
    pictures: [`${JADE}/character.webp`, `${JADE}/head-portrait.webp`, `${JADE}/head-blink.webp`],
    uniforms: { sourceSize: [1071, 1608], portraitSize: [384, 384], blinkSize: [224, 100] },
    size: [357, 536],
    scale: [3, 3],
    // Her face comes from a file of its own, compressed apart.
    tolerance: 48,
  },
  {
    of: 'the jade slips',
    source: ZIZUDUVA_JADE_SOURCE,
    pictures: [`${JADE}/jade-slips.webp`],
    uniforms: { sourceSize: [355, 355], atlas: 0, upgraded: 1 },
    size: [180, 180],
    scale: [355 / 130, 355 / 130],
    from: [25, 15],
  },
  {
    of: 'the drifting clouds',
    source: RAZ_BACKGROUND_SOURCE,
    pictures: [`${GREEN}/background.webp`],
    uniforms: { sourceSize: [750, 1624] },
    size: [375, 812],
    scale: [2, 2],
  },
  {
    of: 'the incense',
    source: RAZ_INCENSE_SOURCE,
    pictures: [`${GREEN}/incense.webp`],
    uniforms: { sourceSize: [261, 426] },
    size: [66, 108],
    scale: [261 / 66, 426 / 108],
  },
  { of: 'Raz', source: RAZ_CHARACTER_SOURCE, uniforms: { refined: 1, pageProgress: 0 }, ...RAZ },
  { of: 'the eyes of Raz', source: RAZ_EYES_SOURCE, uniforms: { refined: 1, pageProgress: 0 }, ...RAZ },
  {
    of: 'the eyes of Raz without lids',
    source: RAZ_EYES_SOURCE,
    uniforms: { refined: 0, pageProgress: 0 },
    ...RAZ,
  },
  { of: 'Zozezur', source: ZOZEZUR_REFINED_CHARACTER_SOURCE, ...ZOZEZUR },
  { of: 'the eyes of Zozezur', source: ZOZEZUR_EYES_SOURCE, ...ZOZEZUR },
  {
    of: 'another character in place of Zozezur',
    source: ZOZEZUR_CHARACTER_SOURCE,
    pictures: [`${SKY}/character.webp`],
    uniforms: {},
    size: [400, 480],
    scale: [1001 / 400, 1001 / 400],
  },
  {
    of: 'the card reader',
    source: TAROT_CHARACTER_SOURCE,
    pictures: ['tarot/magic-scene/rivu.webp', 'tarot/magic-scene/head-blink.webp'],
    uniforms: { eyelidsEnabled: 1, hair: [0, 0], orbAngle: 0 },
    size: [325, 390],
    scale: [1000 / 325, 1000 / 325],
  },
  {
    of: 'the orrery',
    source: ZOZEZUR_ORRERY_SOURCE,
    pictures: [`${SKY}/orrery.webp`],
    uniforms: { sourceSize: [346, 353] },
    size: [160, 160],
    scale: [346 / 124, 346 / 124],
    from: [18, 80 - (353 / 2) * (124 / 346)],
  },
])('shows $of as painted while nothing moves', async (layer) => {
  const { source, pictures, uniforms, scale, from = [0, 0], tolerance = 2 } = layer;
  const [width, height] = layer.size as [number, number];
  const drawing = {
    width,
    height,
    pictures: pictures.map((of, index) => ({
      of,
      outside: index ? ('edge' as const) : ('nothing' as const),
    })),
  };
  const moving = await paint({ ...drawing, source, uniforms: { ...AT_REST, ...(uniforms as Uniforms) } });
  const plain = await paint({
    ...drawing,
    pictures: drawing.pictures.slice(0, 1),
    source: `
      uniform shader picture;
      uniform float2 from;
      uniform float2 scale;
      half4 main(float2 p) { return picture.eval((p - from) * scale); }`,
    uniforms: { from, scale },
  });
  expect(differenceOf(moving, plain)).toBeLessThanOrEqual(tolerance);
});
