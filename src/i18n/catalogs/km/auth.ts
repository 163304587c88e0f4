/**
 * Exports an object without keys, so it contributes no sign-in text.
 */
export const auth = {};
