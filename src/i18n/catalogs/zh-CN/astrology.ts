/**
 * Exports an empty object; the natal chart texts are in the folder beside it.
 */
export const astrology = {};
