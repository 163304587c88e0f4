import { CODE, LIN, onAndroid } from '@orlavo/android';

onAndroid('signs in by phone', { as: null }, async ({ open, press, type, until, path }) => {
  await open('/');
  await press('auth.terms_agreement_gate.agree_terms');
  await type('auth.login_phone_panel.phone_number', LIN.phoneNumber.replace('+60 ', ''));
  await press('auth.login_phone_panel.send_otp');
  await type('auth.login_otp_panel.code', CODE);
  await until('the home page', () => path() === '/');
});
