/**
 * Exports an empty object; the wording is in the folder beside it.
 */
export const bazi = {};
