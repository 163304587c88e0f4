/**
 * Supplies Indonesian text for the order list, covering consultations and tarot packages. Filter
 * tabs and order states are separate key sets: the tab for running orders is onGoing while the
 * state is inProcess, so one key cannot be used to look up the other. Tarot packages instead use
 * the same inUse and usedUp keys for both. Their empty texts explain the move between tabs: a
 * package goes to the used-up list after its last reading. With a count of 2, reserved reads "2
 * dicadangkan".
 */
export const myOrders = {
  myOrders: {
    title: 'Pesanan Saya',
    orderNumber: 'No. Pesanan',
    unassignedMaster: 'Ahli tidak tersedia',
    emptyTitle: 'Belum ada pesanan',
    emptyBody: 'Chat dan panggilan Anda dengan ahli muncul di sini.',
    actions: {
      back: 'Kembali',
      enter: 'Masuk',
      rate: 'Beri nilai',
    },
    categories: {
      consultations: 'Konsultasi',
      aiServices: 'Layanan AI',
    },
    tabs: {
      all: 'Semua',
      onGoing: 'Berjalan',
      completed: 'Selesai',
      cancelled: 'Dibatalkan',
    },
    status: {
      inProcess: 'Berlangsung',
      completed: 'Selesai',
      cancelled: 'Dibatalkan',
    },
    service: {
      textChat: 'Chat Teks',
      voiceCall: 'Panggilan Suara',
    },
    tarot: {
      tag: 'Tarot',
      tabs: {
        inUse: 'Sedang dipakai',
        usedUp: 'Habis',
      },
      status: {
        inUse: 'Sedang dipakai',
        usedUp: 'Habis',
      },
      reserved: '{{count}} dicadangkan',
      purchased: 'Dibeli',
      used: 'Terpakai',
      remaining: 'Sisa',
      emptyActiveTitle: 'Tidak ada paket aktif',
      emptyActiveBody: 'Paket tarot yang Anda beli muncul di sini.',
      emptyExhaustedTitle: 'Belum ada paket yang habis',
      emptyExhaustedBody: 'Paket pindah ke sini setelah bacaan terakhirnya.',
    },
  },
};
