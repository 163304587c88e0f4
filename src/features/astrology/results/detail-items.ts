/*
 * Sets which tabs a pair chart has in each mode, and finds the narratives for one of them. The
 * list that mode, tab and side point to runs through a filter, which the solar return items use as
 * well. Missing details or a missing list come out as an empty array.
 */
import type { ChartDescriptionItem, PairDetails } from '../chart-data/models';
import type { PairSide } from '../chart-data/parameter-models';

export type DetailTabKey = 'overview' | 'houses' | 'planets' | 'aspects' | 'angles';
export type BodyMode = PairDetails['mode'];

// Without the blank ones, and each only once. Those that stay are untouched.
export function normalizeDisplayDetailItems(
  items: readonly ChartDescriptionItem[] = [],
): ChartDescriptionItem[] {
  const seen = new Set<string>();
  return items.filter(({ target, description }) => {
    // The line break keeps the two texts apart: 'ab' with 'c' differs from 'a' with 'bc'. Two
    // blank texts leave only the break, which trims to nothing.
    const key = `${target.trim()}\n${description.trim()}`;
    const isNew = key.trim() !== '' && !seen.has(key);
    seen.add(key);
    return isNew;
  });
}

export const PAIR_DETAIL_TABS: Record<BodyMode, readonly DetailTabKey[]> = {
  synastry: ['overview', 'houses', 'aspects'],
  composite: ['overview', 'houses', 'aspects'],
  transit: ['overview', 'houses', 'angles', 'aspects'],
  progressed: ['overview', 'houses', 'planets', 'aspects', 'angles'],
  solarArc: ['overview', 'aspects', 'angles'],
};

export function getPairDetailItems(
  details: PairDetails | undefined,
  mode: BodyMode,
  tab: DetailTabKey,
  side: PairSide,
) {
  // The side counts only for the houses of a synastry chart.
  const lists = {
    overview: details?.summary,
    planets: details?.planetsNarrative,
    houses: mode === 'synastry' && side === 'b' ? details?.housesBInA : details?.housesAInB,
    angles: mode === 'progressed' || mode === 'solarArc' ? details?.anglesNarrative : details?.housesBInA,
    aspects: details?.aspectsNarrative,
  };
  return normalizeDisplayDetailItems(lists[tab]);
}
