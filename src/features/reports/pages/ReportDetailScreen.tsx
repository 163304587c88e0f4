import { useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback } from 'react';
import { textParam } from '@/core/route-params';
import { useTranslation } from '@/i18n';
import { subscribeBackKey } from '@/platform/back-key';
import { useLocaleStore } from '@/store/locale.store';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { goBackOr } from '@/ui/page/go-back';
import { NoReport, ReportPage } from './ReportPage';
import { ReportWebViewScaffold } from './ReportWebViewScaffold';
import { CURRENT_REPORT_PREVIEW_TYPE, createReportDetailUrl } from './report-urls';

export function ReportDetailScreen() {
  const { t } = useTranslation('reports');
  const params = useLocalSearchParams();
  const locale = useLocaleStore((state) => state.locale);
  const scrollY = useAnimatedValue(0);
  // A newcomer has seen no list of reports yet.
  const parent = params.flow === 'onboarding' ? '/(tabs)' : '/reports';
  const leave = () => goBackOr(parent);
  useFocusEffect(
    useCallback(
      () =>
        subscribeBackKey(() => {
          goBackOr(parent);
          return true;
        }),
      [parent],
    ),
  );

  const reportType = textParam(params.reportType);
  const title =
    textParam(params.reportTitle) ||
    t(reportType === CURRENT_REPORT_PREVIEW_TYPE ? 'wealth2026Title' : 'title');
  const url = createReportDetailUrl({
    demo: params.demo === '1',
    locale,
    profileName: textParam(params.profileName),
    reportDocumentCode: textParam(params.reportDocumentCode),
    reportDocumentId: textParam(params.reportDocumentId),
    reportType,
  });

  return (
    <ReportWebViewScaffold
      title={title}
      accessibilityLabel={t('actions.back')}
      backButtonAnalytics="reports.detail.back"
      onBackPress={leave}
      headerScrollY={scrollY}
      headerTestID="report-detail-header-overlay"
      contentTestID="report-detail-webview-layer"
    >
      {url ? (
        <ReportPage url={url} title={title} scrollY={scrollY} retryAnalytics="reports.detail.retry" />
      ) : (
        <NoReport analytics="reports.detail.leave" onLeave={leave} />
      )}
    </ReportWebViewScaffold>
  );
}
