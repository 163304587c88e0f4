/**
 * Exports an empty object; the report wording is in the folder beside it.
 */
export const reports = {};
