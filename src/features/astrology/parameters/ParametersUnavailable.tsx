/*
 * Shows the "home" text which says that the parameters are unavailable.
 */
import { useTranslation } from '@/i18n';
import { Empty } from '@/ui/states/Empty';

export function ParametersUnavailable() {
  const { t } = useTranslation('home');
  return <Empty message={t('parameters.unavailable')} testID="zodiac-parameters-unavailable" />;
}
