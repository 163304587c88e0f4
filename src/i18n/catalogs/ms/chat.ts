/**
 * Holds an empty object, so this export carries no chat text.
 */
export const chat = {};
