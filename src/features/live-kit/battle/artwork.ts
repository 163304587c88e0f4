/** The panel's pictures are drawn for this frame, and scaled with it. */
export const ARTWORK = { width: 1125, height: 253 };
export const BAR = { top: 60, height: 45 };
export const SEATS = { top: 120, height: 133 };
