import { useFocusEffect } from 'expo-router';
import { type ReactNode, type Ref, useCallback, useState } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { AppWebView, type AppWebViewHandle } from '@/platform/web-view';
import { PALETTE } from '@/ui/look/colors';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';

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
  <View style={styles.cover}>
    <NightSky>
      <Loading compact onDark style={styles.sky} testID="report-page-loading" />
    </NightSky>
  </View>
);

interface ReportPageFailedProps {
  analytics: string;
  onRetry: () => unknown;
}

export function ReportPageFailed(retry: ReportPageFailedProps) {
  const { t } = useTranslation('reports');
  return (
    <NightSky>
      <LoadFailed
        {...retry}
        onDark
        title={t('error.title')}
        message={t('error.body')}
        retryLabel={t('actions.retry')}
        testID="report-page-failed"
      />
    </NightSky>
  );
}

/** There is no such report, and nothing to try again. */
export function NoReport({ analytics, onLeave }: { analytics: string; onLeave: () => void }) {
  const { t } = useTranslation('reports');
  return (
    <NightSky>
      <Empty
        onDark
        title={t('error.title')}
        action={{ analytics, label: t('actions.back'), onPress: onLeave }}
        testID="report-page-failed"
      />
    </NightSky>
  );
}

const NightSky = ({ children }: { children: ReactNode }) => (
  <Gradient colors={['#2B0C55', PALETTE.brandDeep]} {...DOWNWARDS} style={styles.sky}>
    {children}
  </Gradient>
);

const styles = StyleSheet.create({
  sky: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
