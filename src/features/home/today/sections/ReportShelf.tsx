/*
 * Lays out report cards in a strip and opens the right preview for the one pressed. The shelf asks
 * once whether a free report is available and gives each card a plain flag, so the cards do not
 * work out the price rule themselves. A card then chooses between the free mark and the coin
 * price, and on a press between the profile editor, the portrait page and the general preview.
 */
import type { ReportCatalogListItem } from '@orlavo/shared-types/report-catalog';
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import {
  FreeReportPriceBadge,
  FreeReportPriceMark,
  useReportBenefitAvailability,
} from '@/features/reports/public/free-price';
import { useRequirePersonalProfile } from '@/features/user-profile/public/requirement';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { HomeGlassBackground } from '../glass';
import { openTracked } from '../navigate-from-home';
import { Strip } from '../Strip';

/**
 * Soulmate portraits keep their coin price even while a free report is available; other types turn
 * free together. The list is drawn in the order given, and an empty one gives an empty strip, so
 * the caller decides whether to show the section at all.
 */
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
  /**
   * Changes only how the price is shown. It is not passed on to the preview route.
   */
  isFree: boolean;
}

/**
 * The glass gets no blur target, so it blurs the page's background. The free mark is told to leave
 * out its badge, because the badge is placed separately beside it, where it can shrink in the
 * narrow footer.
 */
function ReportCard({ report, isFree }: ReportCardProps) {
  const { t } = useTranslation('home');
  const { t: reportText } = useTranslation('reports');
  // Called with showDialog false, it serves as a plain yes-or-no check, and the card does the
  // redirect itself.
  const requireProfile = useRequirePersonalProfile();
  const guard = useNavigationSingleFlight();
  const { reportId, reportType } = report;

  // The profile check comes first, so without a profile no preview opens, whatever the type. That
  // detour uses the router directly and is not recorded as a preview visit; the two previews go
  // through openTracked with the same point. A portrait has its own page and needs no report id.
  // For the rest, a missing type is left out of the parameters altogether rather than sent as
  // undefined.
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
              {reportText('unlocked', { count: report.displayUnlockedCount })}
            </Text>
            {isFree ? (
              <View style={styles.price}>
                <FreeReportPriceMark
                  compact
                  showBadge={false}
                  freeLabel={reportText('purchase.free')}
                  freeNowLabel={reportText('purchase.freeNow')}
                  price={report.priceCoins}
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
              <CoinAmount variant="footnote" amount={report.priceCoins} coinSize={14} style={styles.price} />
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

/**
 * The sizes depend on one another: a card of 128 less 10 of padding above and below leaves 108,
 * exactly the cover's height. Across, 284 less 20 of padding, the 84 cover and a gap of 10 leaves
 * 170 for the texts. The footer's automatic top margin holds it at the bottom however short the
 * summary is. The badge style sets the position back to relative with zero offsets and automatic
 * width, so it takes its place in the price row.
 */
const styles = StyleSheet.create({
  card: { width: 284, height: 128, flexDirection: 'row', gap: 10, padding: 10 },
  cover: { width: 84, height: 108, borderRadius: 14, overflow: 'hidden' },
  texts: { flex: 1, minWidth: 0 },
  title: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
  footer: { flexDirection: 'row', alignItems: 'flex-end', gap: 4, marginTop: 'auto' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  freeNow: { position: 'relative', top: 0, right: 0, width: 'auto', flexShrink: 1 },
  button: { paddingHorizontal: 10, paddingVertical: 7, borderRadius: 15, backgroundColor: PALETTE.brand },
  label: { color: PALETTE.white },
});
