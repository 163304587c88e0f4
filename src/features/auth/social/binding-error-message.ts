import { appI18n } from '@/i18n';
import { getSendOtpErrorMessage } from '../one-time-code/send-otp-error-message';
import { getVerifyErrorKey } from '../one-time-code/verify-error';

// Says why signing in without a verified phone failed.
export function getBindingErrorMessage(error: unknown): string {
  const key = getVerifyErrorKey(error);
  // No code was verified, so a failure without a reason of its own is one of the request.
  return key === 'loginOtp.verifyError' ? getSendOtpErrorMessage(error) : appI18n.t(`auth:${key}`);
}
