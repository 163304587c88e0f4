import type { RoomTalk } from '../../../cast/talk/room-talk';
import { CERITA_MIMPI } from './cerita-mimpi';
import { MOONLIGHT_TAROT } from './moonlight-tarot';
import { NUMBERS_OF_THE_WEEK } from './numbers-of-the-week';
import { TWELVE_PALACES } from './twelve-palaces';

/** By the ids of the seeded rooms. */
export const TALKS: Record<string, RoomTalk> = {
  'moonlight-tarot': MOONLIGHT_TAROT,
  'numbers-of-the-week': NUMBERS_OF_THE_WEEK,
  'cerita-mimpi': CERITA_MIMPI,
  'twelve-palaces': TWELVE_PALACES,
};
