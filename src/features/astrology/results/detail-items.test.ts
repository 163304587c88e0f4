/*
 * Checks the helpers that turn chart data into the items of the detail tabs: the filter for blank
 * and repeated items, the list that a mode, a tab and a side lead to, and the fallbacks of a solar
 * return. The fixtures hold just the fields that these helpers read.
 */
import { expect, it } from 'vitest';
import type { Translate } from '@/i18n';
import type { PairDetails } from '../chart-data/models';
import type { PairParameters } from '../chart-data/parameter-models';
import { getPairDetailItems, normalizeDisplayDetailItems } from './detail-items';
import { getSolarReturnDisplayItems, getSolarReturnOverviewTitle } from './solar-return-items';

const item = (target: string, description = '') => ({ target, description });
/**
 * Gives the last part of a key in angle brackets, so 'quickActions.solarReturn' becomes
 * '<solarReturn>'. An expected text thus shows which key was asked for.
 */
const t = ((key: string) => `<${key.split('.').at(-1)}>`) as Translate<'home'>;

it('drops blank and repeated narratives, and leaves the others untouched', () => {
  // The first two are equal once trimmed, so the first stays, with its spaces. The third is blank
  // in both texts. The fourth shares only its target with the first, and the last has a target
  // without a description, so both stay.
  const items = [
    item(' Sun ', 'warm'),
    item('Sun', 'warm\n'),
    item(' ', ' '),
    item('Sun', 'bold'),
    item('Moon'),
  ];
  expect(normalizeDisplayDetailItems(items)).toEqual([items[0], items[3], items[4]]);
});

// The houses swap only for synastry with side 'b'; composite keeps its list for either side. The
// angles tab of a transit reads housesBInA, that of a solar arc its own narratives.
it.each([
  ['synastry', 'houses', 'b', 'b in a'],
  ['composite', 'houses', 'b', 'a in b'],
  ['transit', 'angles', 'a', 'b in a'],
  ['solarArc', 'angles', 'a', 'angles'],
] as const)('finds the narratives of %s %s for side %s', (mode, tab, side, target) => {
  const details = {
    housesAInB: [item('a in b')],
    housesBInA: [item('b in a')],
    anglesNarrative: [item('angles')],
  };
  expect(getPairDetailItems(details as PairDetails, mode, tab, side)).toEqual([item(target)]);
});

it('fills the tabs of a solar return from its narratives, its tables or a general text', () => {
  // The blank houses narrative is dropped, so the table fills that tab, as it does for the empty
  // planets. Angles have no table and end in the general text. Aspects have a narrative, so their
  // row goes unused.
  const solarReturn = {
    housePlacements: [
      { house: 'House 1', cusp: ' ', ruler: 'Mars', flyPlanet: '', flySign: 'Leo', flyHouse: '' },
    ],
    signPlacements: [{ planet: 'Mars', sign: 'Leo 5°07', house: 'House 10', retrograde: true }],
    aspects: [{ planet1: 'Sun', aspect: 'trine', planet2: 'Moon', orb: '1°' }],
  };
  const chart = {
    summaryTitle: ' Solar Return ',
    descriptions: { houses: [item(' ')], planets: [], angles: [], aspects: [item('told')] },
    pairParameters: { solarReturn } as PairParameters,
  };
  const tabs = ['houses', 'planets', 'angles', 'aspects'] as const;
  expect(tabs.flatMap((tab) => getSolarReturnDisplayItems(chart, tab, t))).toEqual([
    item('House 1', '<ruler>: Mars\n<flyPlanet>: -\n<flySign>: Leo\n<flyHouse>: -'),
    item('Mars · Leo 5°07', '<house>: House 10\n<retrograde>: Rx'),
    item('<angles>', '<solarReturn>'),
    item('told'),
  ]);
  // Once trimmed, the title is exactly 'Solar Return', so the translated one replaces it.
  expect(getSolarReturnOverviewTitle(chart, t)).toBe('<solarReturn>');
});
