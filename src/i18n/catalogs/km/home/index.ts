/**
 * Exports an object without keys, so reading a home text from it gives undefined.
 */
export const home = {};
