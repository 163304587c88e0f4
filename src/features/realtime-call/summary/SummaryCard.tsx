import { Image, StyleSheet, View } from 'react-native';
import { formatDuration } from '@/core/time/duration';
import { formatVoiceBillingUnit, resolveVoiceBillingUnitLocale } from '@/features/billing/public/hints';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { masterImages } from '@/ui/pictures/images/master-images';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { Text } from '@/ui/text/Text';
import type { RealtimeCallSummaryParams } from './realtimeCallSummaryRoute';

export function SummaryCard({ summary }: { summary: RealtimeCallSummaryParams }) {
  const { t, i18n } = useTranslation('realtimeCall');
  const { stepMinutes } = summary;
  const unit =
    stepMinutes && formatVoiceBillingUnit(stepMinutes, resolveVoiceBillingUnitLocale(i18n.language));
  const rows = [
    ['connectedTime', formatDuration(summary.voiceDurationSec)],
    ['couponDuration', `${Math.floor(summary.discountDurationSec / 60)} ${t('summary.units.minutes')}`],
    ['billingRule', [summary.unitCoins, t('summary.units.coins'), unit].filter(Boolean).join(' ')],
  ] as const;

  return (
    <View style={styles.card} testID="realtime-call-summary-card">
      {rows.map(([name, value]) => (
        <View key={name} style={styles.row}>
          <Text variant="footnote" style={styles.label}>
            {t(`summary.rows.${name}`)}
          </Text>
          <Text variant="footnote" weight="medium" style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
      <View style={styles.divider} />
      <View style={styles.row}>
        <Text variant="subhead" weight="semiBold" style={styles.totalLabel}>
          {t('summary.rows.totalCost')}
        </Text>
        <Image source={masterImages.orlavoCoin} style={styles.coin} />
        <Text
          variant="title3"
          weight="semiBold"
          style={styles.total}
          testID="realtime-call-summary-total-cost"
        >
          {summary.consumedCoins.toFixed(2)}
        </Text>
      </View>
    </View>
  );
}

export function RealtimeCallSummarySkeleton() {
  const { t } = useTranslation('realtimeCall');
  return (
    <View role="progressbar" aria-label={t('summary.states.loading')} testID="realtime-call-summary-skeleton">
      <Skeleton style={styles.bones}>
        <View style={styles.card}>
          {[60, 50, 130].map((width) => (
            <View key={width} style={styles.row}>
              <Bone width={100} height={14} style={styles.labelBone} />
              <Bone width={width} height={14} />
            </View>
          ))}
          <View style={styles.divider} />
          <View style={styles.row}>
            <Bone width={90} height={18} style={styles.labelBone} />
            <Bone width={22} height={22} />
            <Bone width={56} height={18} />
          </View>
        </View>
        <Bone width={180} height={18} style={styles.centered} />
        <View style={[styles.row, styles.centered]}>
          {[1, 2, 3, 4, 5].map((star) => (
            <Bone key={star} width={38} height={38} />
          ))}
        </View>
        <Bone height={160} radius={16} />
        <Bone height={48} />
      </Skeleton>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 18, borderRadius: 20, backgroundColor: PALETTE.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexShrink: 1, color: PALETTE.inkMuted },
  value: { flexGrow: 1, flexShrink: 1, color: PALETTE.ink, textAlign: 'right' },
  divider: { height: 1, backgroundColor: PALETTE.brandTint },
  totalLabel: { flex: 1, color: PALETTE.ink },
  coin: { width: 22, height: 22 },
  total: { color: PALETTE.brandDeep },
  bones: { gap: 20 },
  labelBone: { marginRight: 'auto' },
  centered: { alignSelf: 'center' },
});
