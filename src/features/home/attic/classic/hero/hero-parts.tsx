/*
 * Supplies the surface, the grid and the metric rows that the faces of the hero card share. Both
 * kinds of row hand their score text, width and bar style to one private Row, so the layout of
 * label, score and bar is kept in a single place.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import type { HomeFortuneMetric } from '../home-fortune-data';

/**
 * Keeps a stub of colour visible even for a progress of 0.
 */
const LEAST_FILL_PERCENT = 6;

/**
 * The caller's style is merged last and can override the surface, but the colours and direction
 * can't be changed through props.
 */
export const HeroSurface = ({ style, ...props }: ViewProps) => (
  <Gradient {...props} {...DOWNWARDS} colors={['#EDE0FF', PALETTE.white]} style={[styles.surface, style]} />
);

export const MetricGrid = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.grid, style]} />
);

export function MetricRow({ metric, isUnknown }: { metric: HomeFortuneMetric; isUnknown: boolean }) {
  // A progress of 0.86 gives 86 and 0.02 is lifted to 6, while an unknown metric gets 0 and so no
  // bar.
  const percent = isUnknown ? 0 : Math.max(LEAST_FILL_PERCENT, Math.round(metric.progress * 100));
  return (
    <Row
      metric={metric}
      score={isUnknown ? '—' : String(metric.score)}
      lines={1}
      style={styles.row}
      fill={{ width: `${percent}%` }}
    />
  );
}

/**
 * Its fill sets no width, so the pale bar spans the whole track and gives no hint of a value.
 */
export const LockedMetricRow = ({ metric }: { metric: HomeFortuneMetric }) => (
  <Row metric={metric} score="--" style={styles.lockedRow} fill={styles.lockedFill} />
);

interface RowProps {
  metric: HomeFortuneMetric;
  score: string;
  /**
   * Left out, the label may wrap freely.
   */
  lines?: number;
  style: StyleProp<ViewStyle>;
  fill: StyleProp<ViewStyle>;
}

const Row = ({ metric, score, lines, style, fill }: RowProps) => (
  <View style={style}>
    <View style={styles.words}>
      <Text variant="footnote" weight="regular" numberOfLines={lines} style={styles.label}>
        {metric.label}
      </Text>
      <Text
        variant="footnote"
        weight="semiBold"
        style={styles.score}
        testID={`fortune-hero-metric-${metric.key}-score`}
      >
        {score}
      </Text>
    </View>
    <View style={styles.track}>
      <View style={[styles.fill, { backgroundColor: metric.accentColor }, fill]} />
    </View>
  </View>
);

/**
 * Two rows fit side by side: 48.5% twice leaves a gap of 3%, and 46.5% twice leaves 7%.
 */
const styles = StyleSheet.create({
  surface: { padding: 20, borderRadius: 36, borderWidth: 1, borderColor: PALETTE.white, overflow: 'hidden' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  row: { width: '48.5%' },
  lockedRow: { width: '46.5%' },
  words: { flexDirection: 'row', gap: 8, marginBottom: 4 },
  label: { flex: 1, color: PALETTE.inkMuted },
  score: { color: PALETTE.ink },
  track: { height: 2, borderRadius: 1, backgroundColor: '#E9E9E9', overflow: 'hidden' },
  fill: { height: 2, borderRadius: 1 },
  lockedFill: { opacity: 0.16 },
});
