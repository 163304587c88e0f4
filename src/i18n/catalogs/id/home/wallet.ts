/**
 * Provides wallet, recharge history and order-check wording. status describes the order itself,
 * while reconciliation describes an inquiry into a payment that is still in doubt.
 * reconciliation.completed says just that the check has ended and points to the order for the
 * result, so it must not be read as payment success. The pending and manual descriptions tell the
 * user not to pay again, and closedDescription says the order ended without coins. The sentence in
 * termsPrefix stops before the agreement's name, which has to follow it.
 */
export const wallet = {
  payment: {
    title: 'Dompet saya',
    totalBalance: 'Total saldo',
    balanceError: 'Saldo Anda tidak dapat dimuat.',
    back: 'Kembali',
    choosePackage: 'Pilih paket',
    termsPrefix: 'Dengan mengisi ulang, Anda menyetujui',
    history: 'Riwayat isi ulang',
    historyItemTitle: 'Isi ulang koin',
    historyLoading: 'Memuat riwayat Anda...',
    historyError: 'Riwayat Anda tidak dapat dimuat.',
    historyEmptyTitle: 'Belum ada isi ulang',
    orderNumber: 'No. pesanan',
    support: 'Bantuan',
    status: {
      completed: 'Selesai',
      pendingPayment: 'Menunggu bayar',
      refunded: 'Dikembalikan',
      revoked: 'Dibatalkan',
    },
    reconciliation: {
      checking: 'Sedang diperiksa',
      needsReview: 'Perlu ditinjau',
      manualReview: 'Sedang ditinjau',
      closed: 'Ditutup',
      recheck: 'Periksa pesanan',
      completed: 'Pemeriksaan selesai. Lihat hasilnya pada pesanan.',
      failed: 'Pesanan tidak dapat diperiksa. Coba lagi nanti.',
      pendingDescription: 'Kami sedang mengonfirmasi pembayaran ini ke toko. Jangan membayar lagi.',
      manualDescription:
        'Tim kami perlu meninjau pembayaran ini. Jangan membayar lagi; hubungi bantuan bila perlu.',
      closedDescription: 'Pesanan ini ditutup tanpa koin. Jika Anda sudah ditagih, hubungi bantuan.',
      storePendingDescription:
        'Isi ulang sebelumnya untuk paket ini masih diperiksa. Tidak ada pembayaran baru.',
    },
  },
};
