export const payment = { payment: { termsLink: 'Perjanjian Tambah Nilai' } };
