export const search = {
  search: {
    screenTitle: 'Cari',
    placeholder: 'Cari ruang atau master',
    clearInput: 'Hapus pencarian',
    cancel: 'Batal',
    historyTitle: 'Pencarian terakhir',
    clearHistory: 'Hapus',
    tabs: {
      master: 'Master',
      party: 'Ruang',
    },
    emptyPartyTitle: 'Ruang tidak ditemukan',
    emptyMasterTitle: 'Master tidak ditemukan',
    emptySubtitle: 'Coba kata lain.',
  },
};
