/**
 * Splits text into the characters a reader sees, using Intl.Segmenter where it exists and a small
 * set of joining rules otherwise. The fallback walks the code points once and asks joins whether
 * each one belongs to the cluster before it.
 */
const JOINER = '\u200D';
const EXTENDING = /\p{M}|[\u{1F3FB}-\u{1F3FF}]|[\u{E0020}-\u{E007F}]/u;
/**
 * Anchored at both ends, so it matches a lone indicator but not a finished pair. Three in a row
 * therefore split into a flag and a single one.
 */
const ONE_REGIONAL_INDICATOR = /^[\u{1F1E6}-\u{1F1FF}]$/u;

/** Variation selectors and the keycap are marks too. */
const isExtendCharacter = (point: string) => EXTENDING.test(point);

const joins = (cluster: string, point: string) =>
  isExtendCharacter(point) ||
  point === JOINER ||
  cluster.endsWith(JOINER) ||
  (cluster.endsWith('\r') && point === '\n') ||
  (ONE_REGIONAL_INDICATOR.test(cluster) && ONE_REGIONAL_INDICATOR.test(point));

export function splitGraphemesFallback(text: string): string[] {
  const clusters: string[] = [];
  // Iterating a string yields code points, so surrogate pairs stay whole.
  for (const point of text) {
    const last = clusters.at(-1);
    if (last && joins(last, point)) clusters[clusters.length - 1] = last + point;
    else clusters.push(point);
  }
  return clusters;
}

/** The characters that a reader would count. The phones' engine has no segmenter. */
export function splitGraphemes(text: string): string[] {
  if (typeof Intl.Segmenter !== 'function') return splitGraphemesFallback(text);
  return Array.from(
    new Intl.Segmenter(undefined, { granularity: 'grapheme' }).segment(text),
    ({ segment }) => segment,
  );
}
