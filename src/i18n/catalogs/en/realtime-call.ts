/**
 * Holds no English texts, so no key can be found here.
 */
export const realtimeCall = {};
