/**
 * Exports an empty Thai catalog, so it contributes no newcomer consultation strings.
 */
export const newcomerConsultation = {};
