/**
 * Holds top-up text; termsLink completes the sentence begun by the wallet's termsPrefix.
 */
export const payment = {
  payment: {
    termsLink: 'Perjanjian Tambah Nilai',
    rechargeTitle: 'Tambah nilai',
    rechargeNow: 'Tambah nilai sekarang',
    packageA11y: '{{coins}} syiling pada harga {{price}}',
    retry: 'Cuba lagi',
  },
};
