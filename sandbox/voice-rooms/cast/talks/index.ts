import type { RoomTalk } from '../../../cast/talk/room-talk';
import { ROOMS } from '../../seeded-rooms';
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
  [ROOMS.teaAndStars]: TEA_AND_STARS,
  [ROOMS.oneCard]: ONE_CARD,
  [ROOMS.nightSky]: NIGHT_SKY,
  [ROOMS.luckyColours]: LUCKY_COLOURS,
  [ROOMS.fullHouse]: FULL_HOUSE,
  [ROOMS.goodDays]: GOOD_DAYS,
  [ROOMS.dreamDiary]: DREAM_DIARY,
  [ROOMS.nightMarket]: NIGHT_MARKET,
  [ROOMS.eveningBreeze]: EVENING_BREEZE,
  [ROOMS.twoPillars]: TWO_PILLARS,
  [ROOMS.dreamsByLamplight]: DREAMS_BY_LAMPLIGHT,
};
