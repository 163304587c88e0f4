/**
 * One open stroke: (416, 128) to (192, 384), then up to (96, 288).
 */
export const checkmark = [{ d: 'M416 128 192 384l-96-96', stroke: 32, filled: false }];
