/*
 * Renders the two toggles that pick a side of a synastry chart, and the summary that names its
 * rings. Neither holds state: both get the side and the names from the caller, and a press only
 * reports a side through onPick. A missing name becomes a translated label on a toggle, but a
 * capital letter in the summary and for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import type { PairSide } from '../chart-data/parameter-models';
import { PairSideToggle } from '../layout/PairSideToggle';

/**
 * The first names both rings, the second only the person who isn't on the active side.
 */
export type SynastryMetadataVariant = 'dual-ring' | 'inter-ring';

interface Sides {
  side: PairSide;
  names: Record<PairSide, string | undefined>;
}

const SIDES = ['a', 'b'] as const;

/**
 * Only a missing name falls back, an empty one stays empty. With no name for 'b', the result is
 * 'B'.
 */
const nameOf = (names: Sides['names'], side: PairSide) => names[side] ?? side.toUpperCase();

export function SynastryToggleGroup({
  side: active,
  names,
  onPick,
}: Sides & { onPick: (side: PairSide) => void }) {
  const { t } = useTranslation('home');
  return (
    <View style={[styles.row, styles.toggles]} testID="synastry-chart-toggle-group">
      {SIDES.map((side) => (
        <PairSideToggle
          key={side}
          active={side === active}
          label={names[side] ?? t(`parameters.pairSides.${side}`)}
          accessibilityLabel={`${nameOf(names, side)} chart`}
          analytics={`astrology.pair_chart_result_body.select_chart_${side}`}
          onPress={() => onPick(side)}
          testID={`synastry-chart-toggle-${side}`}
        />
      ))}
    </View>
  );
}

// Whose planets stand on which ring.
export function RingSummary({ side, names, variant }: Sides & { variant: SynastryMetadataVariant }) {
  const { t } = useTranslation('home');
  // The active side stands on the inner ring and the other one on the outer. For side 'b', the
  // inner ring carries the name of b and the outer ring that of a.
  const outerName = nameOf(names, side === 'a' ? 'b' : 'a');
  return (
    <View style={[styles.row, styles.rings]} testID="synastry-chart-ring-summary">
      {variant === 'inter-ring' ? (
        <Text numberOfLines={1} weight="regular" style={styles.interRing}>{`Inter Ring：${outerName}`}</Text>
      ) : (
        <>
          <Ring text={`${t('parameters.chart.innerRing')}: ${nameOf(names, side)}`} />
          <Ring text={`${t('parameters.chart.outerRing')}: ${outerName}`} />
        </>
      )}
    </View>
  );
}

/**
 * One line and at most 45% of the row, so that a long name is cut off and leaves room for the
 * other ring.
 */
const Ring = ({ text }: { text: string }) => (
  <Text numberOfLines={1} variant="caption1" weight="regular" style={styles.ring}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  toggles: { flex: 1, gap: 12 },
  rings: { gap: 20 },
  ring: { maxWidth: '45%', color: PALETTE.inkMuted },
  interRing: { flexShrink: 1, color: PALETTE.inkMuted, fontSize: 14 },
});
