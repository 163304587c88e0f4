/**
 * Gives the years that the wheels offer, as texts, and forces a number into the same range.
 */
const FIRST_YEAR = 1900;
/**
 * Read once, when the module loads.
 */
const LAST_YEAR = new Date().getFullYear();

export const YEARS = Array.from({ length: LAST_YEAR - FIRST_YEAR + 1 }, (_, index) =>
  String(FIRST_YEAR + index),
);

/**
 * 1850 becomes 1900.
 */
export const clampYear = (year: number): number => Math.min(Math.max(year, FIRST_YEAR), LAST_YEAR);
