/*
 * Turns a failed request for a code into a translated message. Anything but an ApiError reads as a
 * network failure; otherwise the status decides first, and only then the signs of a timeout.
 */
import { appI18n } from '@/i18n';
import { ApiError } from '@/services/api';

function getSendOtpErrorKey(error: unknown): string {
  if (!(error instanceof ApiError)) return 'network';
  const { code = '', message, status = 0 } = error;
  if (status === 429) return 'rateLimit';
  if (status >= 500) return 'server';
  const isTimeout = ['ECONNABORTED', 'ETIMEDOUT'].includes(code) || /timeout/i.test(message);
  return isTimeout ? 'timeout' : 'network';
}

export const getSendOtpErrorMessage = (error: unknown): string =>
  appI18n.t(`common:unhandledApiError.${getSendOtpErrorKey(error)}`);
