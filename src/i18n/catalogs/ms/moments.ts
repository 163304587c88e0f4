/**
 * Supplies the text for a history of articles read and rooms joined. The two tabs have matching
 * entries in clearConfirm and empty, so a new tab needs text in each. The clearing prompts speak
 * only of history on this device. Only the empty rooms tab offers an action.
 */
export const moments = {
  screenTitle: 'Jejak',
  actions: {
    back: 'Kembali',
    cancel: 'Batal',
    clearAll: 'Kosongkan',
    delete: 'Padam',
  },
  clearConfirm: {
    title: 'Kosongkan jejak',
    articlesBody: 'Sejarah artikel pada peranti ini akan dipadamkan.',
    partiesBody: 'Sejarah ruang pada peranti ini akan dipadamkan.',
  },
  tabs: {
    articles: 'Artikel',
    parties: 'Ruang',
  },
  empty: {
    articles: {
      title: 'Belum ada artikel dibaca',
      body: 'Artikel yang anda baca akan dipaparkan di sini.',
    },
    parties: {
      title: 'Belum ada ruang yang disertai',
      body: 'Ruang yang anda sertai akan dipaparkan di sini.',
      action: 'Lihat siapa yang bersiaran',
    },
  },
  party: {
    categories: {
      article: 'Artikel',
      photo: 'Foto',
      question: 'Soal Jawab',
    },
    offline: 'Luar talian',
  },
};
