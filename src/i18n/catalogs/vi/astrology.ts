/**
 * Exports an empty object; it carries no astrology text itself.
 */
export const astrology = {};
