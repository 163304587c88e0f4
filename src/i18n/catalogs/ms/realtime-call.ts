export const realtimeCall = {};
