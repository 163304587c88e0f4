/*
 * Supplies the Thai text for livestream earnings: totals, date ranges, records and the identity
 * check before withdrawal.
 */
import { master } from '../master';

/**
 * `userEarnings` is also a root in the `me` catalog, which adds a screen title and a card label,
 * so the two need a deep merge. `identityGate` explains that money goes only to a bank account in
 * the user's own name.
 */
export const earnings = {
  withdraw: master.withdraw,
  withdrawHistory: master.withdrawHistory,
  userEarnings: {
    actions: {
      back: 'กลับ',
    },
    screen: {
      rangeIncome: 'รายได้ในช่วงนี้',
      recordCount_other: '{{count}} รายการ',
      records: 'รายการรายได้',
    },
    ranges: {
      today: 'วันนี้',
      thisWeek: 'สัปดาห์นี้',
      thisMonth: 'เดือนนี้',
    },
    status: {
      emptyTitle: 'ยังไม่มีรายได้ในช่วงนี้',
      emptyBody: 'ของขวัญที่ได้รับในห้องไลฟ์จะแสดงที่นี่',
    },
    record: {
      income: 'รายได้',
    },
    card: {
      title: 'รายได้จากไลฟ์ทั้งหมด',
      today: 'วันนี้ {{amount}}',
      details: 'รายละเอียด',
    },
    withdraw: {
      identityGate: {
        title: 'โปรดยืนยันตัวตนก่อน',
        body: 'รายได้จะโอนเข้าบัญชีธนาคารในชื่อของคุณเท่านั้น',
        verify: 'ยืนยันตอนนี้',
        cancel: 'ไว้ทีหลัง',
      },
    },
  },
};
