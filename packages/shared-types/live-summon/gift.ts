import { z } from 'zod';
import { positiveIntSchema, trimmedText } from '../common';

/** A gift as the games and the backpack have it, as it was when it was drawn. */
export const liveSummonGiftSnapshotSchema = z.object({
  giftId: trimmedText(),
  version: positiveIntSchema,
  displayName: trimmedText(),
  priceCoins: positiveIntSchema,
  iconUrl: z.url(),
  animationType: trimmedText().nullable(),
  animationUrl: z.url().nullable(),
});
export type LiveSummonGiftSnapshot = z.infer<typeof liveSummonGiftSnapshotSchema>;

/** One gift order that a game has made. The draw was paid for already, so it takes nothing more. */
export const liveSummonGiftDeliverySchema = z
  .object({
    giftOrderId: trimmedText(),
    gift: liveSummonGiftSnapshotSchema,
    quantity: positiveIntSchema,
    faceValueCoins: positiveIntSchema,
    senderDebitCoins: z.literal(0),
  })
  .refine(({ gift, quantity, faceValueCoins }) => faceValueCoins === gift.priceCoins * quantity, {
    path: ['faceValueCoins'],
    message: 'faceValueCoins must equal the catalog price times quantity',
  });
export type LiveSummonGiftDelivery = z.infer<typeof liveSummonGiftDeliverySchema>;
