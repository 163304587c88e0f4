/**
 * Opens to the left, with its tip at (328, 256).
 */
export const chevronForward = [{ d: 'm184 112 144 144-144 144', stroke: 48, filled: false }];
