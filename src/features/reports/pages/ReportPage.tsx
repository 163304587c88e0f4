import { useFocusEffect } from 'expo-router';
import { type Ref, useCallback, useState } from 'react';
import { type Animated, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { AppWebView, type AppWebViewHandle } from '@/platform/web-view';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { FRAME_COLOR } from './ReportWebViewScaffold';

interface ReportPageProps {
  url: string;
  title: string;
  scrollY: Animated.Value;
  retryAnalytics: string;
  onLoaded?: () => void;
  ref?: Ref<AppWebViewHandle>;
}

/** A page of the report site: loading, failed or there. Another address begins anew. */
export const ReportPage = (props: ReportPageProps) => <Page key={props.url} {...props} />;

function Page({ scrollY, retryAnalytics, onLoaded, ...view }: ReportPageProps) {
  const [phase, setPhase] = useState<'loading' | 'shown' | 'failed'>('loading');

  // Whoever comes back to a page that had failed finds it loaded once more.
  useFocusEffect(useCallback(() => () => setPhase((last) => (last === 'failed' ? 'loading' : last)), []));

  function beginAtTop(next: 'loading' | 'failed') {
    scrollY.setValue(0);
    setPhase(next);
  }

  if (phase === 'failed')
    return <ReportPageFailed analytics={retryAnalytics} onRetry={() => setPhase('loading')} />;
  return (
    <>
      <AppWebView
        {...view}
        seamless
        onLoadStart={() => beginAtTop('loading')}
        onLoadFailed={() => beginAtTop('failed')}
        onLoadEnd={() => {
          setPhase((last) => (last === 'failed' ? last : 'shown'));
          onLoaded?.();
        }}
        onScroll={(offsetY) => scrollY.setValue(Math.max(0, offsetY))}
      />
      {phase === 'loading' && <ReportPageLoading />}
    </>
  );
}

export const ReportPageLoading = () => (
  <Loading compact onDark style={styles.cover} testID="report-page-loading" />
);

/** Without `onRetry` there is no such report, and nothing to try again. */
export function ReportPageFailed({ analytics, onRetry }: { analytics?: string; onRetry?: () => unknown }) {
  const { t } = useTranslation('reports');
  const panel = { onDark: true, title: t('error.title'), testID: 'report-page-failed' };
  if (!onRetry) return <Empty {...panel} />;
  return (
    <LoadFailed
      {...panel}
      message={t('error.body')}
      analytics={analytics}
      retryLabel={t('actions.retry')}
      onRetry={onRetry}
    />
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: FRAME_COLOR, pointerEvents: 'none' },
});
