/**
 * Adds the fuller expert profile: section titles, reviews, reporting and blocking. blockedByMe and
 * blockedByMaster describe opposite directions; the first can be undone by the user and says so,
 * the second offers no remedy. blockLimit explains that someone must be unblocked first, which the
 * general failed text would not convey. The strings extend the detail key that the consultation
 * catalog also uses.
 */
export const masterDetail = {
  detail: {
    a11y: {
      more: 'Tindakan lainnya',
    },
    actions: {
      report: 'Laporkan',
      block: 'Blokir',
      unblock: 'Buka blokir',
      readMore: 'Selengkapnya',
      viewAll: 'Lihat semua',
      writeReview: 'Tulis ulasan',
    },
    methods: {
      newcomerFree: 'Panggilan pertama gratis',
      unavailable: 'Tidak tersedia',
    },
    sections: {
      about: 'Tentang',
      specialties: 'Keahlian',
      services: 'Layanan',
      reviews: 'Ulasan',
    },
    stats: {
      rating: 'Penilaian',
    },
    states: {
      noReviews: 'Belum ada ulasan.',
    },
    review: {
      anonymous: 'Anonim',
      failed: 'Ulasan Anda belum terkirim. Coba lagi.',
    },
    safety: {
      reported: 'Terima kasih. Kami akan meninjau laporan Anda.',
      blocked: 'Ahli telah diblokir.',
      unblocked: 'Blokir telah dibuka.',
      blockedByMe: 'Anda memblokir ahli ini. Buka blokir untuk berkonsultasi lagi.',
      blockedByMaster: 'Anda tidak dapat berkonsultasi dengan ahli ini.',
      blockLimit: 'Daftar blokir Anda penuh. Buka blokir seseorang dahulu.',
      failed: 'Tidak berhasil. Coba lagi.',
    },
  },
};
