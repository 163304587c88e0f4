/**
 * The tip is at x 100; the shaft runs from 120 to 412.
 */
export const arrowBack = [{ d: 'M244 400 100 256l144-144M120 256h292', stroke: 48, filled: false }];
