/**
 * Holds Chinese texts shared across screens: dialogs, the embedded browser, payments, loading
 * states and general request errors. The payment messages differ in what they say about money.
 * purchaseNotStarted states that nothing was charged, so it fits only a failure before payment,
 * while the verification and pending texts warn against paying twice because the charge may have
 * gone through. storageFull says that changes vanish when the app closes, whereas notStored adds
 * that no fee was taken. stillNeeded expects fields as one ready-made string, so the caller joins
 * the names first.
 */
export const common = {
  notFound: {
    title: '哎呀',
    description: '当前页面不存在。',
    cta: '返回首页',
  },
  modal: {
    settingsTitle: '设置',
  },
  calendarType: {
    gregorian: '公历',
    lunar: '农历',
  },
  cancel: '取消',
  keyboard: {
    next: '下一步',
    done: '完成',
  },
  embeddedBrowser: {
    loading: '正在加载网页',
    accessibility: {
      back: '返回',
    },
    actions: {
      close: '关闭',
      retry: '重试',
    },
    errors: {
      invalidUrl: '该网站地址无效。',
      loadFailed: '无法加载该网站。',
    },
  },
  payments: {
    errors: {
      storePriceChanged: 'App Store 价格已更新，请确认新价格后再次点击充值。',
      storePriceUnavailable: '暂时无法确认 App Store 价格，请刷新后重试。本次充值尚未扣款。',
      malaysiaStoreAccountRequired: '请使用马来西亚商店账号进行充值',
      productUnavailable: '当前账号无法购买该充值商品，请切换马来西亚区 Play 商店账号后重试',
      purchaseNotStarted: '暂时无法发起充值，请检查网络后重试。本次充值尚未扣款。',
      storePurchaseFailedApple: '支付未完成，请前往 App Store 检查订单状态后重试。',
      storePurchaseFailedGoogle: '支付未完成，请前往 Google Play 检查订单状态后重试。',
      nativePaymentFailedAlipay: '支付宝支付未完成，请检查支付结果后重试。',
      nativePaymentFailedWechat: '微信支付未完成，请检查支付结果后重试。',
      purchaseVerificationFailedApple:
        '暂时无法核验 App Store 支付结果。请保持联网并登录原购买账号，稍后重新打开 App 查看余额，勿重复付款。',
      purchaseVerificationFailedGoogle:
        '支付结果暂时无法确认。若 Google Play 已扣款，请稍后恢复购买或重新查看余额。',
      purchaseResultSyncFailed: '充值已处理，余额可能暂未更新，请稍后重新进入钱包查看。',
      purchaseUnknown: '充值暂时无法处理，请稍后重试。',
    },
    success: {
      rechargeCompleted: '充值成功',
    },
    pending: {
      restoreLater: '正在核验充值结果，确认到账后余额会自动更新，请勿重复付款。',
      previousPurchase: '该档位有一笔尚未处理完成的充值，正在核对。本次未发起新的支付。',
    },
  },
  paying: {
    priceChanged: '价格已更新，请确认新价格后再点一次。',
    unconfirmed: '正在确认这笔付款。再点一次查看结果，不会重复扣费',
  },
  states: {
    loading: '加载中…',
    offline: '当前没有网络，请检查连接后重试。',
    retry: '重试',
    empty: '暂无内容',
    refresh: '刷新',
    end: '没有更多了',
    stillNeeded: '还需要：{{fields}}',
  },
  storageFull: '设备存储空间已满，现在的更改会在关闭应用后丢失。',
  notStored: '设备存储空间已满，未扣任何费用。请清理空间后再试。',
  unhandledApiError: {
    network: '请检查网络后重试。',
    rateLimit: '请求过于频繁，请稍等片刻后再试。',
    server: '服务暂时异常，请稍后再试。',
    timeout: '请求超时，请稍后重试。',
  },
};
