/*
 * Turns the route's request parameter into a chart and decides which state of the screen to show.
 * The parsed request and the language go to the chart hook, and its answer leads to the content,
 * the skeleton, a failure with a retry, or a plain notice.
 */
import { useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';
import { useTranslation } from '@/i18n';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { UnknownBirthPlace } from '../chart-data/chart-requests';
import { ASTROLOGY_MODE_TITLE_KEYS } from '../modes';
import { ParametersFrame } from './ParametersFrame';
import { ParametersUnavailable } from './ParametersUnavailable';
import { parseZodiacParametersRequest } from './parameters-request';
import { useZodiacParametersChart } from './use-parameters-chart';
import { ZodiacParametersLoadingState } from './ZodiacParametersLoadingState';
import { ZodiacParametersScreenContent } from './ZodiacParametersScreenContent';

export function ZodiacParametersScreen() {
  const { t, i18n } = useTranslation('home');
  const params = useLocalSearchParams<{ request?: string | string[] }>();
  // The memo keeps one request object for as long as the parameter is unchanged, instead of
  // handing the hook a new one at each render.
  const request = useMemo(() => parseZodiacParametersRequest(params.request), [params.request]);
  const { data, error, isFetching, refetch } = useZodiacParametersChart(request, i18n.language);
  // Without a usable request, the heading falls back to the general title and the natal tab.
  const heading = {
    title: request?.title ?? t('parameters.title'),
    activeTab: ASTROLOGY_MODE_TITLE_KEYS[request?.mode ?? 'natal'],
  };

  // Data is checked first, so a chart that is present stays on screen during a refetch or beside
  // an error.
  if (data) {
    // For other modes this is undefined, and the content then starts on side "a".
    const side = request?.mode === 'synastry' ? request.activePairSide : undefined;
    return <ZodiacParametersScreenContent {...heading} chartData={data} initialPairSide={side} />;
  }
  if (isFetching) return <ZodiacParametersLoadingState {...heading} />;
  return (
    <ParametersFrame {...heading}>
      {error ? (
        <LoadFailed
          analytics="astrology.parameters.retry"
          error={error}
          message={t(
            error instanceof UnknownBirthPlace ? 'astrologyHome.unknownPlace' : 'parameters.unavailable',
          )}
          onRetry={refetch}
        />
      ) : (
        <ParametersUnavailable />
      )}
    </ParametersFrame>
  );
}
