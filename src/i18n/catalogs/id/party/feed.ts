/**
 * Texts for the expert list; loadingTitle suits a first load and loadingMore the fetching of
 * further entries. consult exists both as a short button label and as an a11y phrase with the
 * expert's name.
 */
export const feed = {
  a11y: {
    consult: 'Konsultasi dengan {{name}}',
  },
  actions: {
    consult: 'Konsultasi',
  },
  masters: {
    loadingTitle: 'Mencari master...',
    loadingMore: 'Memuat lagi...',
    emptyTitle: 'Belum ada master di sini',
    errorTitle: 'Master tidak dapat dimuat',
    retry: 'Coba Lagi',
  },
  stats: { experience: 'Pengalaman', users: 'Pengguna' },
};
