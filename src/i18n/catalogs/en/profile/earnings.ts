/*
 * Builds the English texts for live earnings and for withdrawing them. The withdrawal texts are
 * taken from the master catalog rather than written again, so both places read the same.
 */
import { master } from '../master';

/**
 * The top-level withdraw is the master's own object, so an edit there shows here too;
 * userEarnings.withdraw is a different group that holds just the identity gate. The plural
 * suffixes follow the i18next form: count 1 gives "1 record", while 0 and 3 give "0 records" and
 * "3 records".
 */
export const earnings = {
  withdraw: master.withdraw,
  withdrawHistory: master.withdrawHistory,
  userEarnings: {
    actions: {
      back: 'Back',
    },
    screen: {
      rangeIncome: 'Income in this period',
      recordCount_one: '{{count}} record',
      recordCount_other: '{{count}} records',
      records: 'Earnings records',
    },
    ranges: {
      today: 'Today',
      thisWeek: 'This Week',
      thisMonth: 'This Month',
    },
    status: {
      emptyTitle: 'No earnings in this period',
      emptyBody: 'Gifts that you receive in live rooms appear here.',
    },
    record: {
      income: 'Income',
    },
    card: {
      title: 'Total live earnings',
      today: 'Today {{amount}}',
      details: 'Details',
    },
    withdraw: {
      identityGate: {
        title: 'Verify your identity first',
        body: 'Earnings are paid only to a bank account in your own name.',
        verify: 'Verify now',
        cancel: 'Later',
      },
    },
  },
};
