import type { LuckyEggOrder } from '@orlavo/shared-types/lucky-egg';
import { countGifts } from '../reward/won-gifts';

/** What the eggs held, each gift once, without the one that comes with every egg. */
export const wonGifts = ({ results }: LuckyEggOrder) => countGifts(results);

export const allWonGifts = ({ results, fixedReward }: LuckyEggOrder) =>
  countGifts(fixedReward ? [...results, fixedReward] : results);
