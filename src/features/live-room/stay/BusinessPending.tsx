import { useTranslation } from '@/i18n';
import { BusinessLiveSurface } from '../presentation/BusinessLiveSurface';
import type { BusinessLiveContext, BusinessLiveErrorKey } from './business-live-context';

interface BusinessPendingProps {
  context: BusinessLiveContext;
  /** Shown to the host of the room. */
  anchor?: boolean;
  /** Of the room itself. Without one, that of the stay counts. */
  error?: BusinessLiveErrorKey | null;
  onRetry?: () => void;
}

const LEFT_IN_VAIN: BusinessLiveErrorKey[] = ['cleanup', 'business.exitFailed'];
const TRY_AGAIN: BusinessLiveErrorKey[] = [
  ...LEFT_IN_VAIN,
  'business.createFailed',
  'business.capacityReached',
];
const FINAL: BusinessLiveErrorKey[] = ['busy', 'business.ended', 'business.stillLive'];

/** What host and viewer see while there is no room yet, or none any more. */
export function BusinessPending({ context, anchor = false, error, onRetry }: BusinessPendingProps) {
  const { t } = useTranslation('tencentLive');
  const { leaving, exit, reconnect, target } = context;
  const key = error ?? context.error;
  const mustRelease = key !== null && LEFT_IN_VAIN.includes(key);

  function getMessage() {
    if (leaving) return t('business.leaving');
    if (key === 'cleanup') return t('business.cleanupFailed');
    return t(key ?? (anchor ? 'business.recovering' : 'business.entering'));
  }

  function getRetry() {
    if (mustRelease) return () => void exit(true);
    return key && FINAL.includes(key) ? undefined : (onRetry ?? reconnect);
  }

  return (
    <BusinessLiveSurface
      roomId={target.roomId}
      loading={leaving || !key}
      message={getMessage()}
      onRetry={getRetry()}
      retryLabel={key && TRY_AGAIN.includes(key) ? t('business.retryCreate') : undefined}
      onExit={() => void exit(anchor || mustRelease)}
    />
  );
}
