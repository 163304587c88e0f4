import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import { phoneNumberSchema, phoneVerifyOtpRequestSchema, socialPhoneBindingCompleteRequestSchema } from '.';

const device = { deviceId: 'device-1', platform: 'android', appVersion: '1.0.0', buildVersion: '1' };
const invalidNumber = 'Phone number must be a valid international phone number';

describe('phone numbers', () => {
  checkRecords([
    ['kept as typed', phoneNumberSchema, ' +60 12-345 6789 ', { gives: '+60 12-345 6789' }],
    ['without a plus', phoneNumberSchema, '8613800138000', 'accepted'],
    ['too short', phoneNumberSchema, '12345', { issues: [['', invalidNumber]] }],
    ['a trial number', phoneNumberSchema, '999 1', 'accepted'],
    ['blank', phoneNumberSchema, '  ', 'refused'],
  ]);
});

describe('one-time codes', () => {
  const request = { phoneNumber: '+60123456789', phoneCountry: 'MY', device };
  checkRecords([
    ['six zeros', phoneVerifyOtpRequestSchema, { ...request, otpCode: '000000' }, 'accepted'],
    ['five digits and a space', phoneVerifyOtpRequestSchema, { ...request, otpCode: ' 12345' }, 'refused'],
    [
      'an unknown country',
      phoneVerifyOtpRequestSchema,
      { ...request, phoneCountry: 'XX', otpCode: '000000' },
      'refused',
    ],
  ]);
});

describe('completing a social login', () => {
  const schema = socialPhoneBindingCompleteRequestSchema;
  const request = { phoneBindingToken: 'token', device };
  const phone = { phoneNumber: '+60123456789', otpCode: '123456' };
  checkRecords([
    ['an invitation alone', schema, { ...request, invitationCode: 'AB23' }, 'accepted'],
    ['a verified phone', schema, { ...request, ...phone, phoneCountry: 'MY' }, 'accepted'],
    [
      'a phone without its code',
      schema,
      { ...request, phoneNumber: phone.phoneNumber },
      { issues: [['otpCode', 'phoneNumber and otpCode must be provided together']] },
    ],
    [
      'a code without its phone',
      schema,
      { ...request, otpCode: phone.otpCode },
      {
        issues: [
          ['phoneNumber', 'phoneNumber and otpCode must be provided together'],
          ['invitationCode', 'invitationCode or verified phone is required'],
        ],
      },
    ],
    [
      'a country without a phone',
      schema,
      { ...request, phoneCountry: 'MY', invitationCode: 'AB23' },
      { issues: [['phoneCountry', 'phoneCountry requires phoneNumber']] },
    ],
  ]);
});
