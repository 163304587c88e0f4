/**
 * Covers the wallet balance, top-up history and the checking of unsettled orders. An order has two
 * sets of labels: status describes the payment itself, and reconciliation describes how far its
 * check has got. The pending and manual descriptions both tell the user not to pay again, because
 * a payment may already exist; the closed one says no coins were given and points to support if
 * money was taken.
 */
export const wallet = {
  payment: {
    title: 'Dompet saya',
    totalBalance: 'Jumlah baki',
    balanceError: 'Baki anda tidak dapat dimuatkan.',
    back: 'Kembali',
    choosePackage: 'Pilih pakej',
    termsPrefix: 'Dengan menambah nilai, anda menerima',
    history: 'Sejarah tambah nilai',
    historyItemTitle: 'Tambah nilai syiling',
    historyLoading: 'Memuatkan sejarah anda...',
    historyError: 'Sejarah anda tidak dapat dimuatkan.',
    historyEmptyTitle: 'Belum ada tambah nilai',
    orderNumber: 'No. pesanan',
    support: 'Bantuan',
    status: {
      completed: 'Selesai',
      pendingPayment: 'Menunggu bayaran',
      refunded: 'Dibayar balik',
      revoked: 'Dibatalkan',
    },
    reconciliation: {
      checking: 'Sedang disemak',
      needsReview: 'Perlu disemak',
      manualReview: 'Dalam semakan',
      closed: 'Ditutup',
      recheck: 'Semak pesanan',
      completed: 'Semakan selesai. Lihat keputusannya pada pesanan.',
      failed: 'Pesanan tidak dapat disemak. Sila cuba lagi nanti.',
      pendingDescription: 'Kami sedang mengesahkan bayaran ini dengan kedai. Jangan bayar sekali lagi.',
      manualDescription:
        'Pasukan kami perlu menyemak bayaran ini. Jangan bayar sekali lagi; hubungi bantuan jika perlu.',
      closedDescription: 'Pesanan ini ditutup tanpa syiling. Jika anda telah dicaj, sila hubungi bantuan.',
      storePendingDescription:
        'Tambah nilai terdahulu untuk pakej ini masih disemak. Tiada bayaran baharu dimulakan.',
    },
  },
};
