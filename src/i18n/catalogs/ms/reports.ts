/**
 * Exports an empty object, so it contributes no report strings.
 */
export const reports = {};
