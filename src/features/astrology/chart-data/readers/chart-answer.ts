import { isRecord } from '@/core/is-record';
import type { ChartDescriptionItem } from '../models';
import { isContainer, type Paths, readCandidate, readList, type TextReader } from './provider-value';

// Where the parts of a chart lie in an answer.

const alsoUnderData = (path: string): Paths => [path, `data.${path}`];

export const chartDataPaths = (path?: string) =>
  alsoUnderData(path ? `detail_info.chart_data.${path}` : 'detail_info.chart_data');
export const looseChartDataPaths = (path: string) => alsoUnderData(`chart_data.${path}`);
export const descriptionPaths = (path: string) => alsoUnderData(`detail_info.chart_description.${path}`);

export const extractResponseData = (response: unknown): unknown =>
  isRecord(response) && 'data' in response ? response.data : response;

/** A natal answer that has its chart at the top level is not unwrapped. */
export const extractNatalResponseData = (response: unknown): unknown =>
  isRecord(response) && ('detail_info' in response || 'base_info' in response)
    ? response
    : extractResponseData(response);

type ChartListKey = 'planetData' | 'housesData';

export const readChartArray = (response: unknown, key: ChartListKey) =>
  readList(response, [key, ...looseChartDataPaths(key), ...chartDataPaths(key)]);

export const readChartArrayFromNatal = (block: unknown, key: ChartListKey) =>
  readList(block, [key]).filter(isContainer);

/** The parts of an answer that compares two skies. In a timed chart A is the one that moves, and B the natal one. */
export const readComparison = (payload: unknown) => ({
  a: readCandidate(payload, chartDataPaths('person_a_natal')),
  b: readCandidate(payload, chartDataPaths('person_b_natal')),
  aspects: readList(payload, chartDataPaths('synastry.planet_aspects')),
  aInB: readList(payload, chartDataPaths('synastry.house_overlay_a_in_b')),
  bInA: readList(payload, chartDataPaths('synastry.house_overlay_b_in_a')),
  angleContacts: readList(payload, chartDataPaths('synastry.angle_contacts')),
});

/** Whether an answer says where anything stands. */
export function hasPositions(answer: unknown): boolean {
  const payload = extractNatalResponseData(answer);
  const { a, b } = readComparison(payload);
  return [payload, a, b].some((block) => readChartArray(block, 'planetData').length > 0);
}

export function extractDescriptionItems(
  response: unknown,
  paths: Paths,
  readText: TextReader,
): ChartDescriptionItem[] {
  return readList(response, paths).flatMap((item) => {
    const target = readText(item, ['target']);
    const description = readText(item, ['description']);
    return target && description ? [{ target, description }] : [];
  });
}
