/**
 * The same horizontal bar as in add, without the upright.
 */
export const remove = [{ d: 'M400 256H112', stroke: 32, filled: false }];
