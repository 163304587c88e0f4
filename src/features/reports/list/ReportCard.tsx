import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { FreeReportPriceMark } from '../badges/FreeReportPrice';
import { ReportNewBadge } from '../badges/ReportNewBadge';
import type { ReportCatalogItem } from '../catalog/report-catalog.service';
import { getFirstDiscountPrice } from '../catalog/report-offer';

interface PriceProps {
  report: ReportCatalogItem;
  isFree: boolean;
}

export function ReportCard({ report, isFree, onPreview }: PriceProps & { onPreview: () => void }) {
  const { t } = useTranslation('reports');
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
          {t('unlocked', { count: report.displayUnlockedCount })}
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
  const { reportId, priceCoins } = report;
  const discounted = getFirstDiscountPrice(report);
  if (isFree) {
    return (
      <FreeReportPriceMark
        compact
        freeLabel={t('purchase.free')}
        freeNowLabel={t('purchase.freeNow')}
        price={priceCoins}
        priceAccessibility={t('accessibility.price', { coins: priceCoins })}
        testIDSuffix={reportId}
      />
    );
  }
  return (
    <View style={cardStyles.row}>
      <CoinAmount
        variant="subhead"
        amount={discounted ?? priceCoins}
        coinSize={12}
        style={cardStyles.row}
        textStyle={cardStyles.price}
        testID={`report-price-${reportId}`}
      />
      {discounted !== null && (
        <Text
          variant="caption1"
          weight="regular"
          style={cardStyles.struck}
          testID={`report-original-price-${reportId}`}
        >
          {formatCoins(priceCoins)}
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
  price: { color: PALETTE.brand },
  struck: { color: PALETTE.inkMuted, textDecorationLine: 'line-through' },
  button: { height: 30, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 15 },
  buttonLabel: { color: PALETTE.white },
  bones: { flex: 1, justifyContent: 'space-between', paddingVertical: 6 },
});
