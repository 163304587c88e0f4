/*
 * Shows the results of the five modes that depend on a date: a date and time card on top, then the
 * chart. One component serves them all, with the names and labels looked up by mode, and the
 * exports at the end bind one mode each. The date belongs to the caller: a change is reported
 * through onTargetDateChange and comes back as a prop.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n';
import type { ChartData, ChartProfile } from '../chart-data/models';
import { ZodiacScrollLayout } from '../layout/ZodiacScrollLayout';
import { ASTROLOGY_MODE_TITLE_KEYS, type TimedMode } from '../modes';
import { AstrologyDateTimePickerCard } from './AstrologyDateTimePickerCard';
import { openSingleProfileParameters } from './open-parameters';
import { PairChartResultBody } from './PairChartResultBody';
import { ReturnChartBody } from './ReturnChartBody';

interface TimedContentProps {
  chartData: ChartData | undefined;
  // Shown under the date while there is no chart.
  placeholder?: ReactNode;
  selectedProfile: ChartProfile | undefined;
  targetDate: Date;
  onTargetDateChange: (date: Date) => void;
  onParametersPress?: () => void;
  showHeader?: boolean;
}

// The name is the one that screen readers are given.
const MODES = {
  transit: { name: 'Transit', labelKey: 'transit.dateLabel' },
  progressed: { name: 'Progressed', labelKey: 'progressed.dateLabel' },
  'solar-arc': { name: 'Solar arc', labelKey: 'solarArc.dateLabel' },
  'solar-return': { name: 'Solar return', labelKey: 'solarReturn.dateLabel' },
  'lunar-return': { name: 'Lunar return', labelKey: 'lunarReturn.dateLabel' },
} as const;

function TimedContent({
  mode,
  chartData,
  placeholder,
  selectedProfile,
  targetDate,
  onTargetDateChange,
  onParametersPress,
  showHeader = true,
}: TimedContentProps & { mode: TimedMode }) {
  const { t } = useTranslation('home');
  const { name, labelKey } = MODES[mode];
  // Not drawn here, only handed on to the parameters route.
  const title = t(ASTROLOGY_MODE_TITLE_KEYS[mode]);
  // A handler from the caller wins. The default closes over the date of the current render, so the
  // route gets the one on display.
  const openParameters =
    onParametersPress ??
    (() => openSingleProfileParameters({ mode, profile: selectedProfile, targetDate, title }));

  // The two returns have a body of their own. The pair body serves the rest and spells 'solar-arc'
  // as 'solarArc', while 'transit' and 'progressed' pass as they are. It gets no names and no
  // side, which it needs for synastry alone.
  const renderBody = (chart: ChartData) =>
    mode === 'solar-return' || mode === 'lunar-return' ? (
      <ReturnChartBody mode={mode} name={name} chartData={chart} onParametersPress={openParameters} />
    ) : (
      <PairChartResultBody
        mode={mode === 'solar-arc' ? 'solarArc' : mode}
        chartData={chart}
        onParametersPress={openParameters}
      />
    );

  // The card stands outside the choice between chart and placeholder, so the date can still be
  // changed while there is no chart.
  return (
    <ZodiacScrollLayout embedded={!showHeader}>
      <AstrologyDateTimePickerCard
        label={t(labelKey)}
        targetDate={targetDate}
        onTargetDateChange={onTargetDateChange}
        dateAccessibilityLabel={`${name} date picker`}
        timeAccessibilityLabel={`${name} time picker`}
      />
      {chartData ? renderBody(chartData) : placeholder}
    </ZodiacScrollLayout>
  );
}

/**
 * Called once per mode when the module loads, which gives each export a lasting component type.
 * Called during a render, it would make a new type each time, and React would remount the content
 * and lose its state. The mode follows the spread, so props can't replace it.
 */
const contentOf = (mode: TimedMode) => (props: TimedContentProps) => <TimedContent {...props} mode={mode} />;

export const TransitResultScreenContent = contentOf('transit');
export const ProgressedResultScreenContent = contentOf('progressed');
export const SolarArcResultScreenContent = contentOf('solar-arc');
export const SolarReturnResultScreenContent = contentOf('solar-return');
export const LunarReturnResultScreenContent = contentOf('lunar-return');
