/*
 * Draws the result page of a chart that carries pair details: a wheel in the shell with its
 * controls, then tabs of narratives beneath. The mode picks both the wheel, from a table of render
 * functions, and the list of tabs. One side, 'a' or 'b', is settled per render and handed to the
 * wheel, the toggles, the ring summary, the tab items and the parameters callback, so that they
 * agree on whose view is shown. It comes from the caller when given, else from local state.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Translate, useTranslation } from '@/i18n';
import type { ChartData } from '../chart-data/models';
import type { PairSide } from '../chart-data/parameter-models';
import { ProgressedChart, SolarArcChart, SynastryChart, TransitChart } from '../wheel/bi-wheels';
import { NatalChart } from '../wheel/NatalChart';
import {
  isRenderableNatalChartData,
  isRenderableProgressedChartData,
  isRenderableSolarArcChartData,
  isRenderableSynastryChartData,
  isRenderableTransitChartData,
} from '../wheel/wheel-data';
import { AfterWheel } from './AfterWheel';
import { AstrologyChartShell, WheelBlock } from './AstrologyChartShell';
import { type BodyMode, type DetailTabKey, getPairDetailItems, PAIR_DETAIL_TABS } from './detail-items';
import { NarrativeCard } from './NarrativeCard';
import { SwipeableDetailTabs } from './SwipeableDetailTabs';
import { RingSummary, type SynastryMetadataVariant, SynastryToggleGroup } from './SynastryControls';

export interface SynastryViewProps {
  // Given by a caller that holds the side itself.
  activeChartView?: PairSide;
  /**
   * Called on each pick, whether the caller holds the side or this body does.
   */
  onActiveChartViewChange?: (side: PairSide) => void;
  showSynastryChartToggle?: boolean;
  synastryMetadataVariant?: SynastryMetadataVariant;
}

interface PairChartResultBodyProps extends SynastryViewProps {
  chartData: ChartData;
  mode: BodyMode;
  profileNames?: readonly string[];
  /**
   * Gets the shown side for synastry, and undefined in the other modes.
   */
  onParametersPress: (side?: PairSide) => void;
}

// Each mode's wheel, or nothing where its data can't be drawn.
const WHEELS: Record<BodyMode, (chart: ChartData, side: PairSide) => ReactNode> = {
  // A failed guard yields false, which the body reads as no wheel: the chart is then reported as
  // unavailable and the component is never mounted.
  synastry: ({ pairDetails }, side) =>
    isRenderableSynastryChartData(pairDetails?.synastryChart) && (
      <SynastryChart
        chartData={pairDetails?.synastryChart}
        activeSide={side}
        size="100%"
        testID="native-synastry-chart"
      />
    ),
  // Draws the chart itself, with the guard and the component of a natal wheel. The other four
  // modes read a field of their own in pairDetails.
  composite: (chart) =>
    isRenderableNatalChartData(chart) && (
      <NatalChart chartData={chart} size="100%" testID="native-composite-chart" />
    ),
  transit: ({ pairDetails }) =>
    isRenderableTransitChartData(pairDetails?.transitChart) && (
      <TransitChart chartData={pairDetails?.transitChart} size="100%" testID="native-transit-chart" />
    ),
  progressed: ({ pairDetails }) =>
    isRenderableProgressedChartData(pairDetails?.progressedChart) && (
      <ProgressedChart
        chartData={pairDetails?.progressedChart}
        size="100%"
        testID="native-progressed-chart"
      />
    ),
  solarArc: ({ pairDetails }) =>
    isRenderableSolarArcChartData(pairDetails?.solarArcChart) && (
      <SolarArcChart chartData={pairDetails?.solarArcChart} size="100%" testID="native-solar-arc-chart" />
    ),
};

/**
 * Planets and angles take the natal labels in every mode; the remaining tabs take the synastry
 * labels only for synastry and composite. So 'houses' reads synastryTabs.houses in composite, but
 * natalTabs.houses in transit.
 */
function getDetailTabLabel(mode: BodyMode, tab: DetailTabKey, t: Translate<'home'>): string {
  const isOfTwoPeople =
    (mode === 'synastry' || mode === 'composite') && tab !== 'planets' && tab !== 'angles';
  return isOfTwoPeople ? t(`synastryTabs.${tab}`) : t(`natalTabs.${tab}`);
}

export function PairChartResultBody({
  chartData,
  mode,
  profileNames = [],
  onParametersPress,
  activeChartView,
  onActiveChartViewChange,
  showSynastryChartToggle = true,
  synastryMetadataVariant = 'dual-ring',
}: PairChartResultBodyProps) {
  const { t } = useTranslation('home');
  const [ownSide, setOwnSide] = useState<PairSide>('a');
  const side = activeChartView ?? ownSide;
  // Names after the second are ignored. A missing one is undefined here, and the controls choose
  // the text to show instead.
  const sides = { side, names: { a: profileNames[0], b: profileNames[1] } };
  const isSynastry = mode === 'synastry';
  // Made before the shell, which needs it twice: as its content and to tell whether there is a
  // chart at all.
  const wheel = WHEELS[mode](chartData, side);

  // Local state moves only while the caller gives no side. Otherwise the view stays as it is until
  // a new activeChartView comes in.
  function pick(picked: PairSide) {
    if (!activeChartView) setOwnSide(picked);
    onActiveChartViewChange?.(picked);
  }

  return (
    <View style={styles.body}>
      <AstrologyChartShell
        chartContent={<WheelBlock inset={8}>{wheel}</WheelBlock>}
        chartUnavailable={!wheel}
        leadingControl={
          isSynastry && showSynastryChartToggle && <SynastryToggleGroup {...sides} onPick={pick} />
        }
        metadata={isSynastry && <RingSummary {...sides} variant={synastryMetadataVariant} />}
        onParametersPress={() => onParametersPress(isSynastry ? side : undefined)}
      />
      <AfterWheel>
        <SwipeableDetailTabs
          accessibilityLabelPrefix={`${mode} detail tab`}
          tabs={PAIR_DETAIL_TABS[mode].map((key) => {
            const label = getDetailTabLabel(mode, key, t);
            // The items depend on the side too: picking 'b' in synastry swaps the narratives of
            // the houses tab along with the wheel.
            const items = getPairDetailItems(chartData.pairDetails, mode, key, side);
            return { key, label, content: <NarrativeCard heading={label} items={items} /> };
          })}
        />
      </AfterWheel>
    </View>
  );
}

// The last lines can be scrolled clear of the floating switcher.
export const SWITCHER_CLEARANCE = 80;

const styles = StyleSheet.create({ body: { paddingBottom: SWITCHER_CLEARANCE } });
