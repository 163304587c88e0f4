/*
 * Draws the settled call as a card: the master and the reason for the end on top, rows for time,
 * coupon and billing rule, and the total cost below a divider. The figures come ready from the
 * summary and are only formatted here, while the name and portrait are loaded by the master's id.
 * The skeleton repeats the card's measures and styles, and adds shapes for the review form, so
 * that little moves when the data arrives.
 */
import type { ConsultationOrderEndReason } from '@orlavo/shared-types/billing';
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { formatDuration } from '@/core/time/duration';
import { formatVoiceBillingUnit, resolveVoiceBillingUnitLocale } from '@/features/billing/public/hints';
import { useMasterDetail } from '@/features/master/public/queries';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import type { RealtimeCallSummaryParams } from './realtimeCallSummaryRoute';

/**
 * Null where the order carries no reason; the card then leaves that line out.
 */
type EndReason = ConsultationOrderEndReason | null;

/**
 * The portrait, its bone and the card's offsets are all reckoned from this, so the size can be
 * changed in one place.
 */
const PORTRAIT = 88;

// The others end a call before it has begun.
const ENDED_BY = {
  USER_HANGUP: 'summary.endedBy.user',
  MASTER_HANGUP: 'summary.endedBy.master',
  INSUFFICIENT_BALANCE_ON_ACTIVATE: 'summary.endedBy.balance',
  INSUFFICIENT_BALANCE_ON_NEXT_STEP: 'summary.endedBy.balance',
  SYSTEM_FORCE_CLOSE: 'summary.endedBy.system',
  RISK_BLOCKED: 'summary.endedBy.system',
  INTERNAL_ERROR: 'summary.endedBy.system',
} as const satisfies Partial<Record<ConsultationOrderEndReason, string>>;

/**
 * Narrows the reason to the keys of ENDED_BY, which makes the lookup below type-check. Null and
 * reasons outside the table give false, and no line is shown.
 */
const isKnown = (reason: EndReason): reason is keyof typeof ENDED_BY => reason !== null && reason in ENDED_BY;

/** With whom it was, and why it is over. */
function Master({ masterId, endReason }: { masterId: string; endReason: EndReason }) {
  const { t } = useTranslation('realtimeCall');
  const { master, isLoading } = useMasterDetail({ masterId });
  // While the master loads, an empty tinted circle holds the place. The fallback avatar waits
  // until loading is over, so it doesn't flash up before the real picture.
  return (
    <View style={styles.master}>
      {isLoading ? (
        <View style={styles.portrait} />
      ) : (
        <RemotePicture url={master?.avatarUrl} fallback={sharedAssets.avatar} style={styles.portrait} />
      )}
      <Text variant="title3" weight="semiBold" numberOfLines={2} style={styles.name}>
        {master?.displayName}
      </Text>
      {isKnown(endReason) && (
        <Text variant="footnote" style={styles.reason} testID="realtime-call-summary-end-reason">
          {t(ENDED_BY[endReason])}
        </Text>
      )}
    </View>
  );
}

interface SummaryCardProps {
  summary: RealtimeCallSummaryParams;
  endReason: EndReason;
}

export function SummaryCard({ summary, endReason }: SummaryCardProps) {
  const { t, i18n } = useTranslation('realtimeCall');
  const { stepMinutes } = summary;
  // A null or 0 stepMinutes passes through unformatted and is dropped by filter(Boolean) in the
  // billing row, which then shows the price and the coin word without a unit.
  const unit =
    stepMinutes && formatVoiceBillingUnit(stepMinutes, resolveVoiceBillingUnitLocale(i18n.language));
  // Each first entry is both the React key and the end of a translation key, as in
  // summary.rows.connectedTime; as const keeps them literal for that. The coupon time is cut to
  // whole minutes: 119 seconds show as 1, and 59 as 0.
  const rows = [
    ['connectedTime', formatDuration(summary.voiceDurationSec)],
    ['couponDuration', `${Math.floor(summary.discountDurationSec / 60)} ${t('summary.units.minutes')}`],
    [
      'billingRule',
      [formatCoins(summary.unitCoins), t('summary.units.coins'), unit].filter(Boolean).join(' '),
    ],
  ] as const;

  // The total stands outside the rows because it is drawn with a coin and two decimals rather than
  // as plain text.
  return (
    <View style={styles.card} testID="realtime-call-summary-card">
      <Master masterId={summary.masterId} endReason={endReason} />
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
        <CoinAmount
          variant="title3"
          amount={summary.consumedCoins}
          decimals={2}
          coinSize={22}
          style={styles.cost}
          textStyle={styles.total}
          testID="realtime-call-summary-total-cost"
        />
      </View>
    </View>
  );
}

/**
 * Stands in for the card and the review form while the summary is fetched. The row widths 60, 50
 * and 130 serve as React keys too, so they must stay different from one another.
 */
export function RealtimeCallSummarySkeleton() {
  const { t } = useTranslation('realtimeCall');
  // The bones carry no text, so the role and label are what tell a screen reader that something is
  // loading.
  return (
    <View role="progressbar" aria-label={t('summary.states.loading')} testID="realtime-call-summary-skeleton">
      <Skeleton style={styles.bones}>
        <View style={styles.card}>
          <View style={styles.master}>
            <Bone width={PORTRAIT} height={PORTRAIT} radius={PORTRAIT / 2} />
            <Bone width={130} height={20} />
            <Bone width={150} height={14} />
          </View>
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

/**
 * The numbers hang together: the card's top margin of 44 leaves room for the half portrait, and
 * the master block's margin of -62 undoes the card's padding of 18 and then climbs those 44.
 * Change the padding and the 18 has to follow.
 */
const styles = StyleSheet.create({
  card: { gap: 12, marginTop: PORTRAIT / 2, padding: 18, borderRadius: 20, backgroundColor: PALETTE.white },
  // Half of the portrait stands above the card.
  master: { alignItems: 'center', gap: 4, marginTop: -18 - PORTRAIT / 2, marginBottom: 6 },
  portrait: {
    width: PORTRAIT,
    height: PORTRAIT,
    borderRadius: PORTRAIT / 2,
    borderWidth: 3,
    borderColor: PALETTE.white,
    backgroundColor: PALETTE.brandTint,
  },
  // Keeps its line until the name is there.
  name: { minHeight: 28, color: PALETTE.ink, textAlign: 'center' },
  reason: { color: PALETTE.inkSoft, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexShrink: 1, color: PALETTE.inkMuted },
  value: { flexGrow: 1, flexShrink: 1, color: PALETTE.ink, textAlign: 'right' },
  divider: { height: 1, backgroundColor: PALETTE.brandTint },
  totalLabel: { flex: 1, color: PALETTE.ink },
  cost: { gap: 8 },
  total: { color: PALETTE.brandDeep },
  bones: { gap: 20 },
  labelBone: { marginRight: 'auto' },
  centered: { alignSelf: 'center' },
});
