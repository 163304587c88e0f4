/**
 * Exports an empty object; the profile texts are in the neighbouring modules.
 */
export const profile = {};
