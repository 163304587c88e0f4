/**
 * Exports an empty object; it defines no Bazi text itself.
 */
export const bazi = {};
