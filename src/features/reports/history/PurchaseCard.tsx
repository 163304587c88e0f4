import type { ReportPurchaseHistoryClientItem } from '@orlavo/shared-types/report-purchase';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { useLocaleStore } from '@/store/locale.store';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { cardStyles } from '../list/ReportCard';
import { getReportPurchaseHistoryStatusKey } from './history-status';

interface PurchaseCardProps {
  purchase: ReportPurchaseHistoryClientItem;
  coverUrl: string | undefined;
  onView: (title: string) => void;
}

export function PurchaseCard({ purchase, coverUrl, onView }: PurchaseCardProps) {
  const { t } = useTranslation('reports');
  const locale = useLocaleStore((state) => state.locale);
  const { purchaseId, localizedContent, status, reportDocumentId } = purchase;
  const { title, summary } = localizedContent[locale] ?? localizedContent.en;
  const coverLabel = t('accessibility.cover');
  return (
    <View style={cardStyles.card} testID={`my-reports-card-${purchaseId}`}>
      <RemotePicture
        fromAnyHost
        url={coverUrl}
        accessibilityLabel={coverLabel}
        fallback={
          <View accessible role="img" aria-label={coverLabel} style={[cardStyles.cover, styles.blank]} />
        }
        style={cardStyles.cover}
      />
      <View style={cardStyles.texts}>
        <Text variant="subhead" weight="semiBold" numberOfLines={1} style={cardStyles.title}>
          {title}
        </Text>
        <Text variant="caption1" weight="regular" numberOfLines={1} style={cardStyles.summary}>
          {summary}
        </Text>
        <View style={cardStyles.footer}>
          <Text
            variant="caption1"
            weight="medium"
            style={styles.status}
            testID={`my-reports-status-${purchaseId}`}
          >
            {t(getReportPurchaseHistoryStatusKey(status))}
          </Text>
          {reportDocumentId ? (
            <Pressable
              accessibilityRole="button"
              analytics="reports.my-reports.open"
              hitSlop={8}
              onPress={() => onView(title)}
              testID={`my-reports-view-${purchaseId}`}
            >
              <Gradient colors={[PALETTE.brandLight, PALETTE.brandVivid]} style={cardStyles.button}>
                <Text variant="caption1" weight="semiBold" style={cardStyles.buttonLabel}>
                  {t('myReports.view')}
                </Text>
              </Gradient>
            </Pressable>
          ) : null}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  blank: { backgroundColor: PALETTE.brandTint },
  status: { flexShrink: 1, paddingVertical: 6, color: PALETTE.brandDeep },
});
