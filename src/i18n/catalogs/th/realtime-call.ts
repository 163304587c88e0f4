/**
 * Exports an empty object, so reading a text key gives undefined.
 */
export const realtimeCall = {};
