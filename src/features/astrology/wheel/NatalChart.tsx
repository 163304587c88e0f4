/*
 * Draws a whole wheel as one SVG, either a single chart or, with an overlay, two charts around
 * each other. The data is checked first, then layOutWheel works out the places of lines and
 * labels, and the elements here only paint them. Later elements cover earlier ones, so the ring's
 * picture lies under the cusps, and the labels lie over the aspect lines.
 */
import { memo, useId } from 'react';
import { StyleSheet } from 'react-native';
import ringPicture from '@/assets/astrology/yuan.webp';
import { Circle, ClipPath, Defs, G, Line, Svg, SvgImage, SvgText } from '@/platform/vector';
import {
  ASPECT_CLIP_PATH_ID,
  ASPECT_RADIUS,
  CENTER,
  CHART_BACKGROUND_RADIUS,
  PLANET_GUIDE_RADIUS,
  VIEWBOX_SIZE,
} from './geometry';
import { HouseCusps } from './HouseCusps';
import { layOutWheel, type WheelLabel } from './lay-out-wheel';
import { SignRing } from './SignRing';
import { type ComparisonOverlay, isRenderableNatalChartData, type WheelData } from './wheel-data';

/**
 * Generic in the data, so that the single wheel and the bi-wheels share the same frame props.
 */
export interface WheelProps<Data> {
  chartData: Data;
  size?: number | string;
  testID?: string;
}

interface NatalChartProps extends WheelProps<WheelData> {
  /**
   * An overlay also changes the inner chart, whose labels become smaller and move to the overlay's
   * own radii.
   */
  comparisonOverlay?: ComparisonOverlay;
  // The chart's own aspects. Those of an overlay are always drawn.
  showAspects?: boolean;
}

const MIDDLE = { cx: CENTER, cy: CENTER };

/**
 * The key holds the position as well as the test id, so two objects with the same id still get
 * different keys when they stand apart.
 */
const Labels = ({ labels }: { labels: WheelLabel[] }) =>
  labels.map(({ symbol, ...label }) => (
    <SvgText {...label} key={`${label.testID} ${label.x} ${label.y}`} textAnchor="middle">
      {symbol}
    </SvgText>
  ));

export const NatalChart = memo(function NatalChart({
  chartData,
  size = VIEWBOX_SIZE,
  comparisonOverlay,
  showAspects,
  testID,
}: NatalChartProps) {
  // A browser would take the first clip of this name, which may lie in a hidden page.
  const clipId = `${ASPECT_CLIP_PATH_ID}-${useId().replace(/\W/g, '')}`;
  // This return has to stay below useId, since hooks must run in the same order on every render.
  // It also has to come before the layout, which would turn a missing longitude into NaN
  // coordinates.
  if (!isRenderableNatalChartData(chartData)) return null;
  const { pointAt, lines, innerLabels, outerLabels } = layOutWheel(chartData, comparisonOverlay, showAspects);

  return (
    <Svg
      width={size}
      height={size}
      viewBox={`0 0 ${VIEWBOX_SIZE} ${VIEWBOX_SIZE}`}
      style={styles.wheel}
      testID={testID}
    >
      <Defs>
        <ClipPath id={clipId}>
          <Circle {...MIDDLE} r={ASPECT_RADIUS} />
        </ClipPath>
      </Defs>
      <Circle
        {...MIDDLE}
        r={CHART_BACKGROUND_RADIUS}
        fill="rgba(255, 255, 255, 0.28)"
        testID="natal-chart-background"
      />
      <SvgImage
        href={ringPicture}
        width={VIEWBOX_SIZE}
        height={VIEWBOX_SIZE}
        preserveAspectRatio="xMidYMid meet"
      />
      <Circle
        {...MIDDLE}
        r={PLANET_GUIDE_RADIUS}
        fill="none"
        stroke="#777986"
        strokeOpacity={0.62}
        strokeWidth={0.65}
      />
      <HouseCusps cusps={chartData.houses} pointAt={pointAt} />
      <G clipPath={`url(#${clipId})`}>
        {lines.map((line) => (
          <Line {...line} key={line.testID} strokeOpacity={0.96} strokeWidth={0.8} />
        ))}
      </G>
      <G opacity={0.72}>
        <Labels labels={outerLabels} />
      </G>
      <Labels labels={innerLabels} />
      <SignRing pointAt={pointAt} />
    </Svg>
  );
});

/**
 * Touches pass through the wheel to whatever lies behind or around it.
 */
const styles = StyleSheet.create({ wheel: { pointerEvents: 'none' } });
