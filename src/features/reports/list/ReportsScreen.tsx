import { router } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { useAdjustFeatureViewed } from '@/services/adjust/use-adjust-feature-viewed';
import { filterReportCatalogForDevice, useHuaweiReportRestriction } from '@/services/report-restriction';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import type { ReportCatalogItem } from '../catalog/report-catalog.service';
import { isSoulmatePortrait } from '../catalog/report-offer';
import { useReportBenefitAvailability } from '../catalog/use-report-benefit-availability';
import { useReportCatalog } from '../catalog/use-report-catalog';
import { SoulmateFeaturedBanner } from '../soulmate/shop/SoulmateFeaturedBanner';
import { ReportCard, ReportCardSkeleton } from './ReportCard';
import { HEADER_ACTIONS_WIDTH, ReportHeaderActions } from './ReportHeaderActions';
import { SectionHeading } from './SectionHeading';
import { useKeptScroll } from './use-kept-scroll';

const WASH = ['rgba(226, 204, 255, 0.55)', 'rgba(255, 236, 246, 0.35)', 'rgba(243, 236, 255, 0.8)'] as const;

export function ReportsScreen({ isFocused = true }: { isFocused?: boolean }) {
  const { t } = useTranslation('reports');
  const { data, error, isLoadingError, refetch } = useReportCatalog();
  const isRestricted = useHuaweiReportRestriction();
  const hasFreeReport = useReportBenefitAvailability().isAvailable;
  const guard = useNavigationSingleFlight();
  const keptScroll = useKeptScroll(isFocused);
  const { left, right, bottom } = useSafeAreaInsets();
  useAdjustFeatureViewed({
    eventName: 'aiReportViewed',
    screenKey: 'reports',
    ready: Boolean(data),
  });

  const openPortrait = () => guard(() => router.navigate('/soulmate-portrait'));
  function preview(report: ReportCatalogItem) {
    if (isSoulmatePortrait(report)) openPortrait();
    else router.navigate({ pathname: '/report-preview', params: { reportId: report.reportId } });
  }

  function renderCatalog() {
    if (isLoadingError) {
      return (
        <LoadFailed
          error={error}
          title={t('error.title')}
          message={t('error.body')}
          retryLabel={t('actions.retry')}
          analytics="reports.screen.retry"
          onRetry={refetch}
          retryTestID="reports-retry"
          testID="reports-error-state"
        />
      );
    }
    if (!data) return [1, 2, 3, 4].map((key) => <ReportCardSkeleton key={key} />);
    const reports = filterReportCatalogForDevice(data.items, isRestricted);
    if (reports.length === 0)
      return <Empty title={t('empty.title')} message={t('empty.body')} testID="reports-empty-state" />;
    return (
      <View style={styles.list} testID="report-list">
        {reports.map((report) => (
          <ReportCard
            key={report.reportId}
            report={report}
            isFree={hasFreeReport && !isSoulmatePortrait(report)}
            onPreview={() => preview(report)}
          />
        ))}
      </View>
    );
  }

  return (
    <AppBackground cover={<Gradient colors={WASH} {...DOWNWARDS} style={styles.wash} />}>
      <View style={[styles.page, { paddingLeft: left, paddingRight: right }]}>
        <InsetPageHeader
          topOffset={0}
          title={t('title')}
          accessibilityLabel={t('actions.back')}
          backButtonAnalytics="reports.screen.back"
          onBackPress={() => goBackOr('/(tabs)')}
          rightSlot={<ReportHeaderActions />}
          rightSlotWidth={HEADER_ACTIONS_WIDTH}
          testID="reports-header"
        />
        <ScrollView
          {...keptScroll}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
          refreshControl={
            <RefreshControl
              color={PALETTE.brandBright}
              onRefresh={() => refetch({ throwOnError: Boolean(data) })}
            />
          }
          showsVerticalScrollIndicator={false}
          testID="reports-scroll"
        >
          {!isRestricted && <SoulmateFeaturedBanner onPreview={openPortrait} />}
          <SectionHeading>{t('sections.all')}</SectionHeading>
          {renderCatalog()}
        </ScrollView>
      </View>
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  wash: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    gap: 12,
    // The marks of Thai letters reach above the first line.
    paddingTop: 2,
    paddingHorizontal: 16,
  },
  list: { gap: 12 },
});
