import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { liesOverList, PullToRefresh, type PullToRefreshProps } from '@/platform/refresh';
import { showErrorToast } from '@/store/toast.store';
import { PALETTE } from '../look/colors';
import { useFailureText } from '../states/use-failure-text';

interface RefreshControlProps extends Partial<Omit<PullToRefreshProps, 'label' | 'onRefresh'>> {
  // The spinner turns until what this returns has settled. A toast tells a rejection.
  onRefresh: () => unknown;
  // It also turns for this, unless it would move the list, which only whoever pulls expects.
  refreshing?: boolean;
}

/** The `refreshControl` of any upright scroll view or list. The framework's own does nothing in a browser. */
export function RefreshControl({
  onRefresh,
  refreshing = false,
  color = PALETTE.brand,
  ...props
}: RefreshControlProps) {
  const { t } = useTranslation('common');
  const [isRunning, setRunning] = useState(false);
  const describe = useFailureText();
  const refresh = async () => {
    setRunning(true);
    const [result] = await Promise.allSettled([onRefresh()]);
    setRunning(false);
    if (result.status === 'rejected') showErrorToast(describe(result.reason));
  };
  return (
    <PullToRefresh
      {...props}
      color={color}
      label={t('states.refresh')}
      onRefresh={refresh}
      refreshing={isRunning || (liesOverList && refreshing)}
    />
  );
}
