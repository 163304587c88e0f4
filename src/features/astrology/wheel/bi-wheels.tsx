import { memo } from 'react';
import type {
  ProgressedChartWheelData,
  SolarArcChartWheelData,
  SynastryChartWheelData,
  TransitChartWheelData,
} from '../chart-data/models';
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
  if (!chartData || !isRenderableSynastryChartData(chartData)) return null;
  return <NatalChart {...frame} {...comparePeople(chartData, activeSide)} showAspects={false} />;
});

export const TransitChart = memo(function TransitChart({
  chartData,
  ...frame
}: WheelProps<TransitChartWheelData | undefined>) {
  if (!chartData || !isRenderableTransitChartData(chartData)) return null;
  const comparison = compareWithMoment(chartData, chartData.transit, (aspect) => aspect.transitObject);
  return <NatalChart {...frame} {...comparison} showAspects={false} />;
});

export const ProgressedChart = memo(function ProgressedChart({
  chartData,
  ...frame
}: WheelProps<ProgressedChartWheelData | undefined>) {
  if (!chartData || !isRenderableProgressedChartData(chartData)) return null;
  const comparison = compareWithMoment(chartData, chartData.progressed, (aspect) => aspect.progressedObject);
  return <NatalChart {...frame} {...comparison} showAspects={false} />;
});

export const SolarArcChart = memo(function SolarArcChart({
  chartData,
  ...frame
}: WheelProps<SolarArcChartWheelData | undefined>) {
  if (!chartData || !isRenderableSolarArcChartData(chartData)) return null;
  const comparison = compareWithMoment(chartData, chartData.solarArc, (aspect) => aspect.solarArcObject);
  return <NatalChart {...frame} {...comparison} showAspects={false} />;
});
