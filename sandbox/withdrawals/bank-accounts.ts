/*
 * Keeps the bank accounts that payouts go to, as one list for each person, with two seeded for
 * CHEN. Numbers are masked before an account is stored, while the payout texts are made again on
 * each read, in the owner's language. Adding an account checks the holder's name, then the number,
 * then the bank, and throws a Refusal at the first that doesn't fit.
 */
import type { CreateMasterWithdrawBankAccountRequest } from '@orlavo/shared-types/master';
import { WITHDRAW_BANK_DIRECTORY, type WithdrawBankAccount } from '@orlavo/shared-types/withdrawal';
import { identityOf } from '../identity/identities';
import { readIn, type Translated } from '../languages';
import { newId } from '../people/people';
import { languageOf } from '../people/reading-languages';
import { CHEN } from '../people/seed';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';

/**
 * The same languages in the same order as the types in PAYOUTS, so a new language needs its place
 * in every list.
 */
const WORKING_DAYS: Translated = [
  'business days',
  '个工作日',
  'hari bekerja',
  'hari kerja',
  'วันทำการ',
  'ngày làm việc',
  'ថ្ងៃធ្វើការ',
];
const PAYOUTS: Record<WithdrawBankAccount['countryCode'], { type: Translated; days: string }> = {
  MY: {
    type: [
      'Local bank',
      '本地银行',
      'Bank tempatan',
      'Bank lokal',
      'ธนาคารในประเทศ',
      'Ngân hàng nội địa',
      'ធនាគារក្នុងស្រុក',
    ],
    days: '1-3',
  },
  CN: {
    type: [
      'Cross-border',
      '跨境提现',
      'Rentas sempadan',
      'Lintas negara',
      'ต่างประเทศ',
      'Quốc tế',
      'ឆ្លងប្រទេស',
    ],
    days: '3-5',
  },
};

function payoutIn(country: WithdrawBankAccount['countryCode'], language?: string | null) {
  const { type, days } = PAYOUTS[country];
  return {
    payoutType: readIn(type, language),
    arrivalTimeText: `${days} ${readIn(WORKING_DAYS, language)}`,
  };
}

/**
 * Keeps the last four characters only: 514012348821 becomes •••• 8821.
 */
const masked = (number: string) => `•••• ${number.slice(-4)}`;

function accountOf(
  request: Omit<CreateMasterWithdrawBankAccountRequest, 'bankName'>,
  createdAt: string,
): WithdrawBankAccount {
  // Code and country must both match, so a bank's code sent with another country is refused. The
  // bank's name comes from the directory, which is why the request type leaves it out.
  const bank = WITHDRAW_BANK_DIRECTORY.find(
    ({ bankCode, countryCode }) => bankCode === request.bankCode && countryCode === request.countryCode,
  );
  if (!bank) throw new Refusal(400, 'MASTER_WITHDRAW_UNSUPPORTED_BANK', 'Payouts do not go to this bank.');
  // No language is passed here, since bankAccountsOf replaces both payout texts when the account
  // is read.
  return {
    ...bank,
    ...payoutIn(bank.countryCode),
    bankAccountId: newId(),
    accountHolderName: request.accountHolderName,
    accountNumberMasked: masked(request.accountNumber),
    mobileNumberMasked: masked(request.mobileNumber),
    createdAt,
  };
}

const bankAccounts = shelf(() => {
  const holder = { accountHolderName: 'Chen Guoliang', mobileNumber: CHEN.phoneNumber };
  const chens = [
    accountOf(
      { ...holder, bankCode: 'MAYBANK', countryCode: 'MY', accountNumber: '514012348821' },
      CHEN.joinedAt,
    ),
    accountOf(
      { ...holder, bankCode: 'ICBC', countryCode: 'CN', accountNumber: '6222020200116409' },
      CHEN.joinedAt,
    ),
  ];
  // The order counts: the seeded withdrawals pair up with these accounts by index, so the first
  // gets the paid one and the second the failed one.
  return new Map([[CHEN.id, chens]]);
});

/** In the language that their owner reads now. */
export function bankAccountsOf(store: Store, personId: string): WithdrawBankAccount[] {
  // Somebody without accounts gets an empty list. The accounts handed out are copies, so setting a
  // field on one leaves the stored account as it was.
  const accounts = store.get(bankAccounts).get(personId) ?? [];
  const language = languageOf(store, personId);
  return accounts.map((account) => ({ ...account, ...payoutIn(account.countryCode, language) }));
}

export const setBankAccounts = (store: Store, personId: string, accounts: WithdrawBankAccount[]) =>
  void store.get(bankAccounts).set(personId, accounts);

/**
 * Throws unless the person is verified and has a name, so it also serves as a check for callers
 * that don't need the name.
 */
export function verifiedNameOf(store: Store, personId: string): string {
  const { status, realName } = identityOf(store, personId);
  if (status === 'VERIFIED' && realName) return realName;
  throw new Refusal(403, 'IDENTITY_VERIFICATION_REQUIRED', 'Verify your identity first.');
}

/** The same account, sent again, is kept once. */
export function addBankAccount(
  store: Store,
  personId: string,
  request: CreateMasterWithdrawBankAccountRequest,
) {
  // Upper and lower case don't matter, but any other difference does, even an extra space.
  if (verifiedNameOf(store, personId).toLowerCase() !== request.accountHolderName.toLowerCase())
    throw new Refusal(400, 'WITHDRAW_BANK_ACCOUNT_NAME_MISMATCH', 'The account is in another name.');
  if (!/^\d{8,19}$/.test(request.accountNumber))
    throw new Refusal(400, 'INVALID_REQUEST', 'An account number has 8 to 19 digits.');
  const added = accountOf(request, store.clock.iso());
  const held = bankAccountsOf(store, personId);
  // The id can't tell a repeat, since accountOf makes a new one each time. Bank code and masked
  // number are compared instead.
  const isKnown = held.some(
    ({ bankCode, accountNumberMasked }) =>
      bankCode === added.bankCode && accountNumberMasked === added.accountNumberMasked,
  );
  if (!isKnown) setBankAccounts(store, personId, [...held, added]);
}
