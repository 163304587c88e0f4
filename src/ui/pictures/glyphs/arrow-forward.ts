/**
 * Mirrors arrowBack about x 256, so the tip is at 412.
 */
export const arrowForward = [{ d: 'm268 112 144 144-144 144M392 256H100', stroke: 48, filled: false }];
