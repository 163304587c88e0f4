/**
 * Shortens a count by the first unit it reaches, so larger units must come first: 2000 gives "2k",
 * 999 stays "999".
 */
const UNITS = [
  [1_000_000, 'm'],
  [1000, 'k'],
] as const;

/** 1250 is "1.3k". */
export function formatCount(count: number): string {
  const unit = UNITS.find(([size]) => count >= size);
  return unit ? (count / unit[0]).toFixed(1).replace(/\.0$/, '') + unit[1] : String(count);
}
