import { useTranslation } from '@/i18n';
import { useIsOffline } from '@/platform/network-state';
import { ApiError } from '@/services/api/api-error';
import { describeApiFailure } from '@/services/api/describe-failure';

const causeOf = (error: unknown) =>
  error instanceof ApiError && error.status === undefined ? describeApiFailure(error) : 'server';

/**
 * Says why something could not be loaded. While the device is offline, that goes before a screen's own sentence.
 */
export function useFailureText(): (error: unknown, own?: string) => string {
  const { t } = useTranslation('common');
  const isOffline = useIsOffline();
  return (error, own) =>
    isOffline ? t('states.offline') : (own ?? t(`unhandledApiError.${causeOf(error)}`));
}
