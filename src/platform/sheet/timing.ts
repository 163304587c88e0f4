/**
 * Milliseconds, used by the phone's sheet and the browser's alike.
 */
export const RISE_MS = 260;
export const SINK_MS = 200;
