/**
 * An empty Khmer group under the name reports.
 */
export const reports = {};
