/**
 * An empty catalogue: it exports the name masterChat and supplies no text.
 */
export const masterChat = {};
