/**
 * Adds Malay text for reporting, blocking and reviewing on a master's page, along with its section
 * headings. It fills the same `detail` branch as the consultation catalog, and both define
 * `actions`, `methods`, `stats`, `states`, `review` and `safety`. Combining the two therefore
 * takes a deep merge, since a shallow spread would keep just the later `detail`.
 */
export const masterDetail = {
  detail: {
    a11y: {
      more: 'Tindakan lain',
    },
    actions: {
      report: 'Laporkan',
      block: 'Sekat',
      unblock: 'Nyahsekat',
      readMore: 'Baca lagi',
      viewAll: 'Lihat semua',
      writeReview: 'Tulis ulasan',
    },
    methods: {
      newcomerFree: 'Panggilan pertama percuma',
      unavailable: 'Tidak tersedia',
    },
    sections: {
      about: 'Perihal',
      specialties: 'Kepakaran',
      services: 'Perkhidmatan',
      reviews: 'Ulasan',
    },
    stats: {
      rating: 'Penilaian',
    },
    states: {
      noReviews: 'Belum ada ulasan.',
    },
    review: {
      anonymous: 'Tanpa nama',
      failed: 'Ulasan anda tidak dihantar. Sila cuba lagi.',
    },
    safety: {
      reported: 'Terima kasih. Kami akan menyemak laporan anda.',
      blocked: 'Master telah disekat.',
      unblocked: 'Master telah dinyahsekat.',
      blockedByMe: 'Anda telah menyekat master ini. Nyahsekat untuk berkonsultasi semula.',
      blockedByMaster: 'Anda tidak boleh berkonsultasi dengan master ini.',
      blockLimit: 'Senarai sekatan anda penuh. Nyahsekat seseorang dahulu.',
      failed: 'Tidak berjaya. Sila cuba lagi.',
    },
  },
};
