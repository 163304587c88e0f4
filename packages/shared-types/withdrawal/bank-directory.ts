import type { WithdrawBankCountry } from './bank-accounts';

const banksOf = (countryCode: WithdrawBankCountry, names: Record<string, string>) =>
  Object.entries(names).map(([bankCode, bankName], index) => ({
    bankCode,
    bankName,
    countryCode,
    sortOrder: index + 1,
    iconKey: bankCode.toLowerCase().replace('_', '-'),
    isEnabled: true,
    logoUrl: null,
  }));

/** The banks that payouts can go to. Screens list what the server says of them. */
export const WITHDRAW_BANK_DIRECTORY = [
  ...banksOf('MY', {
    MAYBANK: 'Maybank',
    CIMB: 'CIMB Bank',
    PUBLIC_BANK: 'Public Bank',
    RHB: 'RHB Bank',
    HONG_LEONG: 'Hong Leong Bank',
    AMBANK: 'AmBank',
  }),
  ...banksOf('CN', { ICBC: 'ICBC', ABC: 'ABC', BOC: 'BOC', CCB: 'CCB', BOCOM: 'BOCOM' }),
];
