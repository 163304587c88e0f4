/**
 * The 32-unit stroke turns each 16-unit box into a 48-unit bar.
 */
export const pauseOutline = [{ d: 'M176 96h16v320h-16zM320 96h16v320h-16z', stroke: 32, filled: false }];
