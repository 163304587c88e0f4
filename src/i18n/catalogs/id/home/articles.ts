/**
 * Covers reading an article and searching for one. The article errors separate an article that is
 * unavailable, a link that doesn't say which article it means, and a link that can't be opened. In
 * search, emptyTitle means the query ran and matched nothing, while errorTitle means results could
 * not load, so mixing them up would mislead the reader.
 */
export const articles = {
  article: {
    fallbackTitle: 'Artikel',
    loadingFallback: 'Memuat artikel…',
    imageLoadFailed: 'Gambar ini tidak dapat dimuat.',
    errors: {
      title: 'Artikel tidak dapat dibuka',
      detailUnavailable: 'Artikel ini sedang tidak tersedia.',
      missingInformation: 'Tautan ini tidak menyebutkan artikelnya.',
      linkUnavailable: 'Tautan tidak dapat dibuka.',
    },
    actions: {
      retry: 'Coba lagi',
      back: 'Kembali',
    },
  },
  search: {
    screenTitle: 'Cari',
    placeholder: 'Cari artikel',
    clearInput: 'Hapus pencarian',
    cancel: 'Batal',
    historyTitle: 'Pencarian terakhir',
    clearHistory: 'Hapus',
    hotTitle: 'Paling banyak dibaca',
    emptyTitle: 'Artikel tidak ditemukan',
    emptyBody: 'Coba kata kunci lain!',
    errorTitle: 'Hasil tidak dapat dimuat. Silakan coba lagi.',
    retry: 'Coba lagi',
  },
};
