/**
 * Has no Indonesian strings under this name; the exported object is empty.
 */
export const newcomerConsultation = {};
