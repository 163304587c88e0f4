/*
 * Khmer text for live gift income: totals, date ranges, records and the identity check before
 * withdrawal.
 */
import { master } from '../master';

/**
 * me.ts holds the screen title and the card's withdraw label under the same userEarnings key; the
 * leaf keys do not overlap, so a deep merge keeps both sets.
 */
export const earnings = {
  withdraw: master.withdraw,
  withdrawHistory: master.withdrawHistory,
  userEarnings: {
    actions: {
      back: 'ត្រឡប់',
    },
    screen: {
      rangeIncome: 'ចំណូលក្នុងរយៈពេលនេះ',
      recordCount_other: '{{count}} កំណត់ត្រា',
      records: 'កំណត់ត្រាចំណូល',
    },
    ranges: {
      today: 'ថ្ងៃនេះ',
      thisWeek: 'សប្ដាហ៍នេះ',
      thisMonth: 'ខែនេះ',
    },
    status: {
      emptyTitle: 'គ្មានចំណូលក្នុងរយៈពេលនេះទេ',
      emptyBody: 'អំណោយដែលអ្នកទទួលក្នុងបន្ទប់ផ្សាយផ្ទាល់នឹងបង្ហាញនៅទីនេះ។',
    },
    record: {
      income: 'ចំណូល',
    },
    card: {
      title: 'ចំណូលផ្សាយផ្ទាល់សរុប',
      today: 'ថ្ងៃនេះ {{amount}}',
      details: 'ព័ត៌មានលម្អិត',
    },
    withdraw: {
      identityGate: {
        title: 'សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណជាមុន',
        body: 'ចំណូលបង់ចូលតែគណនីធនាគារក្នុងឈ្មោះរបស់អ្នកប៉ុណ្ណោះ។',
        verify: 'ផ្ទៀងផ្ទាត់ឥឡូវនេះ',
        cancel: 'ពេលក្រោយ',
      },
    },
  },
};
