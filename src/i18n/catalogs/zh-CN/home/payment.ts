/**
 * Provides the recharge texts; packageA11y speaks a package's coins and price together.
 */
export const payment = {
  payment: {
    termsLink: '充值协议',
    rechargeTitle: '充值',
    rechargeNow: '立即充值',
    packageA11y: '{{coins}} 金币，{{price}}',
    retry: '重试',
  },
};
