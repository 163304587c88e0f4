/**
 * Supplies the text for reading an article and searching for one. Failures are told apart:
 * missingInformation means the link names no article, while detailUnavailable means the article
 * cannot be shown. In search, emptyTitle reports no matches and errorTitle reports results that
 * failed to load.
 */
export const articles = {
  article: {
    fallbackTitle: 'Artikel',
    loadingFallback: 'Memuatkan artikel…',
    imageLoadFailed: 'Gambar ini tidak dapat dimuatkan.',
    errors: {
      title: 'Artikel tidak dapat dibuka',
      detailUnavailable: 'Artikel ini tidak tersedia buat masa ini.',
      missingInformation: 'Pautan ini tidak menyatakan artikelnya.',
      linkUnavailable: 'Pautan tidak dapat dibuka.',
    },
    actions: {
      retry: 'Cuba lagi',
      back: 'Kembali',
    },
  },
  search: {
    screenTitle: 'Cari',
    placeholder: 'Cari artikel',
    clearInput: 'Kosongkan carian',
    cancel: 'Batal',
    historyTitle: 'Carian terkini',
    clearHistory: 'Kosongkan',
    hotTitle: 'Paling banyak dibaca',
    emptyTitle: 'Tiada artikel ditemui',
    emptyBody: 'Cuba kata carian yang lain!',
    errorTitle: 'Hasil tidak dapat dimuatkan. Sila cuba lagi.',
    retry: 'Cuba lagi',
  },
};
