export const feed = {
  stats: { experience: 'Kinh nghiệm', users: 'Người dùng' },
};
