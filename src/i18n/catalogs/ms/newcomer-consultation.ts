/**
 * Holds an empty object, so this export carries no text.
 */
export const newcomerConsultation = {};
