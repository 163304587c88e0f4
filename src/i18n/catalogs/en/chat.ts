/**
 * An empty catalogue: it exports the name chat and supplies no text.
 */
export const chat = {};
