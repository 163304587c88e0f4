/**
 * Exports an empty object, which the remaining catalog carries as masterChat.
 */
export const masterChat = {};
