/*
 * Tries the quote and the account list on a fresh store with the accounts seeded for CHEN, one
 * test for rounding and one for language.
 */
import { expect, test } from 'vitest';
import { Clock } from '../clock';
import { noteLanguage } from '../people/reading-languages';
import { CHEN } from '../people/seed';
import { Store } from '../store';
import { bankAccountsOf } from './bank-accounts';
import { quote } from './payouts';

test('rounds half a fen up for an account abroad', () => {
  const store = new Store(new Clock(undefined, () => {}));
  const abroad = bankAccountsOf(store, CHEN.id).find(({ countryCode }) => countryCode === 'CN');
  const earner = { personId: CHEN.id, source: 'MASTER_CONSULTATION' } as const;
  const order = { amount: '61.50', bankAccountId: abroad?.bankAccountId ?? '' };
  // 61.50 is 6150 sen, and 6150 × 163 / 100 is 10,024.5 fen, which rounds up to 10,025, or 100.25.
  expect(quote(store, earner, order)).toMatchObject({
    exchangeRate: '1.63',
    estimatedReceiveAmount: '100.25',
  });
});

test('says in the language of its owner when money reaches an account', () => {
  const store = new Store(new Clock(undefined, () => {}));
  noteLanguage(store, CHEN.id, 'th');
  expect(bankAccountsOf(store, CHEN.id)[0]).toMatchObject({
    payoutType: 'ธนาคารในประเทศ',
    arrivalTimeText: '1-3 วันทำการ',
  });
});
