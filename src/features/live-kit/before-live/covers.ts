import { buildSettings } from '@/core/build-settings';

const NAMES = [
  'crescent',
  'lantern-light',
  'tea-time',
  'lotus-pond',
  'morning-sun',
  'wishing-star',
  'little-boat',
  'spring-kite',
  'night-sky',
  'in-bloom',
  'two-hearts',
  'open-book',
];

/** For a live whose host has no picture of their own. */
export const PRESET_COVERS = NAMES.map((name) => `${buildSettings.imageBaseUrl}/live/presets/${name}.webp`);

export const [DEFAULT_COVER_URL = ''] = PRESET_COVERS;
