/**
 * Exports an empty object; a lookup in it finds no shared wording.
 */
export const common = {};
