/**
 * An empty catalogue: it exports the name astrology and supplies no text.
 */
export const astrology = {};
