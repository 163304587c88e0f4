/**
 * Exports an empty Thai catalog, so it contributes no profile strings.
 */
export const profile = {};
