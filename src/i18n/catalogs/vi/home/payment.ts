/**
 * Holds the Vietnamese top-up text; packageA11y needs both coins and price.
 */
export const payment = {
  payment: {
    termsLink: 'Thỏa thuận nạp xu',
    rechargeTitle: 'Nạp xu',
    rechargeNow: 'Nạp ngay',
    packageA11y: '{{coins}} xu với giá {{price}}',
    retry: 'Thử lại',
  },
};
