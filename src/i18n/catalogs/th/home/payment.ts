/**
 * Supplies Thai coin top-up text; `packageA11y` needs both `coins` and `price`.
 */
export const payment = {
  payment: {
    termsLink: 'ข้อตกลงการเติมเหรียญ',
    rechargeTitle: 'เติมเหรียญ',
    rechargeNow: 'เติมเลย',
    packageA11y: '{{coins}} เหรียญ ราคา {{price}}',
    retry: 'ลองอีกครั้ง',
  },
};
