/**
 * Empty Khmer group; remaining.ts passes it on as is.
 */
export const newcomerConsultation = {};
