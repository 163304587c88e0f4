// The dial of the zodiac turns slowly over the evening sky, its stars glimmer, and now and then one falls. Places are
// units of the stage.
export const ZOZEZUR_BACKGROUND_SOURCE = `
uniform shader artwork;
uniform shader starChart;
uniform float2 sourceSize;
uniform float time;
uniform float motion;
uniform float2 meteorStart;
uniform float2 meteorVector;
uniform float meteorProgress;

const float2 STAGE = float2(375.0, 812.0);
const float2 DIAL = float2(187.33, 340.0);

half4 dial(float2 p) {
  float2 d = p - DIAL;
  float angle = motion * 0.015 * time;
  float2 turned = float2(cos(angle) * d.x + sin(angle) * d.y, cos(angle) * d.y - sin(angle) * d.x);
  float glimmer = 0.5 + 0.5 * sin(0.11 * turned.x + 0.07 * turned.y + 1.1 * time);
  return starChart.eval((DIAL + turned) * sourceSize / STAGE) * half(1.0 - 0.45 * motion * glimmer);
}

float meteor(float2 p) {
  if (meteorProgress <= 0.0 || meteorProgress >= 1.0) return 0.0;
  float travel = length(meteorVector);
  float2 ahead = meteorVector / travel;
  float2 fromHead = p - meteorStart - meteorVector * meteorProgress;
  float behind = -dot(fromHead, ahead);
  float aside = abs(dot(fromHead, float2(-ahead.y, ahead.x)));
  float tail = 0.6 * travel * sin(3.14159265 * meteorProgress);
  float along = clamp(1.0 - behind / max(tail, 1.0), 0.0, 1.0) * smoothstep(-1.5, 0.5, behind);
  float trail = along * along * (1.0 - smoothstep(0.2, 0.5 + 1.3 * along, aside));
  float glow = 0.55 * exp(-dot(fromHead, fromHead) / 14.0);
  return min(trail + glow, 1.0) * smoothstep(0.0, 0.12, meteorProgress) * (1.0 - smoothstep(0.8, 1.0, meteorProgress));
}

half4 main(float2 p) {
  half4 sky = artwork.eval(p * sourceSize / STAGE);
  half4 chart = dial(p);
  half4 colour = chart + sky * (1.0 - chart.a);
  return mix(colour, half4(1.0, 0.98, 0.9, 1.0), half(meteor(p)));
}
`;
