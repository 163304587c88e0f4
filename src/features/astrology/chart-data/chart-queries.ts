/*
 * Wraps the chart services in React Query hooks, one per kind of chart or pair. Each key is built
 * from the mode, the birth data, the locale and a data version, and for timed charts the target
 * moment, so a change in any of them leads to a separate cached chart. The mode part comes first
 * because cancelling works by key prefix. Without the profiles it needs, a hook stays idle even
 * when enabled.
 */
import { type QueryClient, skipToken, useQuery } from '@tanstack/react-query';
import { DAY_MS } from '@/core/time/duration';
import { type AstrologyMode, isPairMode, type PairMode, type TimedMode } from '../modes';
import type { ChartLocale, ChartProfile } from './models';
import { fetchNatalChart } from './natal-chart.service';
import { fetchPairChart } from './pair-chart.service';
import { fetchLunarReturnChart, fetchSolarReturnChart } from './return-chart.service';
import { fetchProgressedChart, fetchSolarArcChart, fetchTransitChart } from './timed-chart.service';

export const ASTROLOGY_CHART_QUERY_STALE_TIME_MS = 30 * 60_000;
/**
 * Longer than the stale time on purpose of the cache: a chart older than half an hour can still be
 * shown while a new one loads.
 */
export const ASTROLOGY_CHART_QUERY_GC_TIME_MS = DAY_MS;

// Raising a version puts the cached charts of that kind out of reach.
export const NATAL_CHART_DATA_VERSION = 2;
/**
 * Shared by both pair modes, so raising it renews synastry and composite charts together.
 */
export const PAIR_CHART_DATA_VERSION = 2;
export const TRANSIT_CHART_DATA_VERSION = 2;
export const PROGRESSED_CHART_DATA_VERSION = 2;
export const SOLAR_ARC_CHART_DATA_VERSION = 2;
export const SOLAR_RETURN_CHART_DATA_VERSION = 2;
export const LUNAR_RETURN_CHART_DATA_VERSION = 2;

export const CHART_QUERY_TIMES = {
  staleTime: ASTROLOGY_CHART_QUERY_STALE_TIME_MS,
  gcTime: ASTROLOGY_CHART_QUERY_GC_TIME_MS,
};

type MaybeProfile = ChartProfile | null | undefined;

/**
 * Picks out the parts of the birth place that make a different chart; without a profile all four
 * are undefined.
 */
export function getProfileBirthLocationQueryKey(profile: MaybeProfile) {
  const place = profile?.birthPlace;
  return [place?.address, place?.latitude, place?.longitude, place?.timezone] as const;
}

const birthKey = (profile: MaybeProfile) => [
  profile?.id,
  profile?.birthTime,
  ...getProfileBirthLocationQueryKey(profile),
];

/**
 * Each hook must start its key with this, or cancelChartQueries would miss it. Pair modes share
 * "pair-chart" and differ in the third part, so cancelling ["pair-chart", 2, "synastry"] leaves
 * composite charts running.
 */
const modeKey = (mode: AstrologyMode) =>
  isPairMode(mode) ? ['pair-chart', PAIR_CHART_DATA_VERSION, mode] : [`${mode}-chart`];

/** Aborts the running requests of one kind of chart. What has arrived stays in the cache. */
export const cancelChartQueries = (queryClient: QueryClient, mode: AstrologyMode) =>
  queryClient.cancelQueries({ queryKey: modeKey(mode) });

export function useNatalChart(profile: MaybeProfile, locale: ChartLocale, enabled = true) {
  return useQuery({
    queryKey: [...modeKey('natal'), NATAL_CHART_DATA_VERSION, ...birthKey(profile), locale],
    queryFn: profile ? ({ signal }) => fetchNatalChart(profile, locale, signal) : skipToken,
    enabled,
    ...CHART_QUERY_TIMES,
  });
}

export function usePairChart(
  mode: PairMode,
  profiles: readonly ChartProfile[] | undefined,
  locale: ChartLocale,
  enabled = true,
) {
  // Any number of profiles other than two leaves both undefined, and the query is skipped rather
  // than run on the first two.
  const [a, b] = profiles?.length === 2 ? profiles : [];
  return useQuery({
    queryKey: [...modeKey(mode), ...birthKey(a), ...birthKey(b), locale],
    queryFn: a && b ? ({ signal }) => fetchPairChart(mode, [a, b], locale, signal) : skipToken,
    enabled,
    ...CHART_QUERY_TIMES,
  });
}

/**
 * As a tuple, the same arguments pass unchanged from each public hook to the shared one.
 */
type TimedChartArguments = [profile: MaybeProfile, locale: ChartLocale, targetDate: Date, enabled?: boolean];

/**
 * The target enters the key to the millisecond, so the caller must hold on to one Date: a new
 * Date() on every render would be a new chart each time. An invalid date throws in toISOString
 * while rendering.
 */
function useTimedChart<Chart>(
  mode: TimedMode,
  version: number,
  fetchChart: (
    profile: ChartProfile,
    locale: ChartLocale,
    targetDate: Date,
    signal: AbortSignal,
  ) => Promise<Chart>,
  [profile, locale, targetDate, enabled = true]: TimedChartArguments,
) {
  return useQuery<Chart>({
    queryKey: [...modeKey(mode), ...birthKey(profile), locale, targetDate.toISOString(), version],
    queryFn: profile ? ({ signal }) => fetchChart(profile, locale, targetDate, signal) : skipToken,
    enabled,
    ...CHART_QUERY_TIMES,
  });
}

export const useTransitChart = (...given: TimedChartArguments) =>
  useTimedChart('transit', TRANSIT_CHART_DATA_VERSION, fetchTransitChart, given);
export const useProgressedChart = (...given: TimedChartArguments) =>
  useTimedChart('progressed', PROGRESSED_CHART_DATA_VERSION, fetchProgressedChart, given);
export const useSolarArcChart = (...given: TimedChartArguments) =>
  useTimedChart('solar-arc', SOLAR_ARC_CHART_DATA_VERSION, fetchSolarArcChart, given);
export const useSolarReturnChart = (...given: TimedChartArguments) =>
  useTimedChart('solar-return', SOLAR_RETURN_CHART_DATA_VERSION, fetchSolarReturnChart, given);
export const useLunarReturnChart = (...given: TimedChartArguments) =>
  useTimedChart('lunar-return', LUNAR_RETURN_CHART_DATA_VERSION, fetchLunarReturnChart, given);
