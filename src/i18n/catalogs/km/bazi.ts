/**
 * Exports an object without keys; the Khmer texts are in bazi/general.ts.
 */
export const bazi = {};
