import { Image, StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { useLocaleStore } from '@/store/locale.store';
import { PALETTE } from '@/ui/look/colors';
import { masterImages } from '@/ui/pictures/images/master-images';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { Text } from '@/ui/text/Text';
import { FreeReportPriceMark } from '../badges/FreeReportPrice';
import { ReportNewBadge } from '../badges/ReportNewBadge';
import type { ReportCatalogItem } from '../catalog/report-catalog.service';
import { formatUnlockedCount, getFirstDiscountPrice } from '../catalog/report-offer';

interface PriceProps {
  report: ReportCatalogItem;
  isFree: boolean;
}

export function ReportCard({ report, isFree, onPreview }: PriceProps & { onPreview: () => void }) {
  const { t } = useTranslation('reports');
  const locale = useLocaleStore((state) => state.locale);
  return (
    <View style={cardStyles.card} testID="report-card">
      <RemotePicture
        fromAnyHost
        url={report.coverImageUrl}
        accessibilityLabel={t('accessibility.cover')}
        style={cardStyles.cover}
      />
      <View style={cardStyles.texts}>
        <View style={cardStyles.row}>
          <Text variant="subhead" weight="semiBold" numberOfLines={1} style={cardStyles.title}>
            {report.title}
          </Text>
          {report.isNew && <ReportNewBadge />}
        </View>
        <Text variant="caption1" weight="regular" numberOfLines={1} style={cardStyles.summary}>
          {report.summary}
        </Text>
        <Text variant="caption2" weight="regular" numberOfLines={1} style={cardStyles.muted}>
          {formatUnlockedCount(report, t, locale)}
        </Text>
        <View style={cardStyles.footer}>
          <Price report={report} isFree={isFree} />
          <Pressable
            analytics="reports.screen.preview"
            accessibilityRole="button"
            accessibilityLabel={t('actions.preview')}
            hitSlop={8}
            onPress={onPreview}
            testID={`report-preview-${report.reportId}`}
          >
            <Gradient colors={[PALETTE.brandLight, PALETTE.brandVivid]} style={cardStyles.button}>
              <Text variant="caption1" weight="semiBold" style={cardStyles.buttonLabel}>
                {t('actions.preview')}
              </Text>
            </Gradient>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

function Price({ report, isFree }: PriceProps) {
  const { t } = useTranslation('reports');
  const locale = useLocaleStore((state) => state.locale);
  const { reportId, priceCoins } = report;
  const discounted = getFirstDiscountPrice(report);
  const coins = discounted ?? priceCoins;
  const price = formatCoins(coins, locale);
  const spoken = t('accessibility.price', { coins });
  if (isFree) {
    return (
      <FreeReportPriceMark
        compact
        freeLabel={t('purchase.free')}
        freeNowLabel={t('purchase.freeNow')}
        price={price}
        priceAccessibility={spoken}
        testIDSuffix={reportId}
      />
    );
  }
  return (
    <View style={cardStyles.row}>
      <Image aria-hidden source={masterImages.orlavoCoin} style={cardStyles.coin} />
      <Text
        variant="subhead"
        weight="semiBold"
        accessibilityLabel={spoken}
        style={cardStyles.price}
        testID={`report-price-${reportId}`}
      >
        {price}
      </Text>
      {discounted !== null && (
        <Text
          variant="caption1"
          weight="regular"
          style={cardStyles.struck}
          testID={`report-original-price-${reportId}`}
        >
          {formatCoins(priceCoins, locale)}
        </Text>
      )}
    </View>
  );
}

export const ReportCardSkeleton = ({ testID = 'reports-loading-skeleton' }) => (
  <Skeleton style={cardStyles.card} testID={testID}>
    <Bone width={84} height={105} radius={12} />
    <View style={cardStyles.bones}>
      <Bone width="70%" height={14} />
      <Bone width="92%" />
      <Bone width="38%" />
      <Bone height={22} />
    </View>
  </Skeleton>
);

export const cardStyles = StyleSheet.create({
  card: {
    minHeight: 123,
    flexDirection: 'row',
    gap: 12,
    padding: 8,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: PALETTE.white,
    backgroundColor: 'rgba(255, 255, 255, 0.78)',
  },
  cover: { width: 84, height: 105, borderRadius: 12, overflow: 'hidden' },
  texts: { flex: 1, minWidth: 0, gap: 2, paddingTop: 2, paddingRight: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1, color: PALETTE.ink },
  summary: { color: PALETTE.inkSoft },
  muted: { color: PALETTE.inkMuted },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 'auto' },
  coin: { width: 12, height: 12 },
  price: { color: PALETTE.brand },
  struck: { color: PALETTE.inkMuted, textDecorationLine: 'line-through' },
  button: { height: 30, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 15 },
  buttonLabel: { color: PALETTE.white },
  bones: { flex: 1, justifyContent: 'space-between', paddingVertical: 6 },
});
