/**
 * Exports an Indonesian table with no entries, so merging it adds no text.
 */
export const reports = {};
