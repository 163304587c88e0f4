/**
 * Gives the Malay text of the order list, covering consultations and tarot packs. Packs are sorted
 * by whether readings remain, and the empty messages follow that split: `emptyActive` goes with
 * `inUse` and `emptyExhausted` with `usedUp`. Tab and status labels are separate keys even where
 * the words match, so changing one leaves the other as it was. With a count of 2, `reserved` reads
 * "2 ditempah".
 */
export const myOrders = {
  myOrders: {
    title: 'Pesanan Saya',
    orderNumber: 'No. Pesanan',
    unassignedMaster: 'Master tidak tersedia',
    emptyTitle: 'Tiada pesanan di sini',
    emptyBody: 'Sembang dan panggilan anda dengan master dipaparkan di sini.',
    actions: {
      back: 'Kembali',
      enter: 'Masuk',
      rate: 'Nilai',
    },
    categories: {
      consultations: 'Konsultasi',
      aiServices: 'Perkhidmatan AI',
    },
    tabs: {
      all: 'Semua',
      onGoing: 'Berjalan',
      completed: 'Selesai',
      cancelled: 'Dibatalkan',
    },
    status: {
      inProcess: 'Sedang berlangsung',
      completed: 'Selesai',
      cancelled: 'Dibatalkan',
    },
    service: {
      textChat: 'Sembang Teks',
      voiceCall: 'Panggilan Suara',
    },
    tarot: {
      tag: 'Tarot',
      tabs: {
        inUse: 'Sedang digunakan',
        usedUp: 'Habis digunakan',
      },
      status: {
        inUse: 'Sedang digunakan',
        usedUp: 'Habis digunakan',
      },
      reserved: '{{count}} ditempah',
      purchased: 'Dibeli',
      used: 'Digunakan',
      remaining: 'Baki',
      emptyActiveTitle: 'Tiada pek sedang digunakan',
      emptyActiveBody: 'Pek tarot yang anda beli dipaparkan di sini.',
      emptyExhaustedTitle: 'Tiada pek yang habis',
      emptyExhaustedBody: 'Pek berpindah ke sini selepas bacaan terakhirnya.',
    },
  },
};
