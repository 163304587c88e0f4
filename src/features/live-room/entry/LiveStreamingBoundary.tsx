/*
 * Fills the page with a back header and one translated message. Passing onRetry makes it a failure
 * with a retry button, and leaving it out makes it a plain empty state, so the caller decides
 * whether trying again is offered.
 */
import { type TextKey, useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';

interface LiveStreamingBoundaryProps {
  /**
   * A key into the tencentLive texts, translated here, and not a finished sentence.
   */
  message?: TextKey<'tencentLive'>;
  onRetry?: () => void;
}

/** The whole page where there is no live room to show. */
export function LiveStreamingBoundary({ message = 'unavailable', onRetry }: LiveStreamingBoundaryProps) {
  const { t } = useTranslation('tencentLive');
  return (
    <AppBackground>
      <InsetPageHeader
        title={t('title')}
        accessibilityLabel={t('back')}
        backButtonAnalytics="tencent_live.boundary.back"
        onBackPress={() => goBackOr('/')}
      />
      {onRetry ? (
        <LoadFailed
          message={t(message)}
          retryLabel={t('retry')}
          onRetry={onRetry}
          analytics="tencent_live.boundary.reconnect"
        />
      ) : (
        <Empty title={t(message)} />
      )}
    </AppBackground>
  );
}
