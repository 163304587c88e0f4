/**
 * Asks for consent to share usage data with Apple during refund reviews, and says it can be
 * withdrawn.
 */
export const refundConsent = {
  appleRefundDataConsent: {
    back: '返回',
    title: '退款数据共享',
    body: '当你向 Apple 申请应用内购买退款时，Apple 可能会向我们询问该购买的使用情况。',
    detail: '我们仅在获得你的同意后，为退款审核而共享这些数据。你可以随时在此撤回同意。',
    toggleLabel: '与 Apple 共享使用情况',
    toggleCaption: '仅在你申请退款时',
    error: '无法读取或保存你的选择。',
    retry: '重试',
  },
};
