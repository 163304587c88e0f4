/*
 * Defines the kinds of table on the screen, each with its id, icon key, accent color and cell
 * looks, and turns chart rows into cells for them. Placements and overlays become fixed tables of
 * string arrays, while houses and aspects become flex tables of keyed rows, made by one generic
 * factory. Titles arrive already translated and are joined to the cells by position. Missing items
 * count as an empty list.
 */
import type {
  AspectParameterRow,
  HousePlacementRow,
  OverlayRow,
  SolarReturnHouseRow,
} from '../../chart-data/parameter-models';
import type { FlexTableColumn } from '../tables/FlexTable';
import { HEADER_TEXT, NOTE_TEXT, SUBJECT_TEXT, VALUE_TEXT } from '../tables/row-looks';
import { createFixedSection, createFlexSection, type SectionHead } from './section';

interface SectionTexts {
  title: string;
  columns: string[];
}

type Kind = Omit<SectionHead, 'title'>;

const SIGN_PLACEMENTS: Kind = {
  id: 'sign-placements',
  iconSectionKey: 'signPlacements',
  accentColor: '#212121',
};
const OVERLAYS: Kind = { id: 'overlays', iconSectionKey: 'overlays', accentColor: '#0E7490' };
const HOUSES: Kind = { id: 'house-placements', iconSectionKey: 'housePlacements', accentColor: '#365A91' };
const ASPECTS: Kind = { id: 'aspects', iconSectionKey: 'aspects', accentColor: '#6C5A00' };
/**
 * Keeps the id 'aspects', on which the test id and the batching of long tables depend, and changes
 * only the icon key.
 */
const PAIR_ASPECTS: Kind = { ...ASPECTS, iconSectionKey: 'pairAspects' };

const PLACEMENT_CELLS = [SUBJECT_TEXT, VALUE_TEXT, VALUE_TEXT, VALUE_TEXT];

/**
 * The retrograde flag becomes 'Rx' or '-', so the fourth cell is filled in either case.
 */
const mapSignPlacementRows = (items: OverlayRow[]) =>
  items.map(({ planet, sign, house, retrograde }) => [planet, sign, house, retrograde ? 'Rx' : '-']);

/**
 * Without the mark the fourth cell is an empty string and not left out, so a row still has four
 * cells for its four columns.
 */
const mapOverlayRows = (items: OverlayRow[], showsRetrograde: boolean) =>
  showsRetrograde
    ? mapSignPlacementRows(items)
    : items.map(({ planet, sign, house }) => [planet, sign, house, '']);

export const createSignPlacementsSection = ({ title, columns }: SectionTexts, items: OverlayRow[] = []) =>
  createFixedSection(
    { ...SIGN_PLACEMENTS, title },
    { columns, rows: mapSignPlacementRows(items), rowTextClassNames: PLACEMENT_CELLS },
  );

export const createOverlaysSection = (
  { title, columns }: SectionTexts,
  items: OverlayRow[] = [],
  showsRetrograde: boolean,
) =>
  createFixedSection(
    { ...OVERLAYS, title },
    { columns, rows: mapOverlayRows(items, showsRetrograde), rowTextClassNames: PLACEMENT_CELLS },
  );

/**
 * The first column names the subject of the row, whatever its key. After it only 'direction' gets
 * the quieter look.
 */
function getCellLook(key: string, index: number) {
  if (index === 0) return SUBJECT_TEXT;
  return key === 'direction' ? NOTE_TEXT : VALUE_TEXT;
}

/**
 * A key without a title at the same index gets an empty header, so a short list of texts still
 * gives a full set of columns.
 */
const toFlexColumns = (keys: string[], titles: string[]): FlexTableColumn[] =>
  keys.map((key, index) => ({
    key,
    title: titles[index] ?? '',
    cellClassName: getCellLook(key, index),
    headerClassName: HEADER_TEXT,
  }));

/** Makes the factory of a table whose columns are these fields of its items. */
const flexKind =
  <Item extends Partial<Record<string, string>>>(
    kind: Kind,
    keys: (keyof Item & string)[],
    emptyCell: string,
  ) =>
  ({ title, columns }: SectionTexts, items: Item[] = []) =>
    createFlexSection(
      { ...kind, title },
      {
        columns: toFlexColumns(keys, columns),
        rows: items.map((item) => Object.fromEntries(keys.map((key) => [key, item[key] || emptyCell]))),
      },
    );

/**
 * An empty field is filled as well as a missing one: a flyInto of '' is shown as '-'.
 */
export const createFourColumnHouseFlexSection = flexKind<HousePlacementRow>(
  HOUSES,
  ['house', 'cusp', 'ruler', 'flyInto'],
  '-',
);
export const createSixColumnSolarReturnHouseFlexSection = flexKind<SolarReturnHouseRow>(
  HOUSES,
  ['house', 'cusp', 'ruler', 'flyPlanet', 'flySign', 'flyHouse'],
  '-',
);
export const createFourColumnAspectFlexSection = flexKind<AspectParameterRow>(
  ASPECTS,
  ['planet1', 'aspect', 'planet2', 'orb'],
  '',
);
/**
 * Aspect tables leave an empty cell blank, so an aspect without a direction shows nothing there.
 */
export const createFiveColumnPairAspectFlexSection = flexKind<AspectParameterRow>(
  PAIR_ASPECTS,
  ['planet1', 'aspect', 'planet2', 'direction', 'orb'],
  '',
);
