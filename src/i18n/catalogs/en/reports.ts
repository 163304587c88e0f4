/**
 * Holds no texts itself; the reports folder exports its own separately.
 */
export const reports = {};
