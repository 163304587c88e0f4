export const payment = { payment: { termsLink: 'ข้อตกลงการเติมเหรียญ' } };
