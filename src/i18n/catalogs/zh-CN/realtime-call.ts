/**
 * Exports an empty object, which the remaining catalog carries as realtimeCall.
 */
export const realtimeCall = {};
