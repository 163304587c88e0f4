/**
 * Exports an object without keys, so spreading it adds no chat text.
 */
export const chat = {};
