/*
 * Describes a payout bank account and the copy of it that a withdrawal keeps. The copy is derived
 * from the account, so a field added to the account appears in both unless it is omitted there
 * too.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';

export const withdrawBankCountrySchema = z.enum(['MY', 'CN']);
export type WithdrawBankCountry = z.infer<typeof withdrawBankCountrySchema>;

/**
 * Not strict: unknown keys are dropped. A full account parsed as a snapshot therefore loses its
 * createdAt without an error. logoUrl may be null but not left out.
 */
export const withdrawBankAccountSchema = z.object({
  bankAccountId: trimmedText(),
  bankCode: trimmedText(),
  bankName: trimmedText(),
  countryCode: withdrawBankCountrySchema,
  logoUrl: z.url().nullable(),
  accountHolderName: trimmedText(),
  accountNumberMasked: trimmedText(),
  mobileNumberMasked: trimmedText(),
  payoutType: trimmedText(),
  arrivalTimeText: trimmedText(),
  createdAt: utcDateTimeSchema,
});
export type WithdrawBankAccount = z.infer<typeof withdrawBankAccountSchema>;

/** The account as it was when a withdrawal was requested. */
export const withdrawBankAccountSnapshotSchema = withdrawBankAccountSchema.omit({ createdAt: true });
export type WithdrawBankAccountSnapshot = z.infer<typeof withdrawBankAccountSnapshotSchema>;
