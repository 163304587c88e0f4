import type { LiveSummonGiftSnapshot } from '@orlavo/shared-types/live-summon';

export interface WonGift {
  gift: LiveSummonGiftSnapshot;
  quantity: number;
}

/** Each gift once, in the order in which they first came. */
export function countGifts(won: readonly WonGift[]): WonGift[] {
  const gifts = new Map<string, WonGift>();
  for (const { gift, quantity } of won) {
    const earlier = gifts.get(gift.giftId);
    gifts.set(gift.giftId, { gift: earlier?.gift ?? gift, quantity: (earlier?.quantity ?? 0) + quantity });
  }
  return [...gifts.values()];
}
