/**
 * Exports a table with no entries, so a key read from it is undefined.
 */
export const astrology = {};
