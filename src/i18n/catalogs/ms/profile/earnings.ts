/*
 * Builds the Malay earnings text by joining the withdrawal wording of the master catalog with
 * strings for live room income.
 */
import { master } from '../master';

/**
 * The first two entries are the master catalog's own objects, so editing them there changes both
 * places. The nested `userEarnings.withdraw` is a separate branch holding the identity check
 * prompt. `recordCount_other` is looked up as `recordCount` with a count.
 */
export const earnings = {
  withdraw: master.withdraw,
  withdrawHistory: master.withdrawHistory,
  userEarnings: {
    actions: {
      back: 'Kembali',
    },
    screen: {
      rangeIncome: 'Pendapatan tempoh ini',
      recordCount_other: '{{count}} rekod',
      records: 'Rekod pendapatan',
    },
    ranges: {
      today: 'Hari Ini',
      thisWeek: 'Minggu Ini',
      thisMonth: 'Bulan Ini',
    },
    status: {
      emptyTitle: 'Tiada pendapatan dalam tempoh ini',
      emptyBody: 'Hadiah yang anda terima di bilik siaran dipaparkan di sini.',
    },
    record: {
      income: 'Pendapatan',
    },
    card: {
      title: 'Jumlah pendapatan siaran',
      today: 'Hari ini {{amount}}',
      details: 'Butiran',
    },
    withdraw: {
      identityGate: {
        title: 'Sahkan identiti anda dahulu',
        body: 'Pendapatan hanya dibayar ke akaun bank atas nama anda sendiri.',
        verify: 'Sahkan sekarang',
        cancel: 'Nanti',
      },
    },
  },
};
