import type { LiveGift } from '@/features/live-kit/gifts/gift-state';
import { useLiveGiftCatalog } from '@/features/rooms/public/gift-catalog';

/** The SDK names gifts in two languages, and the server in all of the app's. */
export function useGiftName() {
  const { gifts } = useLiveGiftCatalog();
  return ({ giftID, name }: LiveGift) =>
    gifts.find(({ tencentGiftId }) => tencentGiftId === giftID)?.displayName ?? name;
}
