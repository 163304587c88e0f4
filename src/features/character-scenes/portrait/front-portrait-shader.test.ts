import { expect, it } from 'vitest';
import { paint, pixelsOf } from '../testing/paint';
import { createFrontPortraitShader } from './front-portrait-shader';

// A head of 320 x 320 whose eyes lie at (100, 200) and (220, 200).
const source = (enabled: string) => `
uniform shader artwork;
uniform shader eyelids;
uniform float2 gaze;
uniform float openness;
${createFrontPortraitShader({
  rect: [0, 0, 320, 320],
  eyes: [
    [100, 200, 25, 16, 0.1],
    [220, 200, 25, 16, -0.1],
  ],
  enabled,
})}
half4 main(float2 p) { return headReference(p); }`;

const EYE = [100, 200] as const;
const CHEEK = [160, 280] as const;

async function colourAt([x, y]: readonly [number, number], openness: number, enabled = 'true') {
  const image = await paint({
    source: source(enabled),
    pictures: [
      { of: '#00FF00', outside: 'nothing' },
      { of: '#FF0000', outside: 'edge' },
    ],
    uniforms: { gaze: [1, 1], openness },
    width: 320,
    height: 320,
  });
  const start = (y * 320 + x) * 4;
  return [...pixelsOf(image).slice(start, start + 3)];
}

it('covers the eyes with the lids when they are shut, and nothing else', async () => {
  expect(await colourAt(EYE, 0)).toEqual([255, 0, 0]);
  expect(await colourAt(CHEEK, 0)).toEqual([0, 255, 0]);
  expect(await colourAt(EYE, 1)).toEqual([0, 255, 0]);
  expect(await colourAt(EYE, 0, 'openness > 2.0')).toEqual([0, 255, 0]);
});
