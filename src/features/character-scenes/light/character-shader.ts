// Light runs through the strands of the hair and turns outwards over the golden lotus. Places are pixels of the
// character's picture, which is 1000 x 1200.
export const LIGHT_CHARACTER_SHADER = `
uniform shader artwork;
uniform float time;
uniform float motion;
uniform float2 touchPoint;
uniform float touchStrength;

const float2 LOTUS = float2(224.0, 505.0);

float luminance(half4 colour) {
  return dot(colour.rgb, half3(0.2126, 0.7152, 0.0722));
}

float3 iridescence(float phase, float pace) {
  return 0.78 + 0.22 * cos(pace * phase + float3(0.0, 2.1, 4.2));
}

float inEllipse(float2 p, float2 centre, float2 radii, float inner, float outer) {
  return 1.0 - smoothstep(inner, outer, length((p - centre) / radii));
}

half4 main(float2 q) {
  float2 p = q * 1000.0 / 325.0;
  half4 still = artwork.eval(p);
  float a = still.a;
  if (a < 0.001) return still;

  float face = inEllipse(p, float2(555.0, 463.0), float2(190.0, 157.0), 0.98, 1.16);
  float lotusArea = inEllipse(p, LOTUS, float2(220.0, 158.0), 0.86, 1.07);
  float hair = (1.0 - smoothstep(545.0, 605.0, p.y)) * (1.0 - face) * (1.0 - lotusArea) * a;
  float strands = motion * hair * smoothstep(0.35, 0.85, min(still.r, min(still.g, still.b)));

  float gold = smoothstep(0.015, 0.1, still.r - still.b) * smoothstep(0.62, 0.93, still.r);
  float heart = 0.65 * inEllipse(p, LOTUS, float2(82.0, 75.0), 0.4, 1.0);
  float lotus = motion * lotusArea * max(gold, heart) * (1.0 - smoothstep(595.0, 630.0, p.y)) * (1.0 - face);
  if (strands + lotus < 0.004) return still;

  float touch = 0.0;
  if (touchStrength > 0.0) {
    float2 reach = (q + float2(25.0, 202.0) - touchPoint) / 75.0;
    touch = touchStrength * exp(-dot(reach, reach));
  }
  float light = luminance(still);
  float3 colour = float3(still.rgb);
  float glint = 0.0;
  float3 shine = float3(0.0);

  if (strands > 0.0) {
    float phase = 0.017 * p.x + 0.01 * p.y - 0.85 * time + 1.5 * sin(0.014 * p.y - 0.12 * time);
    float wave = 0.5 + 0.5 * sin(phase);
    float2 refraction = float2(13.0 * sin(0.017 * p.y - 0.32 * time), 9.0 * sin(0.014 * p.x + 0.25 * time));
    half4 bent = artwork.eval(p + refraction);
    float isInside = smoothstep(0.94, 0.99, bent.a);
    colour = mix(colour, float3(bent.rgb), 0.55 * strands * isInside);
    float3 tint = iridescence(phase, 0.8);
    colour = mix(colour, tint * (0.42 + 0.58 * light) * a, strands * (0.18 + 0.46 * wave + 0.1 * touch));
    float wave4 = wave * wave * wave * wave;
    float hairGlint = wave4 * wave4 * wave4 * wave4 * strands;
    glint = 0.32 * hairGlint;
    shine = 0.025 * tint * hairGlint;
  }

  if (lotus > 0.0) {
    float2 fromLotus = p - LOTUS;
    float angle = dot(fromLotus, fromLotus) > 0.0 ? atan(fromLotus.y, fromLotus.x) : 0.0;
    float spiral = 0.042 * length(fromLotus) + 2.0 * angle - 0.9 * time;
    float wave = 0.5 + 0.5 * sin(spiral);
    float3 goldFilm = mix(
      float3(1.0, 0.84 + 0.16 * cos(spiral), 0.66 + 0.25 * sin(spiral + 0.8)),
      iridescence(spiral, 1.0),
      0.3);
    colour = mix(colour, goldFilm * (0.5 + 0.5 * light) * a, lotus * (0.2 + 0.5 * wave + 0.1 * touch));
    float wave2 = wave * wave;
    float wave4 = wave2 * wave2;
    float lotusGlint = wave4 * wave4 * wave4 * wave2 * lotus;
    glint += 0.42 * lotusGlint;
    shine += float3(0.05, 0.035, 0.01) * lotusGlint;
  }

  colour = mix(colour, float3(a), glint) + a * shine;
  return half4(half3(clamp(colour, 0.0, a)), a);
}
`;
