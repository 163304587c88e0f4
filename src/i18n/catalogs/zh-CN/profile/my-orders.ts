/**
 * Words the order list for consultations and for tarot packs. The running state is keyed onGoing
 * among the tabs but inProcess among the statuses, though both read "进行中". Tarot has tabs and
 * statuses of its own, since a pack is used up instead of completed; with a count of 2, reserved
 * reads "2 次占用中".
 */
export const myOrders = {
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
