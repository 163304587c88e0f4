/*
 * Maps the error codes of a refused check to translation keys, with a general text for the others.
 */
import { getErrorCode } from '@/core/failure';

const KEYS_BY_CODE = {
  OTP_INVALID: 'loginOtp.otpInvalid',
  OTP_RATE_LIMITED: 'loginOtp.tooManyTries',
  DEV_NEW_USER_RESET_FAILED: 'loginOtp.developmentResetFailed',
  WECHAT_IDENTITY_LINK_CONFLICT: 'loginOtp.wechatIdentityLinkConflict',
  PHONE_BINDING_CONFLICT: 'loginOtp.phoneBindingConflict',
  PHONE_BINDING_TOKEN_INVALID: 'loginOtp.phoneBindingExpired',
  INVITATION_CODE_INVALID: 'loginOtp.invitationCodeInvalid',
  INVITATION_SELF_REFERRAL: 'loginOtp.invitationSelfReferral',
  INVITATION_NOT_ELIGIBLE: 'loginOtp.invitationNotEligible',
  ACCOUNT_DISABLED: 'loginOtp.accountDisabled',
} as const;

/**
 * Derived from the table, so a new entry there widens this type by itself.
 */
export type VerifyErrorKey = (typeof KEYS_BY_CODE)[keyof typeof KEYS_BY_CODE] | 'loginOtp.verifyError';

// The text of the "auth" catalog that explains why a code was refused.
export function getVerifyErrorKey(error: unknown): VerifyErrorKey {
  const code = getErrorCode(error);
  // Looks at own keys only: a code such as 'toString' would otherwise find an inherited function
  // instead of a text.
  return code !== undefined && Object.hasOwn(KEYS_BY_CODE, code)
    ? KEYS_BY_CODE[code as keyof typeof KEYS_BY_CODE]
    : 'loginOtp.verifyError';
}
