/*
 * Draws the result of a solar or lunar return: one natal wheel in the shell, then five detail
 * tabs. Both modes share the wheel and the order of the tabs, and part only in the card within a
 * tab. A lunar return hands its chart to the natal detail card, while a solar return builds its
 * texts with helpers that bring their own fallbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import type { ChartData } from '../chart-data/models';
import { NatalChart } from '../wheel/NatalChart';
import { isRenderableNatalChartData } from '../wheel/wheel-data';
import { AfterWheel } from './AfterWheel';
import { AstrologyChartShell, WheelBlock } from './AstrologyChartShell';
import type { DetailTabKey } from './detail-items';
import { NarrativeCard } from './NarrativeCard';
import { DetailTabCard } from './NatalChartStage';
import { SWITCHER_CLEARANCE } from './PairChartResultBody';
import { SwipeableDetailTabs } from './SwipeableDetailTabs';
import {
  getSolarReturnDisplayItems,
  getSolarReturnOverviewDescription,
  getSolarReturnOverviewTitle,
} from './solar-return-items';

const TABS: readonly DetailTabKey[] = ['overview', 'houses', 'planets', 'angles', 'aspects'];

/**
 * What the body passes on unchanged to each tab card.
 */
interface ReturnChart {
  mode: 'solar-return' | 'lunar-return';
  chartData: ChartData;
}

/**
 * The name goes into the accessibility prefix alone; the labels on screen are translated.
 */
export function ReturnChartBody({
  name,
  onParametersPress,
  ...chart
}: ReturnChart & { name: string; onParametersPress: () => void }) {
  const { t } = useTranslation('home');
  // The wheel element is passed in either case. Only chartUnavailable tells the shell that its
  // data can't be drawn.
  return (
    <View style={styles.body}>
      <AstrologyChartShell
        chartUnavailable={!isRenderableNatalChartData(chart.chartData)}
        chartContent={
          <WheelBlock inset={8}>
            <NatalChart chartData={chart.chartData} size="100%" testID={`native-${chart.mode}-chart`} />
          </WheelBlock>
        }
        onParametersPress={onParametersPress}
      />
      <AfterWheel>
        <SwipeableDetailTabs
          accessibilityLabelPrefix={`${name} detail tab`}
          tabs={TABS.map((key) => ({
            key,
            label: t(`natalTabs.${key}`),
            content: <ReturnDetailTabCard {...chart} tabKey={key} />,
          }))}
        />
      </AfterWheel>
    </View>
  );
}

function ReturnDetailTabCard({ mode, chartData, tabKey }: ReturnChart & { tabKey: DetailTabKey }) {
  const { t } = useTranslation('home');
  // Leaves before the solar return helpers, since their fallback texts speak of a solar return.
  if (mode === 'lunar-return') return <DetailTabCard chartData={chartData} tabKey={tabKey} roomy />;
  // The overview takes a title and a description, the other tabs a list. Testing the key here also
  // narrows its type, because getSolarReturnDisplayItems doesn't accept 'overview'.
  const content =
    tabKey === 'overview'
      ? {
          summaryTitle: getSolarReturnOverviewTitle(chartData, t),
          summaryDescription: getSolarReturnOverviewDescription(chartData, t),
        }
      : { items: getSolarReturnDisplayItems(chartData, tabKey, t) };
  return <NarrativeCard {...content} heading={t(`natalTabs.${tabKey}`)} roomy />;
}

const styles = StyleSheet.create({ body: { paddingBottom: SWITCHER_CLEARANCE } });
