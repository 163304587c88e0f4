// Light runs over the pale paper ribbons of the page and gathers around the finger.
export const LIGHT_BACKGROUND_SHADER = `
uniform shader artwork;
uniform float time;
uniform float motion;
uniform float2 sourceSize;
uniform float2 touchPoint;
uniform float touchStrength;

float luminance(half4 colour) {
  return dot(colour.rgb, half3(0.2126, 0.7152, 0.0722));
}

float3 iridescence(float phase, float pace) {
  return 0.78 + 0.22 * cos(pace * phase + float3(0.0, 2.1, 4.2));
}

half4 main(float2 p) {
  float2 scale = sourceSize / float2(375.0, 811.0);
  half4 still = artwork.eval(p * scale);
  float ribbon = smoothstep(0.77, 0.94, min(still.r, min(still.g, still.b)))
    * (0.45 + 0.55 * smoothstep(0.005, 0.07, still.r - still.g));
  float lit = motion * ribbon;
  if (lit < 0.004) return still;

  float2 wobble = float2(3.5 * sin(0.016 * p.y - 0.26 * time), 2.5 * sin(0.018 * p.x + 0.21 * time));
  half4 flow = artwork.eval((p + lit * wobble) * scale);

  float phase = 0.026 * p.x + 0.016 * p.y - 0.65 * time + 1.6 * sin(0.013 * p.y + 0.19 * time);
  float wave = 0.5 + 0.5 * sin(phase);
  float3 tint = iridescence(phase, 0.75);
  float3 film = tint * (0.55 + 0.45 * luminance(flow));
  float touch = 0.0;
  if (touchStrength > 0.0) {
    float2 reach = (p - touchPoint) / 95.0;
    touch = touchStrength * exp(-dot(reach, reach));
  }

  float3 colour = mix(float3(flow.rgb), film, lit * (0.2 + 0.46 * wave + 0.1 * touch));
  float wave2 = wave * wave;
  float wave4 = wave2 * wave2;
  float wave16 = wave4 * wave4 * wave4 * wave4;
  colour = mix(colour, float3(still.a), 0.42 * lit * wave16 * wave2);
  colour += 0.035 * lit * wave4 * tint;
  return half4(half3(clamp(colour, 0.0, still.a)), still.a);
}
`;
