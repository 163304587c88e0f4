import { DEFAULT_LIVE_GIFT_CATALOG, type LiveGiftCatalogItem } from '@orlavo/shared-types/live-gift';
import { GIFTS } from '../live-hub/gifts/gifts';
import { mediaUrl } from '../media';
import { nameOfGift } from './names';

type Gift = Omit<LiveGiftCatalogItem, 'displayName' | 'sortOrder'>;

const common = { version: 1, nameKey: null };

/** In live rooms the SDK shows them at its own prices, so they cost the same everywhere. */
const inEveryRoom = GIFTS.map(({ giftID, coins, icon, hasEffect }): Gift => {
  const iconUrl = mediaUrl(`live-hub/gifts/${icon}.webp`);
  return {
    ...common,
    giftId: giftID,
    tencentGiftId: giftID,
    priceCoins: coins,
    iconUrl,
    animationType: hasEffect ? 'mp4' : 'webp',
    animationUrl: hasEffect ? mediaUrl(`live-gifts/films/${icon}.mp4`) : iconUrl,
  };
});

const WITH_FILM = ['sky-rocket', 'supreme-crown', 'galaxy-heart', 'dream-castle'];
const UP_TO_COINS = 100;

/** A dear one has a film, or isn't sold. */
const inPartyRoomsAlone = DEFAULT_LIVE_GIFT_CATALOG.flatMap(({ slug, priceCoins }): Gift[] => {
  const hasFilm = WITH_FILM.includes(slug);
  if (!hasFilm && priceCoins > UP_TO_COINS) return [];
  return [
    {
      ...common,
      giftId: slug,
      tencentGiftId: null,
      priceCoins,
      iconUrl: mediaUrl(`live-gifts/gifts/${slug}.webp`),
      animationType: hasFilm ? 'mp4' : null,
      animationUrl: hasFilm ? mediaUrl(`live-gifts/films/${slug}.mp4`) : null,
    },
  ];
});

const ON_SALE = [...inEveryRoom, ...inPartyRoomsAlone].sort(
  (one, other) => one.priceCoins - other.priceCoins,
);

export const liveGiftsIn = (language?: string | null): LiveGiftCatalogItem[] =>
  ON_SALE.map((gift, sortOrder) => ({ ...gift, displayName: nameOfGift(gift.giftId, language), sortOrder }));

/** What a game, a backpack or an order keeps of a gift. */
export function liveGiftOf(giftId: string, language?: string | null) {
  const gift = liveGiftsIn(language).find((one) => one.giftId === giftId);
  if (!gift) return null;
  const { sortOrder: _order, tencentGiftId: _sdkId, ...snapshot } = gift;
  return snapshot;
}
