/**
 * Exports an empty table; merging it leaves the other entries unchanged.
 */
export const natalInfo = {};
