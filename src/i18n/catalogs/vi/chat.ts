/**
 * Exports an empty object; it holds no chat text itself.
 */
export const chat = {};
