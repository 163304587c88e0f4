/**
 * Two 288-unit bars cross at (256, 256).
 */
export const add = [{ d: 'M256 112v288M400 256H112', stroke: 32, filled: false }];
