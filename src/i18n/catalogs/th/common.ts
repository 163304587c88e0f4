/**
 * Exports an empty Thai catalog, so it contributes no common strings.
 */
export const common = {};
