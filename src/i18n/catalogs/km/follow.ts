/**
 * Exports an empty object, so it brings no follow wording to a merge.
 */
export const follow = {};
