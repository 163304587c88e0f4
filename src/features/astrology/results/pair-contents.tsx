/*
 * Puts the pair chart body into the scroll layout, once for synastry and once for composite. Both
 * show the body when there is chart data, and by default open the parameters route for the
 * selected profiles. Synastry also forwards the view options and the display names; composite
 * leaves them out, as the body uses them for synastry alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import { useTranslation } from '@/i18n';
import type { ChartData, ChartProfile } from '../chart-data/models';
import type { PairSide } from '../chart-data/parameter-models';
import { ZodiacScrollLayout } from '../layout/ZodiacScrollLayout';
import { openPairParameters } from './open-parameters';
import { PairChartResultBody, type SynastryViewProps } from './PairChartResultBody';

export interface PairContentProps {
  chartData: ChartData | undefined;
  // Shown while there is no chart.
  placeholder?: ReactNode;
  selectedProfiles: readonly ChartProfile[];
  /**
   * Takes the place of the default handler, so the parameters route isn't pushed from here.
   */
  onParametersPress?: (side?: PairSide) => void;
  showHeader?: boolean;
}

/**
 * The rest props are the synastry view options. They are spread first, so they can't override the
 * chart, the mode or the names. An option left undefined gets its default in the body.
 */
export function SynastryResultScreenContent({
  chartData,
  placeholder,
  selectedProfiles,
  onParametersPress,
  showHeader = true,
  ...view
}: PairContentProps & SynastryViewProps) {
  const { t } = useTranslation('home');
  // The body calls this with the side on display, which goes into the request as activePairSide.
  const openParameters = (activePairSide?: PairSide) =>
    openPairParameters(selectedProfiles, {
      mode: 'synastry',
      title: t('quickActions.synastry'),
      activePairSide,
    });
  return (
    <ZodiacScrollLayout embedded={!showHeader}>
      {chartData ? (
        <PairChartResultBody
          {...view}
          chartData={chartData}
          mode="synastry"
          profileNames={selectedProfiles.map(getUserProfileDisplayName)}
          onParametersPress={onParametersPress ?? openParameters}
        />
      ) : (
        placeholder
      )}
    </ZodiacScrollLayout>
  );
}

export function CompositeResultScreenContent({
  chartData,
  placeholder,
  selectedProfiles,
  onParametersPress,
  showHeader = true,
}: PairContentProps) {
  const { t } = useTranslation('home');
  // Takes no side, since the body reports undefined for composite.
  const openParameters = () =>
    openPairParameters(selectedProfiles, { mode: 'composite', title: t('quickActions.composite') });
  return (
    <ZodiacScrollLayout embedded={!showHeader}>
      {chartData ? (
        <View style={styles.composite}>
          <PairChartResultBody
            chartData={chartData}
            mode="composite"
            onParametersPress={onParametersPress ?? openParameters}
          />
        </View>
      ) : (
        placeholder
      )}
    </ZodiacScrollLayout>
  );
}

const styles = StyleSheet.create({ composite: { paddingTop: 28 } });
