/**
 * Exports an empty Thai catalog, so it contributes no chat strings.
 */
export const chat = {};
