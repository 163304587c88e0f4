/**
 * Exports reports as an empty object, with no texts in it.
 */
export const reports = {};
