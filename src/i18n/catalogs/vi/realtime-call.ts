/**
 * Exports an empty object, so no text can be found through it.
 */
export const realtimeCall = {};
