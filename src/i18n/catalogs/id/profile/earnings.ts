import { master } from '../master';

export const earnings = {
  withdraw: master.withdraw,
  withdrawHistory: master.withdrawHistory,
  userEarnings: {
    actions: {
      back: 'Kembali',
    },
    screen: {
      rangeIncome: 'Pendapatan periode ini',
      recordCount_other: '{{count}} catatan',
      records: 'Catatan pendapatan',
    },
    ranges: {
      today: 'Hari Ini',
      thisWeek: 'Minggu Ini',
      thisMonth: 'Bulan Ini',
    },
    status: {
      emptyTitle: 'Belum ada pendapatan di periode ini',
      emptyBody: 'Hadiah yang Anda terima di ruang live muncul di sini.',
    },
    record: {
      income: 'Pendapatan',
    },
    card: {
      title: 'Total pendapatan live',
      today: 'Hari ini {{amount}}',
      details: 'Rincian',
    },
    withdraw: {
      identityGate: {
        title: 'Verifikasi identitas dulu',
        body: 'Pendapatan hanya dibayarkan ke rekening atas nama Anda sendiri.',
        verify: 'Verifikasi sekarang',
        cancel: 'Nanti',
      },
    },
  },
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
