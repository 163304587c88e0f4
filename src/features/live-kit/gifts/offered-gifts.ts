/*
 * Turns the usable gifts, grouped or not, into one flat list and narrows it to the allowed IDs.
 */
import type { LiveGift, LiveGiftCategory } from './gift-state';

const isCategory = (entry: LiveGift | LiveGiftCategory | undefined): entry is LiveGiftCategory =>
  entry !== undefined && 'giftList' in entry && Array.isArray(entry.giftList);

/** All categories as one list. Without `allowed`, nothing is left out. */
export function offeredGifts(
  usable: readonly (LiveGift | LiveGiftCategory)[],
  allowed?: readonly string[],
): LiveGift[] {
  // The first entry decides for the whole list, so gifts and categories must not be mixed. An
  // empty list counts as gifts and comes back empty.
  const gifts = isCategory(usable[0])
    ? (usable as LiveGiftCategory[]).flatMap(({ giftList }) => giftList ?? [])
    : (usable as LiveGift[]);
  return allowed ? gifts.filter(({ giftID }) => allowed.includes(giftID)) : gifts;
}
