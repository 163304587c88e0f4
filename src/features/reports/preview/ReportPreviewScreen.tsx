import { router, useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { textParam } from '@/core/route-params';
import { useOnboardingDraftStore } from '@/features/onboarding/public/draft';
import { markOnboardingSkippedLocally } from '@/features/onboarding/public/runtime';
import { useTranslation } from '@/i18n';
import { subscribeBackKey } from '@/platform/back-key';
import { getUserId } from '@/store/auth.store';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { useEdgeBackGestureLock } from '@/ui/page/edge-back-gesture';
import { goBackOr } from '@/ui/page/go-back';
import { useReportCatalog } from '../catalog/use-report-catalog';
import { NoReport, ReportPageFailed, ReportPageLoading } from '../pages/ReportPage';
import { ReportWebViewScaffold } from '../pages/ReportWebViewScaffold';
import { PreviewPage } from './PreviewPage';
import { PreviewPurchase, type ReportOfPurchase } from './PreviewPurchase';
import { ReportProfileSwitchButton } from './ReportProfileSwitchButton';

const TARGET_GENDERS = ['male', 'female', 'any'] as const;

/** Until then, the app leads a newcomer back to this preview. */
function endOnboardingPreview() {
  const userId = getUserId();
  if (!userId) return;
  useOnboardingDraftStore.getState().clearReportPreviewResume(userId);
  // The server may still see them at their report, and the app would lead them straight back.
  markOnboardingSkippedLocally(userId);
}

function leaveOnboarding() {
  endOnboardingPreview();
  router.replace('/(tabs)');
}

const takeBackKey = () =>
  subscribeBackKey(() => {
    leaveOnboarding();
    return true;
  });

export function ReportPreviewScreen() {
  const { t } = useTranslation('reports');
  const params = useLocalSearchParams();
  const { data, isPending, isLoadingError, refetch } = useReportCatalog();
  const scrollY = useAnimatedValue(0);

  // Only once this page has gone: before, the app would lead to the home, and not to the report.
  const endsOnboarding = useRef(false);
  useEffect(() => () => void (endsOnboarding.current && endOnboardingPreview()), []);

  const isOnboarding = params.flow === 'onboarding';
  // Beneath lie the first steps, from which the app would lead back here.
  useEdgeBackGestureLock(isOnboarding);
  useFocusEffect(useCallback(() => (isOnboarding ? takeBackKey() : undefined), [isOnboarding]));
  const reportId = textParam(params.reportId);
  const item = data?.items.find((one) =>
    reportId ? one.reportId === reportId : one.reportType === textParam(params.reportType),
  );
  const title = item?.title ?? t('previewTitle');

  const leave = () => (isOnboarding ? leaveOnboarding() : goBackOr('/reports'));

  function openReport(reportDocumentId: string, purchase: ReportOfPurchase | null) {
    endsOnboarding.current = isOnboarding;
    router.replace({
      pathname: '/report-detail',
      params: {
        reportDocumentCode: purchase?.reportDocumentCode ?? '',
        reportDocumentId,
        reportTitle: item?.title ?? '',
        reportType: purchase?.reportType ?? item?.reportType ?? '',
        ...(isOnboarding && { flow: 'onboarding' }),
      },
    });
  }

  function renderPage() {
    if (isPending) return <ReportPageLoading />;
    if (isLoadingError) return <ReportPageFailed analytics="reports.preview.retry" onRetry={refetch} />;
    if (!item?.reportType) return <NoReport analytics="reports.preview.leave" onLeave={leave} />;
    return <PreviewPage reportType={item.reportType} title={title} scrollY={scrollY} onLeave={leave} />;
  }

  return (
    <ReportWebViewScaffold
      title={title}
      accessibilityLabel={t('actions.back')}
      backButtonAnalytics="reports.preview.back"
      onBackPress={leave}
      headerRightSlot={<ReportProfileSwitchButton />}
      headerScrollY={scrollY}
      headerTestID="report-preview-header-overlay"
      contentTestID="report-preview-webview-layer"
      footer={
        item?.reportType ? (
          <PreviewPurchase
            item={item}
            soulmateTargetGender={TARGET_GENDERS.find((one) => one === params.soulmateTargetGender)}
            onDocument={openReport}
          />
        ) : null
      }
    >
      {renderPage()}
    </ReportWebViewScaffold>
  );
}
