/*
 * Turns the error of a failed submission into a translated text by the code that an ApiError
 * carries, and hands back the caller's fallback otherwise.
 */
import { ApiError } from '@/services/api';
import type { WithdrawalTexts } from './texts';

/**
 * Several codes may share a text, as both INVALID_AMOUNT codes do. The const assertion keeps the
 * values literal, so the text key built from them can be type-checked.
 */
const TEXT_BY_CODE = {
  WITHDRAW_SERVICE_UNAVAILABLE: 'serviceUnavailable',
  IDENTITY_VERIFICATION_REQUIRED: 'identityVerificationRequired',
  WITHDRAW_BANK_ACCOUNT_NAME_MISMATCH: 'bankAccountNameMismatch',
  WITHDRAW_INVALID_AMOUNT: 'invalidAmount',
  WITHDRAW_INSUFFICIENT_MATURE_BALANCE: 'insufficientBalance',
  WITHDRAW_BANK_ACCOUNT_NOT_FOUND: 'bankAccountNotFound',
  WITHDRAW_REQUEST_NOT_FOUND: 'requestNotFound',
  MASTER_WITHDRAW_INVALID_AMOUNT: 'invalidAmount',
  MASTER_WITHDRAW_UNSUPPORTED_BANK: 'unsupportedBank',
  MASTER_WITHDRAW_AMOUNT_BELOW_MINIMUM: 'amountBelowMinimum',
  MASTER_WITHDRAW_AMOUNT_ABOVE_MAXIMUM: 'amountAboveMaximum',
  MASTER_WITHDRAW_INSUFFICIENT_BALANCE: 'insufficientBalance',
  MASTER_WITHDRAW_CYCLE_LIMIT_REACHED: 'cycleLimitReachedNextMonth',
  MASTER_WITHDRAW_BANK_ACCOUNT_NOT_FOUND: 'bankAccountNotFound',
  MASTER_RECORD_NOT_FOUND: 'masterRecordNotFound',
  MASTER_WITHDRAW_REQUEST_NOT_FOUND: 'requestNotFound',
} as const;

/**
 * Object.hasOwn ignores inherited names, so a code such as 'toString' isn't taken for a known one.
 * A missing code becomes '', which has no entry.
 */
const isKnown = (code = ''): code is keyof typeof TEXT_BY_CODE => Object.hasOwn(TEXT_BY_CODE, code);

/**
 * The fallback comes back as given, whatever its type, so passing null tells a caller that no text
 * was found.
 */
export function resolveWithdrawSubmitErrorMessage<Fallback>(
  error: unknown,
  fallback: Fallback,
  t: WithdrawalTexts,
) {
  const code = error instanceof ApiError ? error.code?.trim() : undefined;
  return isKnown(code) ? t(`withdraw.errors.${TEXT_BY_CODE[code]}`) : fallback;
}
