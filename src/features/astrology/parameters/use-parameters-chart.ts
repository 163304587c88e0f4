/*
 * Fetches the chart that a parameters request asks for and keeps it in React Query's cache. The
 * request's mode and fields choose the service: natal, a pair of profiles, or one profile at a
 * target date. The same request makes the cache key and decides whether the query is enabled, so a
 * missing request or a date that can't be parsed starts no fetch by itself.
 */
import { useQuery } from '@tanstack/react-query';
import { CHART_QUERY_TIMES, getProfileBirthLocationQueryKey } from '../chart-data/chart-queries';
import type { ChartData, ChartProfile } from '../chart-data/models';
import { fetchNatalChart } from '../chart-data/natal-chart.service';
import { fetchPairChart } from '../chart-data/pair-chart.service';
import { fetchLunarReturnChart, fetchSolarReturnChart } from '../chart-data/return-chart.service';
import {
  fetchProgressedChart,
  fetchSolarArcChart,
  fetchTransitChart,
} from '../chart-data/timed-chart.service';
import { parseZodiacParametersTargetDate, type ZodiacParametersRequest } from './parameters-request';

type MaybeRequest = ZodiacParametersRequest | undefined;

const TIMED_CHARTS = {
  transit: { name: 'Transit', fetchChart: fetchTransitChart },
  progressed: { name: 'Progressed', fetchChart: fetchProgressedChart },
  'solar-arc': { name: 'Solar arc', fetchChart: fetchSolarArcChart },
  'solar-return': { name: 'Solar return', fetchChart: fetchSolarReturnChart },
  'lunar-return': { name: 'Lunar return', fetchChart: fetchLunarReturnChart },
};

/**
 * The id alone wouldn't do: after a change of the birth time, the chart cached for the old one
 * would still be found.
 */
const getZodiacParametersProfileQueryKey = (profile: ChartProfile) => [
  profile.id,
  profile.name,
  profile.gender,
  profile.birthTime,
  ...getProfileBirthLocationQueryKey(profile),
];

export function buildZodiacParametersChartQueryKey(request: MaybeRequest, language: string) {
  if (!request) return ['zodiac-parameters-chart', 'missing-request', language];
  const profiles = 'selectedProfiles' in request ? request.selectedProfiles : [request.profile];
  // The date goes into the key as the request has it, not parsed.
  const target = 'targetDate' in request ? [request.targetDate] : [];
  return [
    'zodiac-parameters-chart',
    request.mode,
    ...profiles.flatMap(getZodiacParametersProfileQueryKey),
    ...target,
    language,
  ];
}

async function fetchRequestedChart(
  request: MaybeRequest,
  language: string,
  signal: AbortSignal,
): Promise<ChartData> {
  // A manual refetch ignores enabled, so the request is checked here too.
  if (!request) throw new Error('A zodiac parameters request is required');
  if (request.mode === 'natal') return fetchNatalChart(request.profile, language, signal);
  if ('selectedProfiles' in request)
    return fetchPairChart(request.mode, request.selectedProfiles, language, signal);
  // With natal and the pairs handled above, the mode must be a key of TIMED_CHARTS. A new timed
  // mode needs an entry there.
  const { name, fetchChart } = TIMED_CHARTS[request.mode];
  const target = parseZodiacParametersTargetDate(request.targetDate);
  if (!target) throw new Error(`${name} parameters targetDate is invalid`);
  return fetchChart(request.profile, language, target, signal);
}

export const useZodiacParametersChart = (request: MaybeRequest, language: string) =>
  useQuery({
    queryKey: buildZodiacParametersChartQueryKey(request, language),
    queryFn: ({ signal }) => fetchRequestedChart(request, language, signal),
    enabled:
      !!request && (!('targetDate' in request) || !!parseZodiacParametersTargetDate(request.targetDate)),
    ...CHART_QUERY_TIMES,
  });
