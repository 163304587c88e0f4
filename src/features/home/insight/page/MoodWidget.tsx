/*
 * Shows the overall score in large type beside one vertical bar for each metric. The widget holds
 * no state: scores come in as props, and colours, labels, order and bar height come from the
 * metric cards module, whose track height also sizes the skeleton's neighbours in spirit but not
 * in code.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import type { FortuneMetrics, FortunePeriod } from '../../fortune/fortune-payload';
import { NewHomeMoodScoreUnderline } from '../../pictures';
import {
  getMetricLabel,
  getMoodFillHeight,
  METRIC_CARDS,
  type MetricKey,
  MOOD_METRIC_ORDER,
  MOOD_TRACK_HEIGHT,
  shortenMetricLabel,
} from './metric-cards';

interface MoodWidgetProps {
  metricValues: FortuneMetrics;
  overallLabel: string;
  overallScore: number;
  period: FortunePeriod;
}

/**
 * The overall label arrives translated from the parent, while the metric labels are translated and
 * shortened here.
 */
export function MoodWidget({ metricValues, overallLabel, overallScore, period }: MoodWidgetProps) {
  const { t } = useTranslation('home');
  return (
    <View style={styles.widget}>
      <View style={styles.overall}>
        <Text weight="bold" style={styles.overallScore} testID={`fortune-insight-${period}-score`}>
          {overallScore}
        </Text>
        <NewHomeMoodScoreUnderline width={67} height={9} />
        <Text variant="footnote" weight="medium" style={styles.overallLabel}>
          {overallLabel}
        </Text>
      </View>
      {MOOD_METRIC_ORDER.map((key) => (
        <MoodMetric
          key={key}
          colors={METRIC_CARDS[key].bar}
          label={shortenMetricLabel(getMetricLabel(t, key))}
          metricKey={key}
          score={metricValues[key]}
        />
      ))}
    </View>
  );
}

interface MoodMetricProps {
  /**
   * Gradient stops from the top of the full track to its bottom.
   */
  colors: readonly string[];
  label: string;
  metricKey: MetricKey;
  score: number;
}

/**
 * The gradient is as high as the whole track and anchored to the bottom, and the fill clips it. A
 * score of 50 gives a fill of 28 out of 55, which uncovers the lower 28 of the gradient, so a low
 * bar shows just the bottom colours and not a squeezed copy of them all. The number below is the
 * score as given, even where the fill is capped.
 */
export const MoodMetric = ({ colors, label, metricKey, score }: MoodMetricProps) => (
  <View style={styles.metric}>
    <View style={styles.track}>
      <View style={[styles.fill, { height: getMoodFillHeight(score) }]}>
        <Gradient colors={colors} {...DOWNWARDS} style={styles.paint} />
      </View>
    </View>
    <Text
      variant="subhead"
      weight="semiBold"
      style={styles.score}
      testID={`fortune-insight-${metricKey}-score`}
    >
      {score}
    </Text>
    <Text variant="caption2" weight="regular" numberOfLines={2} style={styles.label}>
      {label}
    </Text>
  </View>
);

/**
 * Two heights must agree here: track and paint both use MOOD_TRACK_HEIGHT, the height that
 * getMoodFillHeight scales to. The track's flex-end makes the fill grow upwards from the bottom.
 */
const styles = StyleSheet.create({
  widget: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 4,
    paddingHorizontal: 8,
  },
  overall: { minWidth: '30%', alignItems: 'center' },
  overallScore: { fontSize: 56, lineHeight: 62, color: PALETTE.brandDeep },
  overallLabel: { marginTop: 6, color: PALETTE.inkMuted },
  metric: { flexShrink: 1, minWidth: 32, alignItems: 'center' },
  track: {
    width: 8,
    height: MOOD_TRACK_HEIGHT,
    justifyContent: 'flex-end',
    borderRadius: 4,
    backgroundColor: PALETTE.white,
  },
  fill: { borderRadius: 4, overflow: 'hidden' },
  paint: { position: 'absolute', bottom: 0, width: 8, height: MOOD_TRACK_HEIGHT },
  score: { marginTop: 4, color: PALETTE.ink },
  label: { color: PALETTE.inkMuted, textAlign: 'center' },
});
