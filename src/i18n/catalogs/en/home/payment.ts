export const payment = { payment: { termsLink: 'Top-Up Agreement' } };
