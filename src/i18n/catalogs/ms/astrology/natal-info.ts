export const natalInfo = {};
