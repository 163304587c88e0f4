import { useLiveGiftCatalog } from '@/features/live-gifts/public/catalog';
import type { LiveGift } from '@/features/live-kit/public/gifts';

/** The SDK names gifts in two languages, and the server in all of the app's. */
export function useGiftName() {
  const { gifts } = useLiveGiftCatalog();
  return ({ giftID, name }: LiveGift) =>
    gifts.find(({ tencentGiftId }) => tencentGiftId === giftID)?.displayName ?? name;
}
