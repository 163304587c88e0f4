export const payment = { payment: { termsLink: '充值协议' } };
