/**
 * Presents the user's browsing trail in two tabs, articles and rooms. Clearing asks for
 * confirmation with a body specific to the tab, since each history is described as separate and
 * kept on this device. The empty states differ too: the rooms one has an action label, while the
 * articles one has just a title and body.
 */
export const moments = {
  screenTitle: 'Momen',
  actions: {
    back: 'Kembali',
    cancel: 'Batal',
    clearAll: 'Hapus semua',
    delete: 'Hapus',
  },
  clearConfirm: {
    title: 'Hapus jejak',
    articlesBody: 'Riwayat artikel di perangkat ini akan dihapus.',
    partiesBody: 'Riwayat ruang di perangkat ini akan dihapus.',
  },
  tabs: {
    articles: 'Artikel',
    parties: 'Ruang',
  },
  empty: {
    articles: {
      title: 'Belum ada artikel yang dibaca',
      body: 'Artikel yang Anda baca akan muncul di sini.',
    },
    parties: {
      title: 'Belum ada ruang yang dikunjungi',
      body: 'Ruang yang Anda ikuti akan muncul di sini.',
      action: 'Lihat siapa yang live',
    },
  },
  party: {
    categories: {
      article: 'Artikel',
      photo: 'Foto',
      question: 'Tanya Jawab',
    },
    offline: 'Offline',
  },
};
