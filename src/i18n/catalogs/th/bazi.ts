/**
 * Holds no Thai strings, because the object is empty.
 */
export const bazi = {};
