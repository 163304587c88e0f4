/**
 * Opens upwards, with its tip at (256, 328).
 */
export const chevronDown = [{ d: 'm112 184 144 144 144-144', stroke: 48, filled: false }];
