/**
 * Contributes no keys, since the exported object is empty.
 */
export const general = {};
