/*
 * Turns an answer of the natal endpoint into the data a chart page shows. fetchNatalChart builds
 * the request, unwraps the answer and hands the payload to mapNatalChartResponse, which reads the
 * wheel, the texts and the tables independently from that one payload. readChart uses the same
 * mapper as the base of the other kinds of chart, so a change in it reaches them too.
 */
import { getNullableLocationCoordinates } from '@/features/user-profile/public/labels';
import { buildNatalRequest, getProfileTimeZone, requestChart } from './chart-requests';
import type { ChartBirthInfo, ChartLocale, ChartProfile, NatalChartData } from './models';
import type { NatalChartParameters } from './parameter-models';
import {
  descriptionPaths,
  extractDescriptionItems,
  extractNatalResponseData,
  readChartArray,
} from './readers/chart-answer';
import { isContainer, readCandidate, readStringCandidate } from './readers/provider-value';
import { NATAL_FORM } from './readers/reader-forms';
import { createRowReader, dedupeParameterRows } from './readers/rows';
import { extractNatalChartWheelData } from './readers/wheel';

export async function fetchNatalChart(profile: ChartProfile, locale: ChartLocale, signal?: AbortSignal) {
  const answer = await requestChart('/astrology/natal', buildNatalRequest(profile, locale), signal);
  return mapNatalChartResponse(profile, extractNatalResponseData(answer), locale);
}

/** Every kind of chart starts as this, made for its first person. */
export function mapNatalChartResponse(
  profile: ChartProfile,
  payload: unknown,
  locale: ChartLocale,
): NatalChartData {
  // The 0 is an ordinary path step that picks the first entry of the list. Without a summary both
  // texts are undefined, which lets fetchPairChart put in a title of its own.
  const summary = readCandidate(payload, descriptionPaths('summary.0'));
  const items = (path: string) =>
    extractDescriptionItems(payload, descriptionPaths(path), readStringCandidate);
  return {
    birthInfo: birthInfoOf(profile),
    ...extractNatalChartWheelData(payload),
    summaryTitle: readStringCandidate(summary, ['target']),
    summaryDescription: readStringCandidate(summary, ['description']),
    descriptions: {
      houses: items('houses'),
      planets: [...items('planets.sign'), ...items('planets.house')],
      aspects: items('aspects'),
      angles: items('angles'),
    },
    ...(isContainer(payload) && { parameters: extractNatalParameters(payload, locale) }),
  };
}

/**
 * The texts are cut by position, with no conversion of time zone: '1990-05-17T08:30:00' gives
 * '1990-05-17' and '08:30'. A birthTime in another layout would be cut in the wrong places.
 */
const birthInfoOf = (profile: ChartProfile): ChartBirthInfo => ({
  date: profile.birthTime.slice(0, 10),
  time: profile.birthTime.slice(11, 16),
  timezone: getProfileTimeZone(profile),
  ...getNullableLocationCoordinates(profile.birthPlace),
  location: profile.birthPlace.address,
});

/**
 * The planets are read once and serve two tables, because each planet carries its own list of
 * aspects.
 */
function extractNatalParameters(payload: unknown, locale: ChartLocale): NatalChartParameters {
  const rows = createRowReader(NATAL_FORM, locale);
  const planets = readChartArray(payload, 'planetData');
  return {
    aspects: dedupeParameterRows(rows.ownAspects(planets)),
    signPlacements: rows.planets(planets),
    housePlacements: rows.houses(readChartArray(payload, 'housesData')),
  };
}
