/**
 * Holds an empty object, so no Malay auth text comes from here.
 */
export const auth = {};
