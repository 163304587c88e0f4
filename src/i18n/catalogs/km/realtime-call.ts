/**
 * Empty Khmer group that remaining.ts includes as realtimeCall.
 */
export const realtimeCall = {};
