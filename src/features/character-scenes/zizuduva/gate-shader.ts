/** Mist passes before the hills in the moon gate, the bamboo bends a little, and fireflies drift over the garden. */
export const ZIZUDUVA_BACKGROUND_SOURCE = `
uniform shader artwork;
uniform float2 sourceSize;
uniform float time;
uniform float motion;
uniform float upgraded;

const float2 GATE = float2(187.3, 346.7);
const float GROUND = 535.0;

float mist(float2 p, float pace) {
  float shape = sin(0.021 * p.x - pace * time) + 0.6 * sin(0.043 * p.x + 0.09 * p.y + 0.7 * pace * time)
    + 0.4 * sin(0.012 * p.x - 0.16 * p.y);
  return smoothstep(-0.4, 1.9, shape);
}

// One of the fireflies: it wanders around its place and glows up now and then.
float firefly(float2 p, float2 place, float phase) {
  float2 way = float2(15.0 * sin(0.23 * time + phase), 11.0 * sin(0.31 * time + 2.0 * phase));
  float glow = smoothstep(0.1, 1.0, sin(0.7 * time + 3.0 * phase));
  float2 d = p - place - way;
  return glow * exp(-dot(d, d) / 7.0);
}

half4 main(float2 p) {
  float2 scale = sourceSize / float2(375.0, 812.0);
  if (motion == 0.0) return artwork.eval(p * scale);

  float height = clamp((GROUND - p.y) / 400.0, 0.0, 1.0);
  float bamboo = max(1.0 - smoothstep(50.0, 92.0, p.x), smoothstep(283.0, 325.0, p.x));
  float2 bent = p + float2(3.2 * sin(0.6 * time + 0.004 * p.x) * height * height * bamboo, 0.0);
  float3 colour = float3(artwork.eval(bent * scale).rgb);

  float gate = 1.0 - smoothstep(143.0, 149.0, length(p - GATE));
  if (gate > 0.0) {
    float low = smoothstep(330.0, 430.0, p.y);
    float veil = 0.34 * low * mist(p, 0.16) + 0.16 * (1.0 - low) * mist(p * 1.3, 0.1);
    colour = mix(colour, float3(0.94, 0.99, 0.93), gate * (1.0 - bamboo) * veil);
  }

  if (upgraded > 0.5 && p.y > 420.0) {
    float light = firefly(p, float2(52.0, 560.0), 0.0) + firefly(p, float2(318.0, 590.0), 1.3)
      + firefly(p, float2(96.0, 668.0), 2.1) + firefly(p, float2(262.0, 700.0), 3.4)
      + firefly(p, float2(342.0, 480.0), 4.2) + firefly(p, float2(30.0, 452.0), 5.3);
    colour += float3(0.95, 0.9, 0.5) * light;
  }
  return half4(half3(min(colour, 1.0)), 1.0);
}
`;
