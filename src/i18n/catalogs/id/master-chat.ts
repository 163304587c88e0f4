/**
 * An object without entries, exported so the name can be imported.
 */
export const masterChat = {};
