import type { LuckyEggOrder } from '@orlavo/shared-types/lucky-egg';
import type { WonGift } from '../reward/LiveSummonRewardContent';

function countGifts(rewards: readonly WonGift[]): WonGift[] {
  const gifts = new Map<string, WonGift>();
  for (const { gift, quantity } of rewards)
    gifts.set(gift.giftId, { gift, quantity: (gifts.get(gift.giftId)?.quantity ?? 0) + quantity });
  return [...gifts.values()];
}

/** What the eggs held, each gift once, without the one that comes with every egg. */
export const wonGifts = ({ results }: LuckyEggOrder): WonGift[] => countGifts(results);

export const allWonGifts = ({ results, fixedReward }: LuckyEggOrder): WonGift[] =>
  countGifts(fixedReward ? [...results, fixedReward] : results);
