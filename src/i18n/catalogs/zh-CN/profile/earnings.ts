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
  myOrders: {
    title: '我的订单',
    orderNumber: '订单号',
    unassignedMaster: '达人暂不可用',
    emptyTitle: '暂无订单',
    emptyBody: '你与达人的图文和语音咨询会显示在这里。',
    actions: {
      back: '返回',
      enter: '进入',
      rate: '评价',
    },
    categories: {
      consultations: '咨询',
      aiServices: 'AI 服务',
    },
    tabs: {
      all: '全部',
      onGoing: '进行中',
      completed: '已完成',
      cancelled: '已取消',
    },
    status: {
      inProcess: '进行中',
      completed: '已完成',
      cancelled: '已取消',
    },
    service: {
      textChat: '文字咨询',
      voiceCall: '语音通话',
    },
    tarot: {
      tag: '塔罗',
      tabs: {
        inUse: '使用中',
        usedUp: '已用完',
      },
      status: {
        inUse: '使用中',
        usedUp: '已用完',
      },
      reserved: '{{count}} 次占用中',
      purchased: '已购',
      used: '已用',
      remaining: '剩余',
      emptyActiveTitle: '暂无使用中的次数包',
      emptyActiveBody: '购买的塔罗次数包会显示在这里。',
      emptyExhaustedTitle: '暂无已用完的次数包',
      emptyExhaustedBody: '次数用完后，次数包会移到这里。',
    },
  },
};
