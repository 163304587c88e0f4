/**
 * An empty Malay group under the name astrology.
 */
export const astrology = {};
