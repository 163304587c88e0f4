export const feed = {
  stats: { experience: 'ประสบการณ์', users: 'ผู้ใช้' },
};
