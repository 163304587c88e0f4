/**
 * Exports an empty object, so no newcomer text comes from here.
 */
export const newcomerConsultation = {};
