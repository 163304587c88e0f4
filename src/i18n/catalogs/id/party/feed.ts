export const feed = {
  stats: { experience: 'Pengalaman', users: 'Pengguna' },
};
