/**
 * Holds no Indonesian texts, so a lookup here finds nothing.
 */
export const auth = {};
