/**
 * Holds no texts itself; the Bazi screen's wording is exported by general.
 */
export const bazi = {};
