// The planets circle the sun, each turned to the same light all the way. Places are pixels of the picture.
export const ZOZEZUR_ORRERY_SOURCE = `
uniform shader artwork;
uniform float2 sourceSize;
uniform float time;
uniform float motion;

const float2 SUN = float2(173.0, 170.0);

float2 turned(float2 d, float angle) {
  return float2(cos(angle) * d.x + sin(angle) * d.y, cos(angle) * d.y - sin(angle) * d.x);
}

float2 upright(float2 p, float2 onDial, float2 planet, float radius, float angle) {
  float2 d = p - SUN - turned(planet - SUN, -angle);
  return dot(d, d) < radius * radius ? planet + d : onDial;
}

half4 main(float2 q) {
  float scale = min(124.0 / sourceSize.x, 127.0 / sourceSize.y);
  float2 p = (q - float2(80.0)) / scale + sourceSize / 2.0;
  p.y += motion * 5.0 * sin(0.9 * time);
  float angle = motion * 0.12 * time;
  float2 d = p - SUN;
  // The sun itself keeps its light, too.
  float2 place = dot(d, d) < 1600.0 ? p : SUN + turned(d, angle);
  place = upright(p, place, float2(302.0, 106.0), 21.0, angle);
  place = upright(p, place, float2(62.0, 100.0), 17.0, angle);
  place = upright(p, place, float2(84.0, 276.0), 23.0, angle);
  place = upright(p, place, float2(272.0, 270.0), 14.0, angle);
  return artwork.eval(place);
}
`;
