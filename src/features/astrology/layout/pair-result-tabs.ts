/**
 * Lists the tabs of a pair result in display order, with the text key of each label.
 */
export const PAIR_RESULT_TABS = ['synastry-a', 'synastry-b', 'composite'] as const;

export type PairResultTab = (typeof PAIR_RESULT_TABS)[number];

export const PAIR_RESULT_LABEL_KEYS = {
  'synastry-a': 'astrologyHome.pairTabs.synastryA',
  'synastry-b': 'astrologyHome.pairTabs.synastryB',
  composite: 'astrologyHome.pairTabs.composite',
} as const;
