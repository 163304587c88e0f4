/**
 * Exports an empty Thai catalog, so it contributes no master chat strings.
 */
export const masterChat = {};
