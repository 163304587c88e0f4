/**
 * Holds no Indonesian texts; the natal chart texts are exported separately.
 */
export const astrology = {};
