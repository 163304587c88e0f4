import type { UseQueryResult } from '@tanstack/react-query';
import { useTranslation } from '@/i18n';
import {
  useLunarReturnChart,
  useNatalChart,
  usePairChart,
  useProgressedChart,
  useSolarArcChart,
  useSolarReturnChart,
  useTransitChart,
} from '../chart-data/chart-queries';
import type { ChartData } from '../chart-data/models';
import type { AstrologyMode, TimedMode } from '../modes';
import type { Screen } from './use-screen-controller';

// All eight queries stay declared, so that each mode finds its chart again. Only the active one runs.
export function useActiveChart({ state, view }: Screen): UseQueryResult<ChartData> {
  const { language } = useTranslation().i18n;
  const { selectedProfile, pairProfiles } = view;
  const runs = (mode: AstrologyMode) => view.hasAccess && state.activeMode === mode;
  const timed = (mode: TimedMode) =>
    [selectedProfile, language, state.targetDates[mode], runs(mode)] as const;

  const queries = {
    natal: useNatalChart(selectedProfile, language, runs('natal')),
    synastry: usePairChart('synastry', pairProfiles, language, runs('synastry')),
    composite: usePairChart('composite', pairProfiles, language, runs('composite')),
    transit: useTransitChart(...timed('transit')),
    progressed: useProgressedChart(...timed('progressed')),
    'solar-arc': useSolarArcChart(...timed('solar-arc')),
    'solar-return': useSolarReturnChart(...timed('solar-return')),
    'lunar-return': useLunarReturnChart(...timed('lunar-return')),
  };
  return queries[state.activeMode];
}
