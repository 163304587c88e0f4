import { people } from '../glyphs/people';
import { refresh } from '../glyphs/refresh';
import { partyBeautyIcons } from './party-beauty-icons';
import { levelBadges } from './party-level-badges';
import { partyRoomIcons } from './party-room-icons';
import { partyRoomImages } from './party-room-images';
import { partyTabIcons } from './party-tab-icons';
import { vectorIcon } from './vector-icon';

/** All pictures of the rooms. A page outside them takes the one table that it needs. */
export const partyAssets = {
  ...partyTabIcons,
  levelBadges,
  room: {
    ...partyRoomImages,
    beauty: partyBeautyIcons,
    ended: {
      ...partyRoomImages.ended,
      icons: { count: vectorIcon(people), refresh: vectorIcon(refresh) },
    },
    icons: partyRoomIcons,
  },
} as const;
