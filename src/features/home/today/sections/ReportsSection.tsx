/*
 * Loads the report catalog and shows it as a titled shelf, with a placeholder while it loads and a
 * failure block when it cannot. Failures are shared with the rest of the home through
 * useMissingPart.
 */
import { router } from 'expo-router';
import { View } from 'react-native';
import { useReportCatalog } from '@/features/reports/public/catalog';
import { useTranslation } from '@/i18n';
import { filterReportCatalogForDevice, useHuaweiReportRestriction } from '@/services/report-restriction';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Bone } from '@/ui/states/Skeleton';
import { useMissingPart } from '../missing-parts';
import { ReportShelf } from './ReportShelf';
import { SectionTitle } from './SectionTitle';

export function ReportsSection() {
  const { t } = useTranslation('home');
  const { data, error, refetch } = useReportCatalog();
  const guard = useNavigationSingleFlight();
  const isRestricted = useHuaweiReportRestriction();
  // Stays undefined until data arrives, which is distinct from a list the filter has emptied.
  const reports = data && filterReportCatalogForDevice(data.items, isRestricted);
  // A failed refresh with older data still at hand does not count as missing, so the shelf stays.
  const isMissing = !data && error !== null;
  const { isToldAbove, askForAll } = useMissingPart('reports', isMissing, refetch);
  // Sits after the hooks, which must run on every render. A hidden section thus stays registered,
  // and the shared retry reaches it too.
  if (isToldAbove || reports?.length === 0) return null;
  return (
    <View>
      <SectionTitle mark="reports" onViewAll={() => guard(() => router.navigate('/reports'))}>
        {t('newHome.sections.reports')}
      </SectionTitle>
      {reports ? (
        <ReportShelf reports={reports} />
      ) : isMissing ? (
        <LoadFailed compact error={error} analytics="new_home.reports.retry" onRetry={askForAll} />
      ) : (
        <Bone height={136} radius={20} />
      )}
    </View>
  );
}
