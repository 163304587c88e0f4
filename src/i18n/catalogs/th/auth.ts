/**
 * Exports an object without keys, so no Thai text.
 */
export const auth = {};
