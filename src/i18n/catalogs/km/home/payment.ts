/**
 * Supplies Khmer text for buying coins. The packageA11y sentence joins amount and price for a
 * screen reader, and price has no currency in the text, so it must arrive formatted.
 */
export const payment = {
  payment: {
    termsLink: 'កិច្ចព្រមព្រៀងបញ្ចូលកាក់',
    rechargeTitle: 'បញ្ចូលកាក់',
    rechargeNow: 'បញ្ចូលឥឡូវនេះ',
    packageA11y: '{{coins}} កាក់ តម្លៃ {{price}}',
    retry: 'ព្យាយាមម្ដងទៀត',
  },
};
