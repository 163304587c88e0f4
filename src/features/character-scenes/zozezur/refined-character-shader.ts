/*
 * Puts together two shaders for the scene's own character, one for the whole figure and one for
 * the eyes drawn over it. Both send a place through the same moved function before they read a
 * picture, so the eyes stay on the head while she breathes. Both also scale by 3, from units of
 * her box to pixels: a height of 552 becomes 1656.
 */
import { createFrontPortraitShader } from '../portrait/front-portrait-shader';

const PORTRAIT_EYES = createFrontPortraitShader({
  rect: [180, 0, 660, 520],
  eyes: [
    [142.54545, 176.61538, 19.39394, 16.61538, 0.19038],
    [194.42424, 188.92308, 17.93939, 16, -0.22846],
  ],
  enabled: 'true',
  sourceMapped: true,
});

/**
 * Shared by both shaders, so one set of uniforms and pictures fits either. The order of the two
 * pictures must match the list the scene passes: the figure first, then the closed eyes. The
 * figure's shader declares the eyelids without reading them.
 */
const INPUTS = `
uniform shader artwork;
uniform shader eyelids;
uniform float time;
uniform float motion;
uniform float2 gaze;
uniform float openness;
`;

// She breathes, and the tip of the cap and the cape sway. Places are pixels of the picture, which is 1056 x 1656.
const BODY = `
float atHand(float2 p, float2 centre, float2 radii) {
  return 1.0 - smoothstep(0.7, 1.0, length((p - centre) / radii));
}

float2 moved(float2 p) {
  p.y += motion * 2.5 * sin(1.05 * time) * (1.0 - smoothstep(1200.0, 1610.0, p.y));
  float2 breathing = p;
  if (p.y < 490.0 && p.x > 180.0 && p.x < 840.0)
    p.x -= motion * 2.5 * sin(1.05 * time + 0.012 * p.y) * (1.0 - smoothstep(210.0, 260.0, p.y));
  float cape = smoothstep(625.0, 820.0, p.y) * (1.0 - smoothstep(1150.0, 1250.0, p.y))
    * (1.0 - smoothstep(350.0, 470.0, p.x));
  p.x -= motion * 9.0 * sin(0.81 * time - 0.009 * p.y) * cape;
  float hands = max(
    atHand(breathing, float2(620.0, 535.0), float2(120.0, 130.0)),
    atHand(breathing, float2(850.0, 655.0), float2(155.0, 100.0)));
  return p + hands * (breathing - p);
}
`;

/** The whole figure. Her eyes are drawn over it. */
export const ZOZEZUR_REFINED_CHARACTER_SOURCE = `
${INPUTS}
${BODY}

half4 main(float2 q) {
  return artwork.eval(moved(q * 3.0));
}
`;

/**
 * The inputs come first because the portrait code and the movement use them, and main stands last
 * because it calls both. headReference comes from the portrait code.
 */
export const ZOZEZUR_EYES_SOURCE = `
${INPUTS}
${PORTRAIT_EYES}
${BODY}

half4 main(float2 q) {
  return headReference(moved(q * 3.0));
}
`;
