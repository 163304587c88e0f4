import { appI18n } from '@/i18n';
import { getSendOtpErrorMessage } from '../utils/send-otp-error-message';
import { getVerifyErrorKey } from '../utils/verify-error';

// Says why signing in without a verified phone failed.
export function getBindingErrorMessage(error: unknown): string {
  const key = getVerifyErrorKey(error);
  // No code was verified, so a failure without a reason of its own is one of the request.
  return key === 'loginOtp.verifyError' ? getSendOtpErrorMessage(error) : appI18n.t(`auth:${key}`);
}
