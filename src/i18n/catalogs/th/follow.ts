/**
 * Exports an empty Thai catalog, so it contributes no follow strings.
 */
export const follow = {};
