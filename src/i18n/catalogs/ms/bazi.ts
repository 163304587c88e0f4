/**
 * An empty object: a lookup under this export finds no text.
 */
export const bazi = {};
