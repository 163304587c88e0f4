import { jest } from '@jest/globals';
import { CODE, expect, LIN, onPhone } from '@orlavo/phone';
import { screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { PhoneAgreementRow } from '@/features/auth/phone/PhoneAgreementRow';
import { storeAgreement } from '@/features/auth/terms/social-login-agreement';
import { findView } from '../harness/views';

onPhone('signs in by phone', { as: null }, async (phone) => {
  const { open, press, type, see, until, path } = phone;
  await open('/');
  await press('auth.terms_agreement_gate.agree_terms');
  await type('auth.login_phone_panel.phone_number', LIN.phoneNumber.replace('+60 ', ''));
  await press('auth.login_phone_panel.send_otp');
  if (Platform.OS === 'android') {
    await until(
      'a field for the code',
      () => findView('auth.login_otp_panel.code')?.props.editable !== false,
    );
    await open('/legal-webview?title=Terms&url=https%3A%2F%2Fwww.orlavo.example');
    // It closes the document, and leaves the page beneath it as it is.
    DeviceEventEmitter.emit('hardwareBackPress');
    await until('the page beneath', () => path() === '/login');
  }
  await see('auth.login_otp_panel.code');
  // The field says what has been typed, and the cells behind it nothing.
  expect(screen.queryByText('-')).toBeNull();
  await type('auth.login_otp_panel.code', CODE);
  await until('the home page', () => path() === '/');
});

for (const provider of Platform.OS === 'ios' ? ['google', 'apple'] : ['google'])
  onPhone(`signs in with ${provider}`, { as: null }, async ({ open, press, until, path }) => {
    storeAgreement(true);
    await open('/');
    await press(`auth.login.continue_${provider}`);
    await until('the home page', () => path() === '/');
  });

onPhone('asks for the agreement under the phone number', {}, async ({ show, press }) => {
  const [onToggle, onTerms, onPrivacy] = [jest.fn(), jest.fn(), jest.fn()];
  await show(
    <PhoneAgreementRow
      agreementPrefix="I agree to the "
      agreementTerms="Terms"
      agreementMiddle=" and "
      agreementPrivacy="Policy"
      agreementAccessibilityLabel="Agree"
      isAgreementAccepted={false}
      onAgreementToggle={onToggle}
      onAgreementTermsPress={onTerms}
      onAgreementPrivacyPress={onPrivacy}
    />,
  );
  await press('auth.login_phone_panel.toggle_terms_agreement');
  expect([onToggle, onTerms, onPrivacy].map((handler) => handler.mock.calls.length)).toEqual([1, 0, 0]);
});
