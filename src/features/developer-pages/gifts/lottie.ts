/**
 * Writes Lottie JSON from a few drawing helpers. The shape helpers return a painted group, a layer
 * joins such groups with its movement, and the document builder turns the layers into one string.
 * Every number goes through the same wrapper, which tells a fixed value from a keyframed one.
 */
type Vector = readonly number[];
/** A value, or its values at some frames. */
type Track = Vector | Record<number, Vector>;

const EASE = { i: { x: [0.3], y: [1] }, o: { x: [0.5], y: [0] } };

/**
 * An array is a fixed value, and a single number loses its brackets: [100] becomes 100. A record
 * becomes keyframes; whole frame numbers are listed in ascending order, however they were written.
 */
const property = (track: Track) =>
  Array.isArray(track)
    ? { a: 0, k: track.length === 1 ? track[0] : track }
    : { a: 1, k: Object.entries(track).map(([t, s]) => ({ t: Number(t), s, ...EASE })) };

interface Transform {
  position: Track;
  /** Percent. */
  scale?: Track;
  opacity?: Track;
  degrees?: Track;
}

/**
 * The anchor stays at [0, 0], so a layer turns and scales about its own origin. Draw shapes around
 * that point.
 */
const transform = ({ position, scale = [100, 100], opacity = [100], degrees = [0] }: Transform) => ({
  a: property([0, 0]),
  p: property(position),
  s: property(scale),
  o: property(opacity),
  r: property(degrees),
});

/**
 * Expects #RRGGBB. For '#FFD868', start 3 reads D8, which is 216 / 255, about 0.85.
 */
const channel = (colour: string, start: number) => Number.parseInt(colour.slice(start, start + 2), 16) / 255;

const painted = (colour: string, shape: object) => ({
  ty: 'gr',
  it: [
    shape,
    {
      ty: 'fl',
      c: property([channel(colour, 1), channel(colour, 3), channel(colour, 5), 1]),
      o: property([100]),
    },
    { ty: 'tr', ...transform({ position: [0, 0] }) },
  ],
});

/**
 * Takes the left top corner, but Lottie places a rectangle by its centre: [-14, -22, 28, 44] is
 * centred on [0, 0].
 */
export const box = (colour: string, [x, y, width, height]: Vector, radius = 12) =>
  painted(colour, {
    ty: 'rc',
    p: property([(x ?? 0) + (width ?? 0) / 2, (y ?? 0) + (height ?? 0) / 2]),
    s: property([width ?? 0, height ?? 0]),
    r: property([radius]),
  });

export const dot = (colour: string, size: number) =>
  painted(colour, { ty: 'el', p: property([0, 0]), s: property([size, size]) });

export const star = (colour: string, radius: number) =>
  painted(colour, {
    ty: 'sr',
    sy: 1,
    p: property([0, 0]),
    pt: property([5]),
    r: property([0]),
    or: property([radius]),
    ir: property([radius * 0.5]),
    os: property([0]),
    is: property([0]),
  });

export type Layer = Transform & { shapes: object[] };

const SIDE = 400;
const FRAMES_PER_SECOND = 30;

/** A Lottie document. Its first layer lies on top. */
export const lottie = (frames: number, layers: Layer[]): string =>
  JSON.stringify({
    v: '5.9.0',
    fr: FRAMES_PER_SECOND,
    ip: 0,
    op: frames,
    w: SIDE,
    h: SIDE,
    ddd: 0,
    assets: [],
    layers: layers.map(({ shapes, ...place }, index) => ({
      ddd: 0,
      ind: index + 1,
      ty: 4,
      sr: 1,
      ks: transform(place),
      ip: 0,
      op: frames,
      st: 0,
      bm: 0,
      shapes,
    })),
  });
