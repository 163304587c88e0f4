/** Centre x and y, half width, half height, and how far the eye's axis drops for each unit to the right. */
type PortraitEye = readonly [number, number, number, number, number, ...number[]];

interface FrontPortrait {
  // Where the head lies in the character's picture: left, top, width and height.
  rect: readonly [number, number, number, number];
  // In head units: the head is 320 of them wide and 320 high.
  eyes: readonly [PortraitEye, PortraitEye];
  // A condition in the shader's language.
  enabled: string;
  // The picture with the closed eyes covers the whole head, pixel by pixel. Otherwise it is a strip over the eyes,
  // with a pixel for each head unit.
  sourceMapped?: boolean;
  // In place of these: how the colour at the point `p`, or at another, is read from pictures in a frame of their own.
  read?: { artwork: (point: string) => string; eyelids: string };
}

const pixels = (value: number) => value.toFixed(1);
const units = (value: number) => value.toFixed(5);

/**
 * Gives a face eyes that look around and blink. Returns the source of `headReference(p)`, which a character's shader
 * calls in place of `artwork.eval(p)`. That shader declares `artwork` and `eyelids`, `gaze` and `openness` before it.
 */
export function createFrontPortraitShader({
  rect,
  eyes,
  enabled,
  sourceMapped = false,
  read,
}: FrontPortrait): string {
  const [left, top, width, height] = rect;
  const place = `float2(${pixels(left)}, ${pixels(top)})`;
  const size = `float2(${pixels(width)}, ${pixels(height)})`;
  const end = `float2(${pixels(left + width)}, ${pixels(top + height)})`;
  const lidPoint = sourceMapped
    ? `p - ${place}`
    : 'clamp(u - float2(0.0, 125.0), float2(0.5), float2(319.5, 134.5))';
  const artwork = read?.artwork ?? ((point: string) => `artwork.eval(${point})`);
  const eyelids = read?.eyelids ?? `eyelids.eval(${lidPoint})`;
  const withEye = ([x, y, halfWidth, halfHeight, slope]: PortraitEye) =>
    `colour = portraitEye(p, u, float2(${units(x)}, ${units(y)}), float2(${units(halfWidth)}, ${units(halfHeight)}), ${units(slope)}, colour);`;

  return `
half4 portraitEye(float2 p, float2 u, float2 centre, float2 halfSize, float slope, half4 colour) {
  float across = u.x - centre.x;
  float n = abs(across / halfSize.x);
  if (n > 1.16 || abs(u.y - centre.y) > halfSize.y + 8.0) return colour;

  float arch = sqrt(max(0.0, 1.0 - n * n));
  float axis = centre.y + slope * across;
  float upper = axis - 0.92 * halfSize.y * arch;
  float lower = axis + 1.12 * halfSize.y * arch;

  float inside = smoothstep(0.0, 6.0, u.y - upper) * smoothstep(0.0, 6.0, lower - u.y)
    * (1.0 - smoothstep(0.5, 1.0, n));
  float2 shift = gaze * float2(2.6, 1.6) * inside * ${size} / 320.0;
  half4 looking = inside > 0.0 ? ${artwork('p - shift')} : colour;

  float closing = 1.0 - openness;
  if (closing < 0.001) return looking;
  float edge = mix(upper - 3.0, lower + 4.0, closing);
  half4 lid = ${eyelids};
  half4 shut = mix(lid, looking, smoothstep(edge - 0.55, edge + 0.7, u.y));
  float mask = smoothstep(upper - 4.5, upper - 1.0, u.y) * (1.0 - smoothstep(lower + 0.3, lower + 2.0, u.y))
    * (1.0 - smoothstep(0.91, 1.13, n));
  return mix(looking, shut, mask * smoothstep(0.0, 0.4, closing));
}

half4 headReference(float2 p) {
  half4 colour = ${artwork('p')};
  if (!(${enabled}) || any(lessThan(p, ${place})) || any(greaterThan(p, ${end}))) return colour;
  float2 u = (p - ${place}) / ${size} * 320.0;
  ${eyes.map(withEye).join('\n  ')}
  return colour;
}
`;
}
