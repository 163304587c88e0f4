import type { ReportPurchaseHistoryClientItem as Purchase } from '@orlavo/shared-types/report-purchase';
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { PagedList } from '@/ui/lists/PagedList';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { isSoulmatePortrait } from '../catalog/report-offer';
import { useReportCatalog } from '../catalog/use-report-catalog';
import { ReportCardSkeleton } from '../list/ReportCard';
import { PurchaseCard } from './PurchaseCard';
import { useReportPurchaseHistory } from './use-report-purchase-history';

function openReport(purchase: Purchase, reportTitle: string) {
  const { reportDocumentId, reportDocumentCode, reportType, resultId } = purchase;
  if (!reportDocumentId) return;
  if (isSoulmatePortrait(purchase) && resultId) {
    router.navigate({ pathname: '/soulmate-portrait', params: { resultId } });
    return;
  }
  router.navigate({
    pathname: '/report-detail',
    params: { reportDocumentCode: reportDocumentCode ?? '', reportDocumentId, reportTitle, reportType },
  });
}

export function MyReportsScreen() {
  const { t } = useTranslation('reports');
  const { bottom } = useSafeAreaInsets();
  const guard = useNavigationSingleFlight();
  const catalog = useReportCatalog().data?.items;
  const history = useReportPurchaseHistory(true, true);
  const { pages, error, isLoading, isRefreshing, hasNextPage, isFetchingNextPage } = history;
  const purchases = error || pages.length === 0 ? undefined : pages.flatMap(({ items }) => items);

  return (
    <AppBackground>
      <InsetPageHeader
        title={t('myReports.title')}
        accessibilityLabel={t('actions.back')}
        backButtonAnalytics="reports.my-reports.back"
        onBackPress={() => goBackOr('/reports')}
        testID="my-reports-header"
      />
      <PagedList
        analytics="reports.my-reports"
        query={{ ...history, isFetching: isLoading || isRefreshing || isFetchingNextPage }}
        items={purchases}
        keyExtractor={({ purchaseId }) => purchaseId}
        renderItem={({ item }) => (
          <PurchaseCard
            purchase={item}
            coverUrl={catalog?.find(({ reportId }) => reportId === item.reportId)?.coverImageUrl}
            onView={(title) => guard(() => openReport(item, title))}
          />
        )}
        loading={
          <View style={styles.cards} testID="my-reports-loading">
            {[1, 2, 3].map((key) => (
              <ReportCardSkeleton key={key} testID="my-reports-loading-skeleton" />
            ))}
          </View>
        }
        failed={
          <LoadFailed
            error={error}
            message={t('history.error')}
            retryLabel={t('actions.retry')}
            analytics="reports.my-reports.retry"
            onRetry={history.refetch}
            retryTestID="my-reports-retry"
            testID="my-reports-error-state"
          />
        }
        empty={<Empty title={t('history.empty')} testID="my-reports-empty-state" />}
        endLabel={null}
        onScrollEndDrag={() => {
          if (hasNextPage && !isFetchingNextPage) void history.fetchNextPage();
        }}
        contentContainerStyle={[styles.cards, styles.content, { paddingBottom: bottom + 24 }]}
        testID="my-reports-list"
      />
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
  content: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 16 },
});
