import { appI18n } from '@/i18n';
import { type ApiError, describeApiFailure } from '@/services/api';
import { showErrorToast } from '@/store/toast.store';

// One toast for a failure that no screen has words for.
export const handleUnhandledApiError = (error: ApiError): void =>
  void showErrorToast(appI18n.t(`common:unhandledApiError.${describeApiFailure(error)}`));
