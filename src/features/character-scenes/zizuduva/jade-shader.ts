/**
 * The four jade slips over the open hand. From the atlas, with a slip upright in the middle of each quarter, they
 * float one by one in the fan of the single picture; that picture floats as a whole.
 */
export const ZIZUDUVA_JADE_SOURCE = `
uniform shader artwork;
uniform float2 sourceSize;
uniform float time;
uniform float motion;
uniform float atlas;
uniform float upgraded;

// The single picture, 355 x 355, lies in this part of the layer.
const float2 CORNER = float2(25.0, 15.0);
const float PICTURE = 355.0 / 130.0;

half4 over(half4 above, half4 below) {
  return above + below * (1.0 - above.a);
}

half4 slip(float2 p, float index) {
  float side = index - 1.5;
  float2 centre = float2(178.0 + side * 68.0, 178.0 + abs(side) * 16.0);
  centre.y += motion * 9.0 * sin(0.9 * time + 1.1 * index);
  centre.x += motion * 3.0 * sin(0.5 * time + 2.0 * index);
  float angle = 0.22 * side + motion * 0.05 * sin(0.66 * time + 1.7 * index);

  float2 d = p - centre;
  float2 upright = float2(cos(angle) * d.x + sin(angle) * d.y, cos(angle) * d.y - sin(angle) * d.x) / 1.12;
  if (abs(upright.x) > 50.0 || abs(upright.y) > 114.0) return half4(0.0);
  float2 quarter = float2(mod(index, 2.0), floor(index / 2.0)) * 256.0 + 128.0;
  half4 jade = artwork.eval((quarter + 1.1 * upright) * sourceSize / 512.0);

  // Now and then light runs down a slip.
  float run = mod(0.16 * time + 0.23 * index, 1.0) * 900.0 - 250.0;
  float glint = 1.0 - smoothstep(0.0, 26.0, abs(upright.y + 0.5 * upright.x - run));
  return half4(min(jade.rgb + half(0.35 * motion * glint) * jade.a, half3(jade.a)), jade.a);
}

half4 main(float2 q) {
  float2 p = (q - CORNER) * PICTURE;
  if (atlas < 0.5) {
    p.y += motion * 9.0 * sin(0.9 * time);
    return artwork.eval(p * sourceSize / 355.0);
  }
  half4 colour = slip(p, 3.0);
  colour = over(colour, slip(p, 2.0));
  colour = over(colour, slip(p, 1.0));
  colour = over(colour, slip(p, 0.0));

  float glow = motion * upgraded * (0.3 + 0.07 * sin(1.05 * time)) * exp(-dot(p - 178.0, p - 178.0) / 21000.0);
  glow *= 1.0 - smoothstep(78.0, 90.0, length(q - 90.0));
  return over(colour, half4(0.75, 1.0, 0.88, 1.0) * half(glow));
}
`;
