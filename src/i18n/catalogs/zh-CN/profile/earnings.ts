/*
 * Words the live earnings page, its periods and the identity check before a withdrawal. Both
 * plural forms of recordCount read the same, so a count of 1 gives "1 条记录" and 5 gives "5 条记录"
 * whichever form is picked. The userEarnings root also appears in the me catalog, which holds its
 * screen title.
 */
import { master } from '../master';

export const earnings = {
  withdraw: master.withdraw,
  withdrawHistory: master.withdrawHistory,
  userEarnings: {
    actions: {
      back: '返回',
    },
    screen: {
      rangeIncome: '本期收益',
      recordCount_one: '{{count}} 条记录',
      recordCount_other: '{{count}} 条记录',
      records: '收益记录',
    },
    ranges: {
      today: '今日',
      thisWeek: '本周',
      thisMonth: '本月',
    },
    status: {
      emptyTitle: '本期暂无收益',
      emptyBody: '在直播间收到的礼物会显示在这里。',
    },
    record: {
      income: '收益',
    },
    card: {
      title: '累计直播收益',
      today: '今日 {{amount}}',
      details: '明细',
    },
    withdraw: {
      identityGate: {
        title: '请先完成实名认证',
        body: '收益只能提现到你本人名下的银行账户。',
        verify: '去认证',
        cancel: '稍后再说',
      },
    },
  },
};
