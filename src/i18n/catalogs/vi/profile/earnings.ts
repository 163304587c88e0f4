/*
 * Assembles the texts for a user's live income: totals, periods, records and the identity check
 * before withdrawal. The withdrawal pages reuse the master catalog's objects by reference, so a
 * wording change there appears here as well.
 */
import { master } from '../master';

/**
 * userEarnings.withdraw is separate from the top-level withdraw and holds just the identity gate.
 * With count 3, recordCount_other reads "3 khoản".
 */
export const earnings = {
  withdraw: master.withdraw,
  withdrawHistory: master.withdrawHistory,
  userEarnings: {
    actions: {
      back: 'Quay lại',
    },
    screen: {
      rangeIncome: 'Thu nhập kỳ này',
      recordCount_other: '{{count}} khoản',
      records: 'Lịch sử thu nhập',
    },
    ranges: {
      today: 'Hôm nay',
      thisWeek: 'Tuần này',
      thisMonth: 'Tháng này',
    },
    status: {
      emptyTitle: 'Chưa có thu nhập trong kỳ này',
      emptyBody: 'Quà bạn nhận trong phòng trực tiếp sẽ hiện ở đây.',
    },
    record: {
      income: 'Thu nhập',
    },
    card: {
      title: 'Tổng thu nhập trực tiếp',
      today: 'Hôm nay {{amount}}',
      details: 'Chi tiết',
    },
    withdraw: {
      identityGate: {
        title: 'Hãy xác minh danh tính trước',
        body: 'Thu nhập chỉ được chuyển vào tài khoản ngân hàng đứng tên bạn.',
        verify: 'Xác minh ngay',
        cancel: 'Để sau',
      },
    },
  },
};
