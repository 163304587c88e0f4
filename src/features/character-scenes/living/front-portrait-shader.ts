/**
 * An eye on a head of 320 x 320 units: the centre, half the width and the height, and how far it leans. The centre's
 * y grows downwards.
 */
type PortraitEye = readonly [x: number, y: number, halfWidth: number, halfHeight: number, slope: number];

interface FrontPortrait {
  // The head, in pixels of the character's picture.
  rect: readonly [x: number, y: number, width: number, height: number];
  eyes: readonly [PortraitEye, PortraitEye];
  // A condition in the shader's language.
  enabled: string;
  // The picture of the closed eyes covers the whole head, pixel by pixel. Otherwise it is a strip of 320 x 135 with
  // the head's rows from 125 on.
  sourceMapped?: boolean;
}

const numbers = (values: readonly number[], digits: number) =>
  values.map((value) => value.toFixed(digits)).join(', ');

/**
 * Eyes that look and blink, on a face that was painted once with open and once with closed eyes. The host declares
 * `artwork`, `eyelids`, `gaze` and `openness`, and reads the character by `headReference`.
 */
export function createFrontPortraitShader({ rect, eyes, enabled, sourceMapped }: FrontPortrait): string {
  const [x, y, width, height] = rect;
  const corner = `float2(${numbers([x, y], 1)})`;
  const size = `float2(${numbers([width, height], 1)})`;
  const lidPlace = sourceMapped
    ? `p - ${corner}`
    : 'clamp(float2(u.x, u.y - 125.0), float2(0.5), float2(319.5, 134.5))';
  const [first, second] = eyes.map(
    ([eyeX, eyeY, halfWidth, halfHeight, slope]) =>
      `float2(${numbers([eyeX, eyeY], 5)}), float2(${numbers([halfWidth, halfHeight], 5)}), ${numbers([slope], 5)}`,
  );
  return `
half4 portraitEye(float2 p, float2 u, float2 centre, float2 radii, float slope, half4 colour) {
  float fromCentre = u.x - centre.x;
  float across = abs(fromCentre / radii.x);
  if (across > 1.16 || abs(u.y - centre.y) > radii.y + 8.0) return colour;
  float arch = sqrt(max(0.0, 1.0 - across * across));
  float axis = centre.y + slope * fromCentre;
  float upper = axis - 0.92 * radii.y * arch;
  float lower = axis + 1.12 * radii.y * arch;

  float inside = smoothstep(0.0, 6.0, u.y - upper) * smoothstep(0.0, 6.0, lower - u.y)
    * (1.0 - smoothstep(0.5, 1.0, across));
  half4 looking = artwork.eval(p - gaze * float2(2.6, 1.6) * inside * ${size} / 320.0);
  float closed = 1.0 - openness;
  if (closed < 0.001) return looking;

  float edge = mix(upper - 3.0, lower + 4.0, closed);
  half4 lid = mix(eyelids.eval(${lidPlace}), looking, half(smoothstep(edge - 0.55, edge + 0.7, u.y)));
  float cover = smoothstep(upper - 4.5, upper - 1.0, u.y) * (1.0 - smoothstep(lower + 0.3, lower + 2.0, u.y))
    * (1.0 - smoothstep(0.91, 1.13, across));
  return mix(looking, lid, half(cover * smoothstep(0.0, 0.4, closed)));
}

half4 headReference(float2 p) {
  half4 colour = artwork.eval(p);
  if (!(${enabled}) || p.x < ${numbers([x], 1)} || p.y < ${numbers([y], 1)}
    || p.x > ${numbers([x + width], 1)} || p.y > ${numbers([y + height], 1)}) return colour;
  float2 u = (p - ${corner}) / ${size} * 320.0;
  colour = portraitEye(p, u, ${first}, colour);
  return portraitEye(p, u, ${second}, colour);
}
`;
}
