/*
 * Describes the gifts on offer and the quantities in which they can be ordered. The catalog item
 * builds on the snapshot kept with an order, so a field added to the snapshot also becomes part of
 * the catalog.
 */
import { z } from 'zod';
import { positiveIntSchema, trimmedText } from '../common';

export const LIVE_GIFT_QUANTITIES = [1, 2, 3, 5, 9, 49] as const;
/**
 * Accepts exactly the listed numbers, not a range: 5 and 9 pass, 6 is refused.
 */
export const liveGiftQuantitySchema = z.literal(LIVE_GIFT_QUANTITIES);
export type LiveGiftQuantity = z.infer<typeof liveGiftQuantitySchema>;

/** The gift as it was when it was ordered. */
export const liveGiftSnapshotSchema = z.object({
  giftId: trimmedText(),
  version: positiveIntSchema,
  displayName: trimmedText(),
  nameKey: trimmedText().nullable(),
  priceCoins: positiveIntSchema,
  iconUrl: z.url(),
  animationType: trimmedText().nullable(),
  animationUrl: z.url().nullable(),
});
export type LiveGiftSnapshot = z.infer<typeof liveGiftSnapshotSchema>;

/**
 * tencentGiftId may be absent or null, whereas the snapshot's nullable fields have to be present.
 */
export const liveGiftCatalogItemSchema = liveGiftSnapshotSchema.extend({
  /** Its id in the live SDK, where it has one. */
  tencentGiftId: trimmedText().nullish(),
  sortOrder: z.int(),
});
export type LiveGiftCatalogItem = z.infer<typeof liveGiftCatalogItemSchema>;

export const liveGiftCatalogResponseSchema = z.object({ gifts: z.array(liveGiftCatalogItemSchema) });
export type LiveGiftCatalogResponse = z.infer<typeof liveGiftCatalogResponseSchema>;
