// The clouds in the left half of the page drift to and fro. Places are units of the stage.
export const RAZ_BACKGROUND_SOURCE = `
uniform shader artwork;
uniform float2 sourceSize;
uniform float time;
uniform float motion;

half4 main(float2 p) {
  float2 scale = sourceSize / float2(375.0, 812.0);
  half4 still = artwork.eval(p * scale);
  float clouds = smoothstep(29.0, 40.0, p.x) * (1.0 - smoothstep(211.0, 227.0, p.x))
    * smoothstep(201.0, 219.0, p.y) * (1.0 - smoothstep(280.0, 290.0, p.y));
  float drift = 22.0 * sin(0.08 * time) + 5.0 * sin(0.17 * time);
  float2 drifted = float2(clamp(p.x - drift, 31.0, 225.0), p.y - 0.9 * sin(0.12 * time));
  return mix(still, artwork.eval(drifted * scale), half(clouds * motion));
}
`;
