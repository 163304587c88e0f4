/*
 * Collects Indonesian text for live-room income and its withdrawal. Two root entries are borrowed
 * from the master catalog, so a wording change there shows up here too, and the rest is written in
 * place. The root withdraw entry and userEarnings.withdraw are separate paths: the second holds
 * only the identity check that precedes a payout.
 */
import { master } from '../master';

/**
 * The _other suffix is the i18next plural form, and Indonesian needs no other: a count of 1 gives
 * "1 catatan" and 3 gives "3 catatan". The userEarnings key also appears in me.ts, which holds
 * screen.title and card.withdraw, so a shallow merge of the two objects would lose one side's
 * entries.
 */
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
};
