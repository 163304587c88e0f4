import { appI18n } from '@/i18n';
import type { ApiError } from '@/services/api';
import { showErrorToast } from '@/store/toast.store';

// One toast for a failure that no screen has words for.
export function handleUnhandledApiError(error: ApiError): void {
  showErrorToast(appI18n.t(`common:unhandledApiError.${describeFailure(error)}`));
}

function describeFailure(error: ApiError): 'server' | 'timeout' | 'network' {
  if (typeof error.status === 'number' && error.status >= 500) return 'server';
  return isTimeoutApiError(error) ? 'timeout' : 'network';
}

const isTimeoutApiError = ({ code, message }: ApiError): boolean =>
  code === 'ECONNABORTED' || code === 'ETIMEDOUT' || message.toLowerCase().includes('timeout');
