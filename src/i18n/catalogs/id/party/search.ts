/**
 * Supplies Indonesian text for searching rooms and experts. The tab keys master and party each
 * have an empty-result title of their own, while emptySubtitle is worded to fit both.
 */
export const search = {
  search: {
    screenTitle: 'Cari',
    placeholder: 'Cari ruang atau ahli',
    clearInput: 'Hapus pencarian',
    cancel: 'Batal',
    historyTitle: 'Pencarian terakhir',
    clearHistory: 'Hapus',
    tabs: {
      master: 'Ahli',
      party: 'Ruang',
    },
    emptyPartyTitle: 'Ruang tidak ditemukan',
    emptyMasterTitle: 'Ahli tidak ditemukan',
    emptySubtitle: 'Coba kata lain.',
  },
};
