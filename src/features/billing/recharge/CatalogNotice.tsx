/*
 * Shows a message in place of the packages while they load, when there are none or when loading
 * failed, and nothing once they are ready.
 */
import { useTranslation } from '@/i18n';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import type { CatalogState } from './use-recharge-checkout';

interface CatalogNoticeProps {
  state: CatalogState;
  /** The name of the Retry button. */
  analytics: string;
  onRetry: () => unknown;
}

/** Says why nothing can be bought. */
export function CatalogNotice({ state, ...retry }: CatalogNoticeProps) {
  const { t } = useTranslation('home');
  if (state === 'ready') return null;
  if (state === 'loading') return <Loading compact message={t('payment.packagesLoading')} />;
  if (state === 'empty') return <Empty compact title={t('payment.packagesEmpty')} />;
  // The state is itself the last part of the text's key, so a new failure state needs a payment
  // text of the same name.
  return <LoadFailed {...retry} compact message={t(`payment.${state}`)} retryLabel={t('payment.retry')} />;
}
