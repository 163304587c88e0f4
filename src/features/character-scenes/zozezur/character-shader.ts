import { DRAWN_EYES, IN_ELLIPSE } from '../living/drawn-eyes';

// For a figure of which no picture with closed eyes is known. Places are pixels of a picture of 1001 x 1200, whose eyes
// lie where the scene's own character has hers.
export const ZOZEZUR_CHARACTER_SOURCE = `
uniform shader artwork;
uniform float time;
uniform float motion;
uniform float2 gaze;
uniform float openness;

${IN_ELLIPSE}
${DRAWN_EYES}

half4 main(float2 q) {
  float2 p = q * 1001.0 / 400.0;
  p.y += motion * 2.5 * sin(1.05 * time) * (1.0 - smoothstep(800.0, 1160.0, p.y));
  if (p.y > 190.0 && p.y < 305.0) {
    if (p.x > 440.0 && p.x < 530.0) return drawnEye(p, float2(485.0, 237.0), float2(485.0, 237.0), 33.0, 0.15);
    if (p.x > 532.0 && p.x < 618.0) return drawnEye(p, float2(575.0, 254.0), float2(575.0, 254.0), 31.0, -0.18);
  }
  return artwork.eval(p);
}
`;
