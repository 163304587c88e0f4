// Waves rise through the smoke, and the bowl below it stands still. Places are pixels of the picture.
export const RAZ_INCENSE_SOURCE = `
uniform shader artwork;
uniform float2 sourceSize;
uniform float time;
uniform float motion;

half4 main(float2 q) {
  float2 p = q / float2(66.0, 108.0) * sourceSize;
  float smoke = motion * (1.0 - smoothstep(205.0, 235.0, p.y));
  float height = clamp((226.0 - p.y) / 226.0, 0.0, 1.0);
  float sway = 14.0 * sin(0.88 * time - 7.0 * height) + 5.0 * sin(1.4 * time - 12.0 * height);
  float lift = 11.0 * (0.5 + 0.5 * sin(0.7 * time - 5.0 * height));
  float density = 0.84 + 0.16 * sin(1.1 * time - 8.0 * height);
  half4 colour = artwork.eval(p + float2(-sway, lift) * height * smoke);
  return colour * half(1.0 - smoke * (1.0 - density));
}
`;
