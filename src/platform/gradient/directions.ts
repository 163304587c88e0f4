/** In place of from left to right. */
export const DOWNWARDS = { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 } };
