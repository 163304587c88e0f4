/**
 * This is chevronDown flipped about y 256: the tip is at 184.
 */
export const chevronUp = [{ d: 'm112 328 144-144 144 144', stroke: 48, filled: false }];
