/**
 * Exports an empty object that holds no report text itself.
 */
export const reports = {};
