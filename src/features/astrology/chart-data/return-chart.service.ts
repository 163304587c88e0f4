/*
 * Fetches the solar and the lunar return chart and shapes each answer into chart data.
 * timedChartFetcher passes the callback the payload, a base already read from it and the row
 * readers; the callback adds the return's own placements and aspects. Sides a and b stay empty,
 * since a return has one set of positions, kept under its own key.
 */
import type { LunarReturnChartData, SolarReturnChartData } from './models';
import { timedChartFetcher } from './read-chart';
import { chartDataPaths, looseChartDataPaths } from './readers/chart-answer';
import { readList } from './readers/provider-value';
import { RETURN_FORM } from './readers/reader-forms';
import { emptySide } from './readers/rows';
import { buildSolarReturnFallbackContent } from './solar-return-fallback';

export const fetchSolarReturnChart = timedChartFetcher(
  '/astrology/solar-return',
  RETURN_FORM,
  ({ payload, base, rows, locale }): SolarReturnChartData => {
    // The solar answer is searched under the looser paths as well, listed after the regular ones.
    const list = (key: string) => readList(payload, [...chartDataPaths(key), ...looseChartDataPaths(key)]);
    const solarReturn = {
      signPlacements: rows.planets(list('planetData')),
      housePlacements: rows.detailedHouses(list('housesData')),
      aspects: rows.ownAspects(list('planetData')),
    };
    // Built from the rows just read, so the fallback texts name the actual placements.
    const fallback = buildSolarReturnFallbackContent(solarReturn, locale);
    // Descriptions are replaced as a whole: a single item from the server in one section keeps the
    // fallback out of all the others.
    const hasDescriptions = Object.values(base.descriptions).some((items) => items.length > 0);
    return {
      ...base,
      summaryTitle: base.summaryTitle ?? fallback.summaryTitle,
      summaryDescription: base.summaryDescription ?? fallback.summaryDescription,
      descriptions: hasDescriptions ? base.descriptions : fallback.descriptions,
      pairParameters: { a: emptySide(), b: emptySide(), solarReturn },
    };
  },
);

export const fetchLunarReturnChart = timedChartFetcher(
  '/astrology/lunar-return',
  RETURN_FORM,
  ({ payload, base, rows }): LunarReturnChartData => {
    const list = (key: string) => readList(payload, chartDataPaths(key));
    const lunarReturn = {
      signPlacements: rows.planets(list('planetData')),
      housePlacements: rows.houses(list('housesData')),
      aspects: rows.ownAspects(list('planetData')),
    };
    // There is no fallback copy here, so beyond the title, missing texts stay as they are in the
    // base.
    return {
      ...base,
      summaryTitle: base.summaryTitle ?? 'Lunar Return',
      pairParameters: { a: emptySide(), b: emptySide(), lunarReturn },
    };
  },
);
