/**
 * Text for recharging coins. With coins 60 and price $1, packageA11y reads "60 coins for $1", so
 * price must arrive with its currency.
 */
export const payment = {
  payment: {
    termsLink: 'Top-Up Agreement',
    rechargeTitle: 'Recharge',
    rechargeNow: 'Recharge now',
    packageA11y: '{{coins}} coins for {{price}}',
    retry: 'Try again',
  },
};
