/*
 * Builds the texts for the detail tabs of a solar return from a chart and a translator. The
 * overview has a title and a description, each backed by a translation. The list tabs go through
 * getSolarReturnDisplayItems, which formats the parameter tables only if no narrative is left
 * after filtering. Each chart field is optional here, so an empty object is valid input.
 */
import type { Translate } from '@/i18n';
import type { ChartData, ChartDescriptionItem } from '../chart-data/models';
import { type DetailTabKey, normalizeDisplayDetailItems } from './detail-items';

type T = Translate<'home'>;
type Chart = Partial<
  Pick<ChartData, 'summaryTitle' | 'summaryDescription' | 'descriptions' | 'pairParameters'>
>;
type ListTab = Exclude<DetailTabKey, 'overview'>;

const SECTIONS = 'parameters.solarReturn.sections';

export function getSolarReturnOverviewTitle({ summaryTitle }: Chart, t: T): string {
  // Only the exact text 'Solar Return' gives way to the translated title, apart from a missing or
  // blank one.
  const title = summaryTitle?.trim();
  return title && title !== 'Solar Return' ? title : t('quickActions.solarReturn');
}

/**
 * A blank description trims to an empty string, which `??` would let through; `||` replaces it as
 * well.
 */
export const getSolarReturnOverviewDescription = ({ summaryDescription }: Chart, t: T): string =>
  summaryDescription?.trim() || t('moreServices.cards.solarReturn');

/**
 * Blank parts drop out together with their separator: 'House 1' and ' ' give 'House 1', while
 * 'Mars' and 'Leo' give 'Mars · Leo'.
 */
const compactTitle = (...texts: string[]) => texts.filter((text) => text.trim()).join(' · ');

/**
 * A missing value and a blank one both show as a dash, as in 'Ruler: -', so the line itself never
 * drops out.
 */
const formatParameterLine = (label: string, value = '') => `${label}: ${value.trim() || '-'}`;

function getSolarReturnParameterItems(chart: Chart, tab: ListTab, t: T): ChartDescriptionItem[] {
  const rows = chart.pairParameters?.solarReturn;
  // Angles have no table of their own, so without narratives that tab gets the general text.
  if (!rows || tab === 'angles') return [];
  if (tab === 'houses')
    return rows.housePlacements.map((row) => ({
      target: compactTitle(row.house, row.cusp),
      description: (['ruler', 'flyPlanet', 'flySign', 'flyHouse'] as const)
        .map((column) => formatParameterLine(t(`${SECTIONS}.housePlacements.columns.${column}`), row[column]))
        .join('\n'),
    }));
  // The second line appears only for a retrograde planet; the others have just their house.
  if (tab === 'planets')
    return rows.signPlacements.map(({ planet, sign, house, retrograde }) => ({
      target: compactTitle(planet, sign),
      description: [
        formatParameterLine(t(`${SECTIONS}.signPlacements.columns.house`), house),
        ...(retrograde
          ? [formatParameterLine(t(`${SECTIONS}.signPlacements.columns.retrograde`), 'Rx')]
          : []),
      ].join('\n'),
    }));
  // Only 'aspects' is left here, since the returns above have taken the other three tabs.
  return rows.aspects.map((row) => ({
    target: compactTitle(row.planet1, row.aspect, row.planet2),
    description: (['direction', 'orb'] as const)
      .map((column) => formatParameterLine(t(`${SECTIONS}.aspects.columns.${column}`), row[column]))
      .join('\n'),
  }));
}

// No tab of a solar return stays empty: narratives, else the rows of its tables, else a general text.
export function getSolarReturnDisplayItems(chart: Chart, tab: ListTab, t: T): ChartDescriptionItem[] {
  // Filtered before it is counted, so a list of nothing but blank items makes way for the tables.
  const narratives = normalizeDisplayDetailItems(chart.descriptions?.[tab]);
  if (narratives.length > 0) return narratives;
  const rows = getSolarReturnParameterItems(chart, tab, t);
  if (rows.length > 0) return rows;
  return [{ target: t(`natalTabs.${tab}`), description: t('moreServices.cards.solarReturn') }];
}
