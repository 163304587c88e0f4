/*
 * Builds the shader text for the tarot character. `main` multiplies a place by 3.0769, so that 325
 * becomes pixel 1000, shifts it by `moveHair`, and returns clear colour outside the picture. It
 * then draws an eye or goes on to `spinningOrb`. That function mixes in a copy turned about (500,
 * 675), fading out between 68 and 90 pixels from there. Where either sample has clearly more red
 * than blue the still one wins, so warm-coloured hands don't turn with the orb. With `hair.x` at
 * 10, the middle of the left lock at y 690 moves 10 pixels right and 0.6 down.
 */
import { createFrontPortraitShader } from '../portrait/front-portrait-shader';

/**
 * `enabled` is a condition in the shader's own language, the counterpart of the `eyelidsEnabled <
 * 0.5` test in `main`. `LivingTarotScene` sets that uniform to 0 or 1, so the eyes are moved
 * either by this code or by `eye`, not by both. The text has to stand after the uniforms, because
 * it names one of them, and before `spinningOrb` and `eye`, because they call `headReference`.
 */
const PORTRAIT_EYES = createFrontPortraitShader({
  rect: [0, 0, 1000, 650],
  eyes: [
    [134.71667, 202.33333, 16.31667, 15.83333, 0.6],
    [191.68333, 197.90833, 16.31667, 15.83333, -0.6],
  ],
  enabled: 'eyelidsEnabled>0.5',
  sourceMapped: true,
});

// Her front locks swing, and the orb turns under hands that rest. Places are pixels of the picture, which is
// 1000 x 1200.
export const TAROT_CHARACTER_SOURCE = `
uniform shader artwork;
uniform shader eyelids;
uniform float eyelidsEnabled;
uniform float2 gaze;
uniform float2 hair;
uniform float openness;
uniform float orbAngle;

const float2 ORB = float2(500.0, 675.0);

${PORTRAIT_EYES}

float2 moveHair(float2 p) {
  if (p.y < 490.0 || p.y > 735.0) return p;
  float along = smoothstep(490.0, 690.0, p.y);
  float left = 1.0 - smoothstep(10.0, 40.0, abs(p.x - (355.0 - 7.0 * along)));
  float right = 1.0 - smoothstep(10.0, 40.0, abs(p.x - (666.0 - 4.0 * along)));
  float free = smoothstep(490.0, 560.0, p.y) * (1.0 - smoothstep(690.0, 735.0, p.y));
  float aside = (hair.x * left + hair.y * right) * free;
  return p - float2(aside, 0.06 * abs(aside));
}

float warmth(half4 colour) {
  return smoothstep(0.025, 0.12, float(colour.r - colour.b));
}

half4 spinningOrb(float2 p) {
  half4 still = headReference(p);
  float2 d = p - ORB;
  float inOrb = 1.0 - smoothstep(68.0, 90.0, length(d));
  if (inOrb == 0.0 || orbAngle == 0.0) return still;
  float2 turned = float2(cos(orbAngle) * d.x + sin(orbAngle) * d.y, cos(orbAngle) * d.y - sin(orbAngle) * d.x);
  half4 spun = artwork.eval(ORB + turned);
  float hands = max(warmth(still), warmth(spun));
  return mix(still, spun, half(inOrb * (1.0 - hands)));
}

// For a face of which no picture with closed eyes is at hand: skin from above the eye slides down.
half4 eye(float2 p, float2 centre, float slope) {
  float across = (p.x - centre.x) / 51.0;
  float arch = sqrt(max(0.0, 1.0 - across * across));
  float axis = centre.y + slope * (p.x - centre.x);
  float upper = axis - 29.0 * arch;
  float lower = axis + 37.0 * arch;
  float inside = smoothstep(0.0, 18.0, p.y - upper) * smoothstep(0.0, 18.0, lower - p.y)
    * (1.0 - smoothstep(0.58, 1.0, abs(across)));
  half4 looking = headReference(p - inside * float2(7.0, 4.0) * gaze);

  float closed = 1.0 - openness;
  if (closed < 0.001) return looking;
  float edge = mix(upper, lower + 4.0, closed);
  half4 skin = mix(
    artwork.eval(float2(p.x, centre.y - 48.0)),
    artwork.eval(float2(p.x, centre.y + 55.0)),
    0.35);
  half4 lid = mix(skin, looking, half(smoothstep(edge - 0.8, edge + 1.2, p.y)));
  float cover = smoothstep(upper - 18.0, upper - 12.0, p.y) * (1.0 - smoothstep(lower + 1.0, lower + 5.0, p.y))
    * (1.0 - smoothstep(1.0, 1.14, abs(across)));
  return mix(looking, lid, half(cover * smoothstep(0.0, 0.45, closed)));
}

half4 main(float2 q) {
  float2 p = moveHair(q * 3.076923076923077);
  if (p.x < 0.0 || p.y < 0.0 || p.x > 1000.0 || p.y > 1200.0) return half4(0.0);
  if (eyelidsEnabled < 0.5) {
    if (p.x > 350.0 && p.x < 490.0 && p.y > 355.0 && p.y < 467.0) return eye(p, float2(421.0, 411.0), 0.39);
    if (p.x > 529.0 && p.x < 669.0 && p.y > 346.0 && p.y < 458.0) return eye(p, float2(599.0, 402.0), -0.39);
  }
  return spinningOrb(p);
}
`;
