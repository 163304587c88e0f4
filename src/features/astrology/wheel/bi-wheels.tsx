/*
 * Turns the data of two charts into props for NatalChart, which does the drawing. Each component
 * checks its data, has it rearranged into an inner chart and an overlay, and passes size and test
 * id through unchanged. The three charts of a moved sky share one component and differ only in the
 * sky's name and the check.
 */
import { memo } from 'react';
import type { MovedSky, MovedSkyWheelData, SynastryChartWheelData } from '../chart-data/models';
import { comparePeople, compareWithMoment } from './comparisons';
import { NatalChart, type WheelProps } from './NatalChart';
import {
  isRenderableProgressedChartData,
  isRenderableSolarArcChartData,
  isRenderableSynastryChartData,
  isRenderableTransitChartData,
} from './wheel-data';

type SynastryChartProps = WheelProps<SynastryChartWheelData | undefined> & { activeSide?: 'a' | 'b' };

export const SynastryChart = memo(function SynastryChart({
  chartData,
  activeSide,
  ...frame
}: SynastryChartProps) {
  // Has to come before comparePeople, which reads both sides and the aspects without checking
  // them.
  if (!chartData || !isRenderableSynastryChartData(chartData)) return null;
  return <NatalChart {...frame} {...comparePeople(chartData, activeSide)} showAspects={false} />;
});

type MovedSkyProps<Sky extends MovedSky> = WheelProps<MovedSkyWheelData<Sky> | undefined>;

/**
 * The sky names the field that holds the outer chart, so isRenderable must be the check for that
 * same sky.
 */
function MovedSkyChart<Sky extends MovedSky>({
  sky,
  isRenderable,
  chartData,
  ...frame
}: MovedSkyProps<Sky> & { sky: Sky; isRenderable: (chart: unknown) => boolean }) {
  if (!chartData || !isRenderable(chartData)) return null;
  return <NatalChart {...frame} {...compareWithMoment(chartData, sky)} showAspects={false} />;
}

export const TransitChart = memo((props: MovedSkyProps<'transit'>) => (
  <MovedSkyChart {...props} sky="transit" isRenderable={isRenderableTransitChartData} />
));
export const ProgressedChart = memo((props: MovedSkyProps<'progressed'>) => (
  <MovedSkyChart {...props} sky="progressed" isRenderable={isRenderableProgressedChartData} />
));
export const SolarArcChart = memo((props: MovedSkyProps<'solarArc'>) => (
  <MovedSkyChart {...props} sky="solarArc" isRenderable={isRenderableSolarArcChartData} />
));
