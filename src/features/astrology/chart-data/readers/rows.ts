/*
 * Builds the rows of the parameter tables from loosely shaped entries. createRowReader binds a
 * form and a locale once, and the small helpers at its top turn fields into texts for all the
 * tables. A missing text becomes empty, and complete then drops the row if that text was a
 * required one. Nothing is kept between calls, so one reader can serve several blocks of an
 * answer.
 */
import type { ChartLocale } from '../models';
import type {
  AngleContactRow,
  AspectParameterRow,
  HousePlacementRow,
  OverlayRow,
  PairSide,
  PairSideParameters,
  SignPlacementRow,
  SolarReturnHouseRow,
} from '../parameter-models';
import { readChartArrayFromNatal } from './chart-answer';
import { formatAspectDirection, formatHouseLabel, readLocalizedValue } from './chart-language';
import { dedupe, type Paths, readCandidate, readList, readPath } from './provider-value';
import type { LocalizedPaths, ReaderForm } from './reader-forms';
import { sortByHouse } from './wheel';

const PLANET: LocalizedPaths = [['planet_chinese'], ['planet_english', 'planetEnglish']];
const ASPECT: LocalizedPaths = [['aspect_chinese'], ['aspect_english', 'aspectEnglish']];
const SIGN: LocalizedPaths = [['sign.sign_chinese'], ['sign.sign_english', 'sign.signEnglish']];
/**
 * For fields that follow the plain pattern: 'angle' gives 'angle_chinese' and 'angle_english'.
 */
const named = (stem: string): LocalizedPaths => [[`${stem}_chinese`], [`${stem}_english`]];

/**
 * Returns a list of one or none, so that flatMap both converts and filters. Columns not passed as
 * required may stay empty.
 */
const complete = <Row>(row: Row, ...required: string[]): Row[] => (required.every(Boolean) ? [row] : []);

/**
 * Rows are equal only if every column is. Sun to Moon and Moon to Sun are different rows, and both
 * stay.
 */
export const dedupeParameterRows = <Row extends object>(rows: Row[]) =>
  dedupe(rows, (row) => Object.values(row).join('|'));

export const emptySide = (): PairSideParameters => ({
  signPlacements: [],
  housePlacements: [],
  overlays: [],
  aspects: [],
});

/** Turns an answer's entries into rows of the parameter tables. An entry that lacks what its row is about gives none. */
export function createRowReader(form: ReaderForm, locale: ChartLocale) {
  const integer = (entry: unknown, paths: Paths) => form.extractInteger(readCandidate(entry, paths));
  // The empty text stands for a missing name, which is what complete tests for.
  const name = (entry: unknown, [chinese, english]: LocalizedPaths) =>
    readLocalizedValue(entry, locale, chinese, english, form.readText) ?? '';
  // Missing parts count as 0 and fractions are cut off: a deg of 3.9 alone gives 3, 0, 0.
  const dms = (entry: unknown) =>
    [integer(entry, ['deg']) ?? 0, integer(entry, ['min']) ?? 0, integer(entry, ['sec']) ?? 0] as const;
  const orb = (aspect: unknown) => form.formatDms(...dms(aspect));
  const direction = (aspect: unknown) => formatAspectDirection(form.readText(aspect, ['in_out']), locale);

  function houseLabel(entry: unknown, paths: Paths = ['house_id']): string {
    const house = integer(entry, paths);
    // Compares with undefined because 0 is a number too and still gets a label.
    return house === undefined ? '' : formatHouseLabel(house, locale);
  }

  /** Of a planet, or of a house's cusp. */
  function formatPlanetSign(entry: unknown): string {
    const sign = name(entry, SIGN);
    // The degree is checked here because dms would turn a missing one into 0 and show a place that
    // the answer never gave.
    if (!sign || integer(entry, ['sign.deg']) === undefined) return '';
    // In the natal form, degree 12, minute 5 and second 0 in 白羊 give 白羊 12°5'0".
    return `${sign} ${form.formatPosition(...dms(readPath(entry, 'sign')))}`;
  }

  const planets = (entries: unknown[]): SignPlacementRow[] =>
    entries.flatMap((entry) => {
      const row = {
        planet: name(entry, PLANET),
        sign: formatPlanetSign(entry),
        house: houseLabel(entry),
        retrograde: form.extractRetrograde(entry),
      };
      return complete(row, row.planet, row.sign, row.house);
    });

  // Also the source of the plain house table, so its order and its dropped rows apply to both.
  const detailedHouses = (entries: unknown[]): SolarReturnHouseRow[] =>
    sortByHouse(entries, form.extractInteger).flatMap((entry) => {
      // Only the first entry of the list is used. Without one the three fly columns are empty, but
      // the row stays, since it needs just a house and a cusp.
      const fall = readPath(entry, 'ruler_fly_into.0');
      const row = {
        house: houseLabel(entry),
        cusp: formatPlanetSign(entry),
        ruler: name(entry, form.rulerPaths),
        flyPlanet: name(fall, named('main_planet')),
        flySign: name(fall, form.fallSignPaths),
        flyHouse: houseLabel(fall, form.fallHousePaths),
      };
      return complete(row, row.house, row.cusp);
    });

  const houses = (entries: unknown[]): HousePlacementRow[] =>
    detailedHouses(entries).map(({ house, cusp, ruler, flyHouse, flySign }) => ({
      house,
      cusp,
      ruler,
      flyInto: form.formatHouseFlyInto(flyHouse, flySign),
    }));

  /** The aspects within one chart, as each of its objects lists them. */
  const ownAspects = (entries: unknown[]): AspectParameterRow[] =>
    entries.flatMap((entry) =>
      readList(entry, form.aspectListPaths).flatMap((other) => {
        // The first planet is the entry that owns the list, and the second is the listed one. If
        // both list each other, the aspect gives two rows, one each way.
        const row = {
          planet1: name(entry, PLANET),
          aspect: name(other, ASPECT),
          planet2: name(other, PLANET),
          ...(form.ownAspectsShowDirection && { direction: direction(other) }),
          orb: orb(other),
        };
        return complete(row, row.planet1, row.aspect, row.planet2);
      }),
    );

  /** The aspects between two skies, with the objects of the `first` in the first column. */
  const crossAspects = (entries: unknown[], first: PairSide = 'a'): AspectParameterRow[] =>
    entries.flatMap((entry) => {
      // The orb and the direction lie in this nested part, while the aspect's name is read from
      // the entry through the form's own paths.
      const aspect = readPath(entry, 'aspect');
      // Turning the table round swaps only the two planets; aspect, direction and orb stay the
      // same.
      const row = {
        planet1: name(readPath(entry, first === 'a' ? 'planet_a' : 'planet_b'), PLANET),
        aspect: name(entry, form.crossAspectPaths),
        planet2: name(readPath(entry, first === 'a' ? 'planet_b' : 'planet_a'), PLANET),
        direction: direction(aspect),
        orb: orb(aspect),
      };
      return complete(row, row.planet1, row.aspect, row.planet2);
    });

  const overlays = (entries: unknown[]): OverlayRow[] =>
    entries.flatMap((entry) => {
      // The planet and its sign are nested, but the house is on the entry itself, as it belongs to
      // the other chart.
      const planet = readPath(entry, 'planet');
      const row = {
        planet: name(planet, PLANET),
        sign: name(planet, SIGN),
        house: houseLabel(entry),
        ...(form.overlaysShowRetrograde && { retrograde: form.extractRetrograde(planet) }),
      };
      return complete(row, row.planet, row.sign, row.house);
    });

  const angleContacts = (entries: unknown[]): AngleContactRow[] =>
    entries.flatMap((entry) => {
      // Names and orb all lie directly on the entry here, unlike in crossAspects.
      const row = {
        angle: name(entry, named('angle')),
        aspect: name(entry, named('aspect')),
        planet: name(entry, named('planet')),
        orb: orb(entry),
      };
      return complete(row, row.angle, row.aspect, row.planet);
    });

  // Looks for the list directly in the block and skips entries that are not objects. A missing
  // block gives no rows.
  const extractPlanetParametersFromNatal = (block: unknown) =>
    planets(readChartArrayFromNatal(block, 'planetData'));
  const extractHouseParametersFromNatal = (block: unknown) =>
    houses(readChartArrayFromNatal(block, 'housesData'));

  /** The planets and the houses of one person's block. */
  const placements = (block: unknown) => ({
    signPlacements: extractPlanetParametersFromNatal(block),
    housePlacements: extractHouseParametersFromNatal(block),
  });

  return { planets, houses, detailedHouses, placements, ownAspects, crossAspects, overlays, angleContacts };
}
