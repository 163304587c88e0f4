/** In the order of the tabs and of the pages that are swiped through. */
export const ASTROLOGY_MODES = [
  'natal',
  'synastry',
  'composite',
  'transit',
  'progressed',
  'solar-arc',
  'solar-return',
  'lunar-return',
] as const;

export type AstrologyMode = (typeof ASTROLOGY_MODES)[number];
export type PairMode = 'synastry' | 'composite';
/** The charts of one person at a chosen moment. */
export type TimedMode = Exclude<AstrologyMode, 'natal' | PairMode>;

/** Keys of the "home" texts. */
export const ASTROLOGY_MODE_TITLE_KEYS = {
  natal: 'quickActions.natal',
  synastry: 'quickActions.synastry',
  composite: 'quickActions.composite',
  transit: 'quickActions.transit',
  progressed: 'quickActions.progressed',
  'solar-arc': 'quickActions.solarArc',
  'solar-return': 'quickActions.solarReturn',
  'lunar-return': 'quickActions.lunarReturn',
} as const satisfies Record<AstrologyMode, string>;

export type AstrologyModeTitleKey = (typeof ASTROLOGY_MODE_TITLE_KEYS)[AstrologyMode];

export const isAstrologyMode = (value: unknown): value is AstrologyMode =>
  ASTROLOGY_MODES.some((mode) => mode === value);

export const isPairMode = (mode: AstrologyMode): mode is PairMode =>
  mode === 'synastry' || mode === 'composite';
