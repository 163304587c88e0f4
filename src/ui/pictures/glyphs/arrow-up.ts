/**
 * This is arrowBack with x and y swapped: the tip is (256, 100).
 */
export const arrowUp = [{ d: 'm112 244 144-144 144 144M256 120v292', stroke: 48, filled: false }];
