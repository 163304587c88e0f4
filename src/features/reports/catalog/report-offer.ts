import type { ReportCatalogListItem as Item } from '@orlavo/shared-types/report-catalog';

export const isSoulmatePortrait = ({ reportType }: Pick<Item, 'reportType'>) =>
  reportType === 'soulmate_portrait';

/** The lower price of somebody's first portrait, while it applies. */
export const getFirstDiscountPrice = (item: Item): number | null =>
  isSoulmatePortrait(item) && item.firstDiscountAvailable ? (item.firstDiscountPriceCoins ?? null) : null;

/** What somebody pays who has no free report. */
export const getPriceCoins = (item: Item): number => getFirstDiscountPrice(item) ?? item.priceCoins;
