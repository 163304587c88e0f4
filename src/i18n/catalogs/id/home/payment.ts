export const payment = { payment: { termsLink: 'Perjanjian Isi Ulang' } };
