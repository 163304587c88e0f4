/**
 * Exports an object with no keys, so a lookup inside it finds no Indonesian text.
 */
export const chat = {};
