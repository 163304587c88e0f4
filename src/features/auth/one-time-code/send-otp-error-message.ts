/*
 * Turns a failed send into translated text: status 429 gets the rate-limit message, other errors
 * the kind that describeApiFailure names.
 */
import { appI18n } from '@/i18n';
import { ApiError, describeApiFailure } from '@/services/api';

export function getSendOtpErrorMessage(error: unknown): string {
  const isRateLimited = error instanceof ApiError && error.status === 429;
  const kind = isRateLimited ? 'rateLimit' : describeApiFailure(error);
  return appI18n.t(`common:unhandledApiError.${kind}`);
}
