/**
 * Contributes no Thai keys, as the object is empty.
 */
export const natalInfo = {};
