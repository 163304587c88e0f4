import type { ReportCatalogListItem } from '@orlavo/shared-types/report-catalog';
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { formatUnlockedCount } from '@/features/reports/public/catalog';
import {
  FreeReportPriceBadge,
  FreeReportPriceMark,
  useReportBenefitAvailability,
} from '@/features/reports/public/free-price';
import { useRequirePersonalProfile } from '@/features/user-profile/public/requirement';
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { PALETTE } from '@/ui/look/colors';
import { Coin } from '@/ui/pictures/Coin';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';
import { HomeGlassBackground } from '../glass';
import { openTracked } from '../navigate-from-home';
import { Strip } from '../Strip';

export function ReportShelf({ reports }: { reports: readonly ReportCatalogListItem[] }) {
  const hasFreeReport = useReportBenefitAvailability().isAvailable;
  return (
    <Strip>
      {reports.map((report) => (
        <ReportCard
          key={report.reportId}
          report={report}
          isFree={hasFreeReport && report.reportType !== 'soulmate_portrait'}
        />
      ))}
    </Strip>
  );
}

interface ReportCardProps {
  report: ReportCatalogListItem;
  isFree: boolean;
}

function ReportCard({ report, isFree }: ReportCardProps) {
  const { t } = useTranslation('home');
  const { t: reportText } = useTranslation('reports');
  const locale = useLocaleStore((state) => state.locale);
  const requireProfile = useRequirePersonalProfile();
  const guard = useNavigationSingleFlight();
  const { reportId, reportType } = report;
  const price = formatCoins(report.priceCoins, locale);

  function preview() {
    if (!requireProfile({ showDialog: false })) router.navigate('/user-profile-edit');
    else if (reportType === 'soulmate_portrait')
      openTracked('sheet1.p10', { pathname: '/soulmate-portrait' });
    else
      openTracked('sheet1.p10', {
        pathname: '/report-preview',
        params: { reportId, ...(reportType && { reportType }) },
      });
  }

  return (
    <View style={styles.card} testID={`new-home-report-card-${reportId}`}>
      <HomeGlassBackground borderRadius={20} />
      <RemotePicture fromAnyHost url={report.coverImageUrl} style={styles.cover} />
      <View style={styles.texts}>
        <Text variant="footnote" weight="semiBold" numberOfLines={1} style={styles.title}>
          {report.title}
        </Text>
        <Text variant="caption1" weight="regular" numberOfLines={2} style={styles.muted}>
          {report.summary}
        </Text>
        <View style={styles.footer} testID={`new-home-report-footer-${reportId}`}>
          <View style={styles.texts} testID={`new-home-report-metadata-${reportId}`}>
            <Text variant="caption2" weight="regular" numberOfLines={2} style={styles.muted}>
              {formatUnlockedCount(report, reportText, locale)}
            </Text>
            {isFree ? (
              <View style={styles.price}>
                <FreeReportPriceMark
                  compact
                  showBadge={false}
                  freeLabel={reportText('purchase.free')}
                  freeNowLabel={reportText('purchase.freeNow')}
                  price={price}
                  priceAccessibility={reportText('accessibility.price', { coins: report.priceCoins })}
                  testIDSuffix={reportId}
                />
                <FreeReportPriceBadge
                  compact
                  freeNowLabel={reportText('purchase.freeNow')}
                  style={styles.freeNow}
                  testIDSuffix={reportId}
                />
              </View>
            ) : (
              <View style={styles.price}>
                <Coin style={styles.coin} />
                <Text variant="footnote" weight="semiBold" style={styles.title}>
                  {price}
                </Text>
              </View>
            )}
          </View>
          <Pressable
            analytics={{ name: 'new_home.report.preview', params: { reportType } }}
            accessibilityRole="button"
            hitSlop={8}
            onPress={() => guard(preview)}
            style={styles.button}
          >
            <Text variant="caption1" weight="semiBold" style={styles.label}>
              {t('newHome.actions.preview')}
            </Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 284, height: 128, flexDirection: 'row', gap: 10, padding: 10 },
  cover: { width: 84, height: 108, borderRadius: 14, overflow: 'hidden' },
  texts: { flex: 1, minWidth: 0 },
  title: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
  footer: { flexDirection: 'row', alignItems: 'flex-end', gap: 4, marginTop: 'auto' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  coin: { width: 14, height: 14 },
  freeNow: { position: 'relative', top: 0, right: 0, width: 'auto', flexShrink: 1 },
  button: { paddingHorizontal: 10, paddingVertical: 7, borderRadius: 15, backgroundColor: PALETTE.brand },
  label: { color: PALETTE.white },
});
