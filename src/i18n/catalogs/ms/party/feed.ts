/**
 * Provides the Malay text for the list of masters, covering first load, loading more, an empty
 * list and a failed load with retry.
 */
export const feed = {
  a11y: {
    consult: 'Berkonsultasi dengan {{name}}',
  },
  actions: {
    consult: 'Konsultasi',
  },
  masters: {
    loadingTitle: 'Mencari master...',
    loadingMore: 'Memuatkan lagi...',
    emptyTitle: 'Belum ada master di sini',
    errorTitle: 'Master tidak dapat dimuatkan',
    retry: 'Cuba Lagi',
  },
  stats: { experience: 'Pengalaman', users: 'Pengguna' },
};
