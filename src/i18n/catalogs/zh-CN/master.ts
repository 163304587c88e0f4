/**
 * Exports an empty object, which remaining and the earnings catalog both import.
 */
export const master = {};
