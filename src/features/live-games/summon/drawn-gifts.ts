import type { LiveSummonGiftDelivery, SummonLiveGiftResponse } from '@orlavo/shared-types/live-summon';
import type { WonGift } from '../reward/LiveSummonRewardContent';

/** Each gift once, in the order in which they first came. */
export function countGifts(deliveries: readonly LiveSummonGiftDelivery[]): WonGift[] {
  const gifts = new Map<string, WonGift>();
  for (const { gift, quantity } of deliveries) {
    const earlier = gifts.get(gift.giftId);
    gifts.set(gift.giftId, { gift: earlier?.gift ?? gift, quantity: (earlier?.quantity ?? 0) + quantity });
  }
  return [...gifts.values()];
}

/** What was drawn, without the gift that comes with every draw. */
export const drawnGifts = ({ results }: Pick<SummonLiveGiftResponse, 'results'>) =>
  countGifts(results.map(({ delivery }) => delivery));

export const allDeliveries = ({
  results,
  arrowDelivery,
}: SummonLiveGiftResponse): LiveSummonGiftDelivery[] => [
  ...results.map(({ delivery }) => delivery),
  ...(arrowDelivery ? [arrowDelivery] : []),
];
