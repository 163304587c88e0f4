/**
 * Exports an empty object, which adds no Thai strings.
 */
export const astrology = {};
