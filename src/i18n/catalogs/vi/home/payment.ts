export const payment = { payment: { termsLink: 'Thỏa thuận nạp xu' } };
