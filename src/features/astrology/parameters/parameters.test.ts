/*
 * Checks the two ends of the parameters screen: that a request survives its trip through the
 * route, and that a chart becomes the right tables. The request tests send text through the parser
 * and compare what is read. The chart tests build the screen model from small hand-made rows and
 * compare its switches, its titles and the rows of its tables.
 */
import { expect, test } from 'vitest';
import type { Translate } from '@/i18n';
import type { PairParameters } from '../chart-data/parameter-models';
import { emptySide } from '../chart-data/readers/rows';
import { parseZodiacParametersRequest, serializeZodiacParametersRequest } from './parameters-request';
import { buildParameterScreenModel, type ParameterScreenInput } from './sections/build-sections';

/**
 * The name is chosen to break on one decoding too many: '%41' would turn into 'A', and '% ' is no
 * valid escape, so decodeURIComponent would throw on it.
 */
const profile = {
  id: 'a',
  name: '100% Ana %41 李',
  gender: 'female',
  birthTime: '1990-05-17T08:30+08:00',
  birthPlace: { address: 'Ipoh' },
} as const;
const natal = { mode: 'natal', title: 'Natal', profile } as const;
const pair = { mode: 'synastry', title: 'Synastry', selectedProfiles: [profile, profile] };

test('a request is read whether or not the router has decoded it', () => {
  const text = serializeZodiacParametersRequest(natal);
  for (const value of [text, [decodeURIComponent(text)]])
    expect(parseZodiacParametersRequest(value)).toEqual(natal);
  expect(parseZodiacParametersRequest('%')).toBeUndefined();
});

test.each([
  ['an unknown side', { ...pair, activePairSide: 'c' }, pair],
  [
    'a latitude as text',
    { ...natal, profile: { ...profile, birthPlace: { address: ' Ipoh', latitude: '4.6', timezone: ' ' } } },
    natal,
  ],
  ['a blank title', { ...natal, title: ' ' }, undefined],
  ['a pair of one', { ...pair, selectedProfiles: [profile] }, undefined],
  ['a transit without a date', { ...natal, mode: 'transit' }, undefined],
])('a request with %s', (_, sent, read) => {
  // A dropped value may leave its key behind as undefined, which toEqual treats as absent. That is
  // why the cases can expect the plain pair and natal. The address ' Ipoh' matches because it is
  // trimmed.
  expect(parseZodiacParametersRequest(JSON.stringify(sent))).toEqual(read);
});

const mars = { planet: 'Mars', sign: 'Leo', house: 'House 3', retrograde: true };
const house = { house: 'House 1', cusp: 'Leo 5°07', ruler: 'Sun', flyInto: '' };
const aspect = { planet1: 'Mars', aspect: 'Square', planet2: 'Sun', orb: '1°' };
const sides = {
  a: emptySide(),
  b: { signPlacements: [mars], housePlacements: [house], overlays: [mars], aspects: [] },
};

/**
 * Flattens each table to its title followed by its rows. With String as the translator a text is
 * its own key, so the expected titles show which key was asked for.
 */
function show(pairParameters: PairParameters, choices: Partial<ParameterScreenInput>) {
  const t = String as unknown as Translate<'home'>;
  const { sections, ...switches } = buildParameterScreenModel({
    t,
    chartData: { pairParameters },
    activePairSide: 'b',
    activeProgressedTab: 'self',
    ...choices,
  });
  return { ...switches, tables: sections.map(({ title, table }) => [title, ...table.rows]) };
}

test('a synastry shows the tables of the chosen side that have rows', () => {
  expect(show(sides, {})).toEqual({
    isProgressedParameters: false,
    showsPairSideSwitcher: true,
    tables: [
      ['parameters.synastry.sections.signPlacements.titleB', ['Mars', 'Leo', 'House 3', 'Rx']],
      ['parameters.synastry.sections.housePlacements.titleB', { ...house, flyInto: '-' }],
      ['parameters.synastry.sections.overlays.titleB', ['Mars', 'Leo', 'House 3', '']],
    ],
  });
});

// Both charts carry the sides a and b as well, so they would pass for a synastry if the more
// specific member were not looked up first.
test('a chart of another kind is not taken for a synastry, though it has both sides', () => {
  const composite = { signPlacements: [], housePlacements: [], aspects: [aspect] };
  expect(show({ ...sides, composite }, {})).toMatchObject({
    showsPairSideSwitcher: false,
    tables: [['parameters.sections.aspects.title', aspect]],
  });

  const progressed = {
    progressedSignPlacements: [],
    progressedHousePlacements: [house],
    overlays: [mars],
    aspects: [aspect],
    angles: [],
  };
  // The overlays of the natal tab keep their retrograde mark, and an aspect without a direction
  // gets an empty cell.
  expect(show({ ...sides, progressed }, { activeProgressedTab: 'natal' })).toEqual({
    isProgressedParameters: true,
    showsPairSideSwitcher: false,
    tables: [
      ['parameters.progressed.sections.natal.overlays.title', ['Mars', 'Leo', 'House 3', 'Rx']],
      ['parameters.progressed.sections.natal.aspects.title', { ...aspect, direction: '' }],
    ],
  });
});
