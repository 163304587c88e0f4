import type { RoomTalk } from '../../../cast/talk/room-talk';
import { DREAM_DIARY } from './dream-diary';
import { DREAMS_BY_LAMPLIGHT } from './dreams-by-lamplight';
import { EVENING_BREEZE } from './evening-breeze';
import { FULL_HOUSE } from './full-house';
import { GOOD_DAYS } from './good-days';
import { LUCKY_COLOURS } from './lucky-colours';
import { NIGHT_MARKET } from './night-market';
import { NIGHT_SKY } from './night-sky';
import { ONE_CARD } from './one-card';
import { TEA_AND_STARS } from './tea-and-stars';
import { TWO_PILLARS } from './two-pillars';

/** By the ids of the seeded rooms. */
export const TALKS: Record<string, RoomTalk> = {
  'tea-and-stars': TEA_AND_STARS,
  'one-card': ONE_CARD,
  'night-sky': NIGHT_SKY,
  'lucky-colours': LUCKY_COLOURS,
  'full-house': FULL_HOUSE,
  'good-days': GOOD_DAYS,
  'dream-diary': DREAM_DIARY,
  'night-market': NIGHT_MARKET,
  'evening-breeze': EVENING_BREEZE,
  'two-pillars': TWO_PILLARS,
  'dreams-by-lamplight': DREAMS_BY_LAMPLIGHT,
};
