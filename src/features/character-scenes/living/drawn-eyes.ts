/** How much a place belongs to an ellipse: wholly in its middle, and less and less towards its edge. */
export const IN_ELLIPSE = `
float inEllipse(float2 p, float2 centre, float2 radii) {
  return 1.0 - smoothstep(0.72, 1.0, length((p - centre) / radii));
}
`;

// Eyes that need no picture of closed lids: skin from above and below the eye covers it. They need the host's
// `artwork`, `gaze` and `openness`, and `inEllipse`. Places are pixels of the character's picture.
export const DRAWN_EYES = `
half4 drawnEye(float2 p, float2 centre, float2 iris, float halfWidth, float slope) {
  float across = (p.x - centre.x) / halfWidth;
  float arch = sqrt(max(0.0, 1.0 - across * across));
  float axis = centre.y + slope * (p.x - centre.x);
  float upper = axis - 24.0 * arch;
  float lower = axis + 23.0 * arch;
  float corners = 1.0 - smoothstep(0.9, 1.0, abs(across));
  float aperture = smoothstep(upper + 2.0, upper + 5.0, p.y) * (1.0 - smoothstep(lower - 3.0, lower, p.y)) * corners;
  float nearIris = 1.0 - smoothstep(0.28, 1.0, length(p - iris) / 29.0);
  half4 looking = artwork.eval(p - gaze * float2(12.0, 8.0) * aperture * nearIris);

  float closed = 1.0 - openness;
  if (closed < 0.001) return looking;
  float shut = axis + 5.0 * arch;
  float upperLid = mix(upper, shut, closed);
  float lowerLid = mix(lower, shut, closed);
  half4 skin = mix(
    artwork.eval(centre - float2(0.0, 37.0)),
    artwork.eval(centre + float2(0.0, 40.0)),
    half(smoothstep(centre.y - 37.0, centre.y + 40.0, p.y)));
  float gap = smoothstep(upperLid - 0.5, upperLid + 0.5, p.y) * (1.0 - smoothstep(lowerLid - 0.5, lowerLid + 0.5, p.y));
  half4 blink = mix(skin, looking, half(gap));
  float lashes = (1.0 - smoothstep(1.0, 2.8, abs(p.y - upperLid))) * (1.0 - smoothstep(0.91, 1.03, abs(across)));
  blink = mix(blink, half4(0.17, 0.065, 0.025, 1.0), half(lashes));
  float cover = inEllipse(p, centre, float2(halfWidth + 12.0, 39.0)) * smoothstep(0.0, 0.12, closed);
  return mix(looking, blink, half(cover));
}
`;
