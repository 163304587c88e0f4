import { buildTransitRequest, requestChart } from './chart-requests';
import type { ChartLocale, ChartProfile } from './models';
import { mapNatalChartResponse } from './natal-chart.service';
import { descriptionPaths, extractDescriptionItems, extractResponseData } from './readers/chart-answer';
import type { ReaderForm } from './readers/reader-forms';
import { createRowReader } from './readers/rows';

/** An answer, ready to be read in the form of its kind of chart. */
export function readChart(answer: unknown, form: ReaderForm, profile: ChartProfile, locale: ChartLocale) {
  const payload = extractResponseData(answer);
  return {
    payload,
    locale,
    base: mapNatalChartResponse(profile, payload, locale),
    rows: createRowReader(form, locale),
    narratives: (path: string) => extractDescriptionItems(payload, descriptionPaths(path), form.readText),
  };
}

export type ChartReading = ReturnType<typeof readChart>;

/** Makes the call that fetches one person's chart at a target moment. */
export const timedChartFetcher =
  <Chart>(path: string, form: ReaderForm, toChart: (reading: ChartReading) => Chart) =>
  async (profile: ChartProfile, locale: ChartLocale, targetDate = new Date(), signal?: AbortSignal) => {
    const answer = await requestChart(path, buildTransitRequest(profile, locale, targetDate), signal);
    return toChart(readChart(answer, form, profile, locale));
  };
