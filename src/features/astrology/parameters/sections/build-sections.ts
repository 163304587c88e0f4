/*
 * Turns chart data into the list of table sections for the parameters screen. The kind of chart is
 * read from the members present in its pair data, and that picks one builder, which joins
 * translated texts with the chart's rows through the section factories. Builders accept a chart
 * that is absent or partial: its tables then come out with no rows, and the screen model filters
 * them away at the end. The side and the tab chosen by the user matter only to the synastry and
 * the progressed builder.
 */
import type { TextKey, Translate } from '@/i18n';
import type { ChartData } from '../../chart-data/models';
import type {
  AspectParameterRow,
  HousePlacementRow,
  NatalChartParameters,
  OverlayRow,
  PairSide,
} from '../../chart-data/parameter-models';
import { hasParameterSectionRows, type ParameterSection } from './section';
import {
  createFiveColumnPairAspectFlexSection,
  createFourColumnAspectFlexSection,
  createFourColumnHouseFlexSection,
  createOverlaysSection,
  createSignPlacementsSection,
  createSixColumnSolarReturnHouseFlexSection,
} from './section-kinds';

export type ProgressedTab = 'self' | 'natal';

export interface ParameterScreenInput {
  chartData: Pick<ChartData, 'parameters' | 'pairParameters'>;
  t: Translate<'home'>;
  activePairSide: PairSide;
  activeProgressedTab: ProgressedTab;
}

type T = Translate<'home'>;
/**
 * Builders share one signature so that the lookup can return any of them. They may return sections
 * without rows, which are left to the caller to remove.
 */
type Builder = (input: ParameterScreenInput) => ParameterSection[];

/** The stems of the keys under which a table with these columns has its texts. */
type StemOf<
  Column extends string,
  Key = TextKey<'home'>,
> = Key extends `parameters.${infer Stem}.columns.${Column}` ? Stem : never;

/**
 * Names of translation keys, not of row fields. Their order must match the cells that the section
 * factory writes, since titles and cells meet by position.
 */
const PLACEMENT_COLUMNS = ['planet', 'sign', 'house', 'retrograde'];
/**
 * The second title comes from the 'sign' key but stands over the cusp field of the row, because
 * the two lists are matched by index.
 */
const HOUSE_COLUMNS = ['house', 'sign', 'ruler', 'flyInto'];

/**
 * Builds the keys from the stem: 'sections.aspects' with the column 'orb' asks for
 * 'parameters.sections.aspects.title' and 'parameters.sections.aspects.columns.orb'. An empty
 * column name stays an empty title and is not translated. The cast is needed because a key put
 * together from plain strings can't be checked by the compiler, so the stem types are what guards
 * the callers.
 */
function texts(t: T, stem: StemOf<string>, columns: string[], titleEnd = 'title') {
  const text = (end: string) => t(`parameters.${stem}.${end}` as TextKey<'home'>);
  return { title: text(titleEnd), columns: columns.map((column) => column && text(`columns.${column}`)) };
}

const signs = (t: T, stem: StemOf<'retrograde'>, rows?: OverlayRow[]) =>
  createSignPlacementsSection(texts(t, stem, PLACEMENT_COLUMNS), rows);

const houses = (t: T, stem: StemOf<'flyInto'>, rows?: HousePlacementRow[]) =>
  createFourColumnHouseFlexSection(texts(t, stem, HOUSE_COLUMNS), rows);

/**
 * The last argument asks for the retrograde mark in the fourth column. The synastry passes false
 * and leaves that column blank.
 */
const overlays = (t: T, stem: StemOf<'retrograde'>, rows?: OverlayRow[]) =>
  createOverlaysSection(texts(t, stem, PLACEMENT_COLUMNS), rows, true);

const pairAspects = (t: T, stem: StemOf<'direction'>, rows?: AspectParameterRow[]) =>
  createFiveColumnPairAspectFlexSection(
    texts(t, stem, ['planet1', 'aspect', 'planet2', 'direction', 'orb']),
    rows,
  );

/**
 * Shared by the natal and the composite chart, which have the same members and the same texts. The
 * chart may be undefined, and each factory then falls back to an empty list.
 */
const singleChartSections = (t: T, chart: NatalChartParameters | undefined) => [
  signs(t, 'sections.signPlacements', chart?.signPlacements),
  houses(t, 'sections.housePlacements', chart?.housePlacements),
  createFourColumnAspectFlexSection(
    texts(t, 'sections.aspects', ['planet1', 'aspect', 'planet2', 'orb']),
    chart?.aspects,
  ),
];

export const buildNatalSections: Builder = ({ t, chartData }) => singleChartSections(t, chartData.parameters);

export const buildCompositeSections: Builder = ({ t, chartData }) =>
  singleChartSections(t, chartData.pairParameters?.composite);

/**
 * The side works twice: as 'a' or 'b' it selects the data, and as a capital it ends the text keys.
 * For side 'b' the title key ends in 'titleB' and the overlay columns are 'planetB', 'signB' and
 * 'houseB'.
 */
export const buildSynastrySections: Builder = ({ t, chartData, activePairSide }) => {
  const side = chartData.pairParameters?.[activePairSide];
  const letter = activePairSide.toUpperCase();
  const sideTexts = (stem: StemOf<string>, columns: string[]) => texts(t, stem, columns, `title${letter}`);
  // The empty fourth name keeps the titles as many as the cells of an overlay row, whose last cell
  // is blank here.
  const overlayColumns = [`planet${letter}`, `sign${letter}`, `house${letter}`, ''];
  return [
    createSignPlacementsSection(
      sideTexts('synastry.sections.signPlacements', PLACEMENT_COLUMNS),
      side?.signPlacements,
    ),
    createFourColumnHouseFlexSection(
      sideTexts('synastry.sections.housePlacements', HOUSE_COLUMNS),
      side?.housePlacements,
    ),
    createOverlaysSection(sideTexts('synastry.sections.overlays', overlayColumns), side?.overlays, false),
    pairAspects(t, 'synastry.sections.aspects', side?.aspects),
  ];
};

export const buildTransitSections: Builder = ({ t, chartData }) => {
  const chart = chartData.pairParameters?.transit;
  return [
    signs(t, 'transit.sections.signPlacements', chart?.transitSignPlacements),
    houses(t, 'transit.sections.housePlacements', chart?.natalHousePlacements),
    overlays(t, 'transit.sections.overlays', chart?.overlays),
    pairAspects(t, 'transit.sections.aspects', chart?.aspects),
  ];
};

/**
 * Both tabs read the same aspects but title them from their own stem. The natal tab puts its
 * overlays before them, the other tab its placements and houses.
 */
export const buildProgressedSections: Builder = ({ t, chartData, activeProgressedTab }) => {
  const chart = chartData.pairParameters?.progressed;
  const aspects = pairAspects(t, `progressed.sections.${activeProgressedTab}.aspects`, chart?.aspects);
  if (activeProgressedTab === 'natal') {
    // Uses the sign placement factory for overlay rows, so the section gets that factory's id,
    // icon and '-' for a planet that is not retrograde.
    const contactTexts = texts(t, 'progressed.sections.natal.overlays', PLACEMENT_COLUMNS);
    return [createSignPlacementsSection(contactTexts, chart?.overlays), aspects];
  }
  return [
    signs(t, 'progressed.sections.self.signPlacements', chart?.progressedSignPlacements),
    houses(t, 'progressed.sections.self.housePlacements', chart?.progressedHousePlacements),
    aspects,
  ];
};

export const buildSolarArcSections: Builder = ({ t, chartData }) => {
  const chart = chartData.pairParameters?.solarArc;
  return [
    signs(t, 'solarArc.sections.signPlacements', chart?.natalSignPlacements),
    houses(t, 'solarArc.sections.housePlacements', chart?.natalHousePlacements),
    overlays(t, 'solarArc.sections.overlays', chart?.overlays),
    pairAspects(t, 'solarArc.sections.aspects', chart?.aspects),
  ];
};

export const buildSolarReturnSections: Builder = ({ t, chartData }) => {
  const chart = chartData.pairParameters?.solarReturn;
  // Six titles for six cells: the fly columns give planet, sign and house separately, where the
  // four-column table has a single flyInto.
  const houseTexts = texts(t, 'solarReturn.sections.housePlacements', [
    'house',
    'sign',
    'ruler',
    'flyPlanet',
    'flySign',
    'flyHouse',
  ]);
  return [
    signs(t, 'solarReturn.sections.signPlacements', chart?.signPlacements),
    createSixColumnSolarReturnHouseFlexSection(houseTexts, chart?.housePlacements),
    pairAspects(t, 'solarReturn.sections.aspects', chart?.aspects),
  ];
};

export const buildLunarReturnSections: Builder = ({ t, chartData }) => {
  const chart = chartData.pairParameters?.lunarReturn;
  return [
    signs(t, 'lunarReturn.sections.signPlacements', chart?.signPlacements),
    houses(t, 'lunarReturn.sections.housePlacements', chart?.housePlacements),
    pairAspects(t, 'lunarReturn.sections.aspects', chart?.aspects),
  ];
};

// The first member that a chart has tells its kind.
const BUILDERS = [
  ['solarArc', buildSolarArcSections],
  ['solarReturn', buildSolarReturnSections],
  ['lunarReturn', buildLunarReturnSections],
  ['progressed', buildProgressedSections],
  ['transit', buildTransitSections],
  ['composite', buildCompositeSections],
] as const;

/**
 * Without pair data the chart is natal. With it, the entries are tried in order and a truthy
 * member wins, so a chart with both 'progressed' and 'transit' is built as progressed. If no entry
 * matches, it is a synastry, even when its sides are missing.
 */
function builderOf({ pairParameters }: ParameterScreenInput['chartData']): Builder {
  if (!pairParameters) return buildNatalSections;
  return BUILDERS.find(([member]) => pairParameters[member])?.[1] ?? buildSynastrySections;
}

export const buildParameterSections: Builder = (input) => builderOf(input.chartData)(input);

/**
 * Compares function identity, so the lookup must return buildSynastrySections itself and not a
 * wrapper around it.
 */
export const shouldShowPairSideSwitcher = (chartData: ParameterScreenInput['chartData']) =>
  builderOf(chartData) === buildSynastrySections;

/**
 * The filter runs here and not in buildParameterSections, whose direct callers also get the
 * sections without rows.
 */
export const buildParameterScreenModel = (input: ParameterScreenInput) => ({
  sections: buildParameterSections(input).filter(hasParameterSectionRows),
  isProgressedParameters: !!input.chartData.pairParameters?.progressed,
  showsPairSideSwitcher: shouldShowPairSideSwitcher(input.chartData),
});
