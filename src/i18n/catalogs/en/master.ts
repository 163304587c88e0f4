/**
 * An empty catalogue: it exports the name master and supplies no text.
 */
export const master = {};
