/*
 * Shows the parameters of a loaded chart as a list of sections, part of which may be held back at
 * first. The chart and the two tab choices make a model, and the model makes a render plan.
 * useDeferredReveal takes that plan and tells whether to show all sections or only the immediate
 * ones. Starting to drag the page calls startReveal.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import type { ChartData } from '../chart-data/models';
import type { PairSide } from '../chart-data/parameter-models';
import { PairSideSwitcher } from './PairSideSwitcher';
import { ParametersFrame, type ParametersHeading } from './ParametersFrame';
import { ParametersUnavailable } from './ParametersUnavailable';
import { buildParameterScreenModel, type ProgressedTab } from './sections/build-sections';
import { buildParameterSectionRenderPlan } from './sections/section';
import { ZodiacParameterSection } from './tables/ZodiacParameterSection';
import { useDeferredReveal } from './use-deferred-reveal';

interface ContentProps extends ParametersHeading {
  chartData: ChartData;
  initialPairSide?: PairSide;
}

export function ZodiacParametersScreenContent({
  chartData,
  initialPairSide = 'a',
  ...heading
}: ContentProps) {
  const { t } = useTranslation('home');
  // The side is kept together with the prop it started from, so that a later change of the prop
  // can be noticed.
  const [choice, setChoice] = useState({ initialPairSide, side: initialPairSide });
  // Setting state during render makes React start over before it renders the children, so the old
  // side is never shown. The second pass finds both values equal and stops. If the prop is "a" and
  // the user picks "b", the choice stands until the prop itself changes.
  if (choice.initialPairSide !== initialPairSide) setChoice({ initialPairSide, side: initialPairSide });
  const activePairSide = choice.side;
  // The switcher knows only sides, so "self" is passed to it as "a" and "natal" as "b", and
  // translated back on a press.
  const [activeProgressedTab, setProgressedTab] = useState<ProgressedTab>('self');

  const model = useMemo(
    () => buildParameterScreenModel({ chartData, t, activePairSide, activeProgressedTab }),
    [chartData, t, activePairSide, activeProgressedTab],
  );
  // This depends on the model's identity, so the memo above matters: without it, each render would
  // give the reveal hook a new plan.
  const plan = useMemo(() => buildParameterSectionRenderPlan(model.sections), [model]);
  const { isAllShown, startReveal } = useDeferredReveal(plan);
  const loadingLabel = t('parameters.loadingMore');

  // The switchers don't depend on there being sections, so a choice that yields none shows the
  // notice and can still be changed.
  return (
    <ParametersFrame {...heading} onScrollBeginDrag={startReveal}>
      {model.isProgressedParameters && (
        <PairSideSwitcher
          activeSide={activeProgressedTab === 'self' ? 'a' : 'b'}
          labels={{ a: t('parameters.progressed.tabs.self'), b: t('parameters.progressed.tabs.natal') }}
          onChange={(side) => setProgressedTab(side === 'a' ? 'self' : 'natal')}
        />
      )}
      {model.showsPairSideSwitcher && (
        <PairSideSwitcher
          activeSide={activePairSide}
          labels={{ a: t('parameters.pairSides.a'), b: t('parameters.pairSides.b') }}
          onChange={(side) => setChoice({ initialPairSide, side })}
        />
      )}
      {(isAllShown ? model.sections : plan.immediateSections).map((section) => (
        <ZodiacParameterSection {...section} key={section.id} progressiveLoadingLabel={loadingLabel} />
      ))}
      {model.sections.length === 0 && <ParametersUnavailable />}
      {!isAllShown && (
        <View style={styles.footer} testID="zodiac-parameters-loading-more-footer">
          <ActivityIndicator aria-hidden color={PALETTE.brand} size="small" />
          <Text style={styles.footerText} variant="caption1">
            {loadingLabel}
          </Text>
        </View>
      )}
    </ParametersFrame>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 12,
  },
  footerText: { color: PALETTE.inkMuted },
});
