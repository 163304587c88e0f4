/**
 * Exports an empty object; it holds no master chat text itself.
 */
export const masterChat = {};
