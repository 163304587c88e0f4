import { createFrontPortraitShader } from '../portrait/front-portrait-shader';

// Places are pixels of the character's own frame, 1071 x 1608: three for each unit of the stage.
const eyes = createFrontPortraitShader({
  rect: [349, 190, 384, 384],
  eyes: [
    [114.2, 150.6, 32, 20, 0.23],
    [205.8, 157.3, 32, 20, -0.084],
  ],
  enabled: 'true',
  read: {
    artwork: (point) => `portrait.eval((${point} - float2(349.0, 190.0)) * portraitSize / 384.0)`,
    eyelids: 'eyelids.eval((p - float2(429.0, 326.0)) * blinkSize / float2(224.0, 100.0))',
  },
});

/** Zizuduva breathes and leans her head; hair, sleeves and sash follow, and the open hand carries the jade slips. */
export const ZIZUDUVA_LAYERED_SOURCE = `
uniform shader character;
uniform shader portrait;
uniform shader eyelids;
uniform float2 sourceSize;
uniform float2 portraitSize;
uniform float2 blinkSize;
uniform float time;
uniform float motion;
uniform float2 gaze;
uniform float openness;

const float2 FRAME = float2(1071.0, 1608.0);
const float2 NECK = float2(541.0, 600.0);
${eyes}
float region(float2 p, float2 centre, float2 radii) {
  return 1.0 - smoothstep(0.35, 1.0, length((p - centre) / radii));
}

float2 turn(float2 p, float2 pivot, float angle) {
  float2 d = p - pivot;
  return pivot + float2(cos(angle) * d.x + sin(angle) * d.y, cos(angle) * d.y - sin(angle) * d.x);
}

float2 deform(float2 p) {
  p.y += 2.6 * sin(1.05 * time) * (1.0 - smoothstep(1150.0, 1430.0, p.y));

  float hand = region(p, float2(850.0, 715.0), float2(190.0, 170.0));
  p.y += 4.0 * sin(0.8 * time) * hand;

  float lean = 0.011 * sin(0.47 * time) + 0.004 * sin(0.81 * time + 1.0);
  p = turn(p, NECK, lean * (1.0 - smoothstep(490.0, 640.0, p.y)));

  float beads = region(p, float2(682.0, 200.0), float2(40.0, 62.0)) * clamp((p.y - 158.0) / 60.0, 0.0, 1.0);
  p.x += 5.0 * sin(1.6 * time) * beads;

  float leftHair = region(p, float2(335.0, 570.0), float2(120.0, 190.0));
  float rightHair = region(p, float2(715.0, 570.0), float2(110.0, 190.0));
  p.x += 5.5 * sin(0.9 * time + 0.009 * p.y) * leftHair + 5.0 * sin(0.9 * time - 0.9 + 0.009 * p.y) * rightHair;

  float fullSleeve = smoothstep(900.0, 1230.0, p.y) * (1.0 - smoothstep(1290.0, 1400.0, p.y))
    * (1.0 - smoothstep(470.0, 600.0, p.x));
  float openSleeve = smoothstep(860.0, 1080.0, p.y) * (1.0 - smoothstep(1120.0, 1220.0, p.y))
    * smoothstep(680.0, 780.0, p.x);
  p.x += 7.0 * sin(0.78 * time - 0.006 * p.y) * fullSleeve + 8.0 * sin(0.78 * time + 1.2 - 0.006 * p.y) * openSleeve;

  float sash = region(p, float2(545.0, 1350.0), float2(70.0, 130.0)) * smoothstep(1240.0, 1380.0, p.y);
  p.x += 5.0 * sin(1.1 * time) * sash;
  return p;
}

half4 main(float2 q) {
  float2 p = q * 3.0;
  if (motion > 0.0) p = deform(p);
  half4 figure = character.eval(p * sourceSize / FRAME);
  float face = 1.0 - smoothstep(0.8, 1.0, length((p - float2(541.0, 400.0)) / float2(180.0, 175.0)));
  if (face == 0.0) return figure;
  return mix(figure, headReference(p), face);
}
`;

/** Any other character in her place: where its eyes are is unknown, so it breathes and leans to where it looks. */
export const ZIZUDUVA_CHARACTER_SOURCE = `
uniform shader character;
uniform float2 sourceSize;
uniform float time;
uniform float motion;
uniform float2 gaze;
uniform float openness;

half4 main(float2 q) {
  float height = 1.0 - q.y / 468.0;
  q.y += motion * 0.9 * sin(1.05 * time) * height;
  q.x -= motion * (1.4 * sin(0.47 * time) + 2.0 * gaze.x) * height * height;
  return character.eval(q * sourceSize / float2(390.0, 468.0));
}
`;
