/**
 * Exports an empty object, which the remaining catalog carries as newcomerConsultation.
 */
export const newcomerConsultation = {};
