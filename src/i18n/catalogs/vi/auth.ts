/**
 * Exports an empty object, so no sign-in text comes from here.
 */
export const auth = {};
