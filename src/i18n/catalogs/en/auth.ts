/**
 * An empty catalogue; firstVisit bundles this same object under auth.
 */
export const auth = {};
