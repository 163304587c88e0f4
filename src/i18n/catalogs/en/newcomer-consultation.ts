/**
 * Holds no English texts: a lookup in this object finds nothing.
 */
export const newcomerConsultation = {};
