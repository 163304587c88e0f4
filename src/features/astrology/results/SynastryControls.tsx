import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/colors';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import type { PairSide } from '../chart-data/parameter-models';
import { surfaces } from '../layout/surfaces';

export type SynastryMetadataVariant = 'dual-ring' | 'inter-ring';

interface Sides {
  side: PairSide;
  names: Record<PairSide, string | undefined>;
}

const SIDES = ['a', 'b'] as const;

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
        <SynastryChartToggle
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

interface SynastryChartToggleProps {
  active: boolean;
  label: string;
  accessibilityLabel: string;
  analytics: string;
  onPress: () => void;
  testID: string;
}

const SynastryChartToggle = ({ active, label, ...press }: SynastryChartToggleProps) => (
  <Pressable
    {...press}
    accessibilityRole="button"
    accessibilityState={{ selected: active }}
    hitSlop={4}
    style={styles.toggle}
  >
    {active ? (
      <Gradient
        colors={[PALETTE.brandLight, PALETTE.brandVivid]}
        style={styles.activeSurface}
        testID={`${press.testID}-active-surface`}
      />
    ) : (
      <View style={styles.inactiveSurface} testID={`${press.testID}-inactive-surface`}>
        <Blur intensity={6} tint="light" style={StyleSheet.absoluteFill} />
      </View>
    )}
    <Text numberOfLines={1} weight="medium" style={[styles.toggleLabel, active && styles.activeLabel]}>
      {label}
    </Text>
  </Pressable>
);

// Whose planets stand on which ring.
export function RingSummary({ side, names, variant }: Sides & { variant: SynastryMetadataVariant }) {
  const { t } = useTranslation('home');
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

const Ring = ({ text }: { text: string }) => (
  <Text numberOfLines={1} variant="caption1" weight="regular" style={styles.ring}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  toggles: { flex: 1, gap: 12 },
  toggle: { maxWidth: 132, height: 36, justifyContent: 'center', paddingHorizontal: 18 },
  activeSurface: { ...StyleSheet.absoluteFill, borderRadius: 999 },
  inactiveSurface: { ...StyleSheet.absoluteFill, ...surfaces.pill },
  toggleLabel: { color: PALETTE.ink, fontSize: 14 },
  activeLabel: { color: PALETTE.white },
  rings: { gap: 20 },
  ring: { maxWidth: '45%', color: PALETTE.inkMuted },
  interRing: { flexShrink: 1, color: PALETTE.inkMuted, fontSize: 14 },
});
