export const bazi = {};
