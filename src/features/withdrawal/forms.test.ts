/*
 * Checks the helpers of the cash-out and add-bank forms with small tables of inputs and results:
 * what the amount field accepts and sends, which banks are listed and how numbers are masked.
 */
import { expect, test } from 'vitest';
import { appInfo } from '@/platform/app-info';
import { banksOfCountry, maskConfirmAccountNumber, maskConfirmMobileNumber } from './add-bank/bank-form';
import {
  amountToSend,
  formatAmountInputValue,
  isValidWithdrawAmountInput,
  maxWithdrawableOf,
  withPoint,
} from './cash-out/amount';

test('the amount field takes digits with up to two decimals', () => {
  const typed = ['', '.5', '007', '12.', '12.34', '12.345', '1,000', '-5', '1e3'];
  expect(typed.filter(isValidWithdrawAmountInput)).toEqual(['', '.5', '007', '12.', '12.34']);
});

test.each([
  ['ios', '12,', '12.'],
  ['ios', '1,000', '1,000'],
  ['android', '12,', '12,'],
] as const)('on %s, %s reads %s', (platform, typed, read) => {
  // Kept so that the next case and the later tests get the real platform back.
  const here = appInfo.platform;
  Object.assign(appInfo, { platform });
  expect(withPoint(typed, '12')).toBe(read);
  Object.assign(appInfo, { platform: here });
});

// Max is cut, not rounded: 100.999 writes 100.99, since 101.00 would exceed the balance. 20000
// comes down to 9999, while 30 is written but gives null instead of an amount to send.
test.each([
  ['20000', '9999', '9999'],
  ['30', '30', null],
  ['1234.5', '1234.50', '1234.50'],
  ['64.1', '64.10', '64.10'],
  ['100.999', '100.99', '100.99'],
])('Max of a balance of %s writes %s', (balance, written, sent) => {
  const max = maxWithdrawableOf(balance);
  expect(formatAmountInputValue(max)).toBe(written);
  expect(amountToSend(written, max)).toBe(sent);
});

// '050' and '50.' lose their extra characters. 49.99 is refused though 50 passes, and 10000 is
// above the max of 9999 given here.
test.each([
  ['050', '50'],
  ['50.', '50'],
  ['49.99', null],
  ['10000', null],
  ['.', null],
])('%s is sent as %s', (typed, sent) => {
  expect(amountToSend(typed, 9999)).toBe(sent);
});

test('lists the enabled banks of a country in their order', () => {
  const bank = (bankCode: string, more: object) => ({
    bankCode,
    bankName: bankCode,
    countryCode: 'CN' as const,
    ...more,
  });
  // 'a' has no sortOrder and comes before those with 1; 'b' and 'c' tie and stay in the given
  // order. 'off' is disabled, and 'my' belongs to another country.
  const banks = [
    bank('b', { sortOrder: 1 }),
    bank('off', { isEnabled: false }),
    bank('my', { countryCode: 'MY' }),
    bank('c', { sortOrder: 1 }),
    bank('a', {}),
  ];
  expect(banksOfCountry(banks, 'CN').map(({ bankCode }) => bankCode)).toEqual(['a', 'b', 'c']);
});

test('masks the numbers for their confirmation', () => {
  // Spaces around the account number are dropped before masking. A mobile number of four digits is
  // left whole.
  expect(maskConfirmAccountNumber(' 1234567890 ')).toBe('•••• 7890');
  expect(['+60123456789', '1234'].map(maskConfirmMobileNumber)).toEqual(['+60123 ••••  6789', '1234']);
});
