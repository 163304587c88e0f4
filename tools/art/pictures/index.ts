/*
 * Gathers the picture lists of the modules beside it into one flat list. Loading it loads all of
 * those modules, but in the ones that give `draw` as a function the drawing itself waits for a
 * later call.
 */
import type { Picture } from '../picture.ts';
import { astrology } from './astrology.ts';
import { backgrounds } from './backgrounds.ts';
import { brand } from './brand.ts';
import { cards } from './cards.ts';
import { deck } from './deck/index.ts';
import { fortunes } from './fortune.ts';
import { friends } from './friends.ts';
import { home } from './home.ts';
import { insight } from './insight.ts';
import { levelBadges } from './level-badges.ts';
import { liveGames } from './live-games.ts';
import { liveGifts } from './live-gifts.ts';
import { liveKit } from './live-kit.ts';
import { luckyItems } from './lucky-items.ts';
import { marketing } from './marketing.ts';
import { mascots } from './mascots.ts';
import { masters } from './masters.ts';
import { newcomer } from './newcomer.ts';
import { objects } from './objects.ts';
import { onboarding } from './onboarding.ts';
import { party } from './party.ts';
import { partyCovers } from './party-covers.ts';
import { portraits } from './portraits.ts';
import { rankFrames } from './rank-frames.ts';
import { scenes } from './scenes/index.ts';
import { services } from './services.ts';
import { soulmate } from './soulmate.ts';
import { starWish } from './star-wish.ts';
import { tabs } from './tabs.ts';
import { talk } from './talk.ts';
import { tarot } from './tarot.ts';

/**
 * A new module has to be both imported above and spread here, or its pictures are left out. The
 * spread copies references, so the entries are the same objects that the modules export. File
 * names are not compared or merged here, so each list has to bring names of its own.
 */
export const pictures: Picture[] = [
  ...astrology,
  ...brand,
  ...tabs,
  ...backgrounds,
  ...cards,
  ...services,
  ...fortunes,
  ...insight,
  ...marketing,
  ...mascots,
  ...newcomer,
  ...objects,
  ...friends,
  ...home,
  ...luckyItems,
  ...liveGames,
  ...liveGifts,
  ...liveKit,
  ...levelBadges,
  ...onboarding,
  ...party,
  ...partyCovers,
  ...rankFrames,
  ...scenes,
  ...portraits,
  ...masters,
  ...soulmate,
  ...starWish,
  ...talk,
  ...tarot,
  ...deck,
];
