/**
 * Words the gift panel, its accessibility labels and its errors. The otherPrice text names the
 * current price and asks for one more tap, so it doubles as a confirmation prompt.
 */
export const gifts = {
  liveGifts: {
    title: '礼物',
    send: '赠送',
    confirming: '正在确认礼物是否送达...',
    retry: '重试',
    loadingCatalog: '正在加载礼物...',
    catalogEmpty: '暂无可赠送的礼物。',
    catalogError: '礼物加载失败。',
    a11y: {
      openPanel: '打开礼物',
      closePanel: '关闭礼物',
      openRecharge: '充值',
      selectGift: '选择{{name}}',
      sendGift: '赠送礼物',
    },
    errors: {
      generic: '礼物赠送失败，请重试。',
      otherPrice: '该礼物现价 {{price}} Orlavo币，再点一次即可送出。',
      giftUnavailable: '该礼物已下架。',
      insufficientBalance: 'Orlavo币余额不足。',
      roomEnded: '房间已结束。',
    },
  },
};
