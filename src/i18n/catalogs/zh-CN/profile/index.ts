/**
 * Exports an empty object, which the remaining catalog carries as profile.
 */
export const profile = {};
