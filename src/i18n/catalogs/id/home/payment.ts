/**
 * Recharge button and package texts; packageA11y with coins 100 and price "RM 5" reads "100 koin
 * seharga RM 5". The top-level payment key also appears in the wallet catalog, so a shallow merge
 * of the two would lose one set.
 */
export const payment = {
  payment: {
    termsLink: 'Perjanjian Isi Ulang',
    rechargeTitle: 'Isi ulang',
    rechargeNow: 'Isi ulang sekarang',
    packageA11y: '{{coins}} koin seharga {{price}}',
    retry: 'Coba lagi',
  },
};
