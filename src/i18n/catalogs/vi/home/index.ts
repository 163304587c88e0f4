/**
 * Exports an empty object; it gathers no home text itself.
 */
export const home = {};
