/*
 * Describes a backpack of won gifts and the sending of them to a live room. A send names the gift,
 * the session and an idempotency key; its answer repeats the gift with the sums that were settled.
 * The same key later looks the order up, and a finished order comes back in the very shape of the
 * send's answer. Two refinements check what field types can't: one stack per gift, and a face
 * value that matches price and quantity.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText } from '../common';
import { liveSummonGiftSnapshotSchema } from '../live-summon';

const keySchema = trimmedText(1, 128);

/** Gifts of one kind that somebody has won and can give away. */
export const gameBackpackItemSchema = z.strictObject({
  gift: liveSummonGiftSnapshotSchema,
  quantity: positiveIntSchema,
});
export type GameBackpackItem = z.infer<typeof gameBackpackItemSchema>;

/**
 * Compares the number of distinct gift ids with the number of items: two stacks of one gift give 1
 * against 2 and are refused. Whoever builds the list must add up the quantities first.
 */
export const gameBackpackResponseSchema = z
  .object({ items: z.array(gameBackpackItemSchema) })
  .refine(({ items }) => new Set(items.map(({ gift }) => gift.giftId)).size === items.length, {
    path: ['items'],
    message: 'same gift must merge into one account-wide stack',
  });
export type GameBackpackResponse = z.infer<typeof gameBackpackResponseSchema>;

export const sendBackpackGiftParamsSchema = z.object({ roomId: keySchema });
export const sendBackpackGiftRequestSchema = z.strictObject({
  giftId: keySchema,
  quantity: positiveIntSchema,
  sessionId: keySchema,
  idempotencyKey: keySchema,
});
export type SendBackpackGiftRequest = z.infer<typeof sendBackpackGiftRequestSchema>;

/** The host is credited what the gifts cost in the catalog; the sender's coins stay as they are. */
export const sendBackpackGiftResponseSchema = z
  .object({
    status: z.literal('succeeded'),
    giftOrderId: keySchema,
    gift: liveSummonGiftSnapshotSchema,
    quantity: positiveIntSchema,
    senderDebitCoins: z.literal(0),
    faceValueCoins: positiveIntSchema,
    remainingQuantity: countSchema,
  })
  .refine(({ gift, quantity, faceValueCoins }) => faceValueCoins === gift.priceCoins * quantity, {
    path: ['faceValueCoins'],
    message: 'settle catalog face value without another wallet debit',
  });
export type SendBackpackGiftResponse = z.infer<typeof sendBackpackGiftResponseSchema>;

export const gameBackpackErrorCodeSchema = z.enum([
  'BACKPACK_IN_FLIGHT',
  'BACKPACK_INSUFFICIENT_QUANTITY',
  'GIFT_NOT_FOUND',
  'GIFT_INACTIVE',
  'ROOM_NOT_OPEN',
  'LIVE_SESSION_NOT_ACTIVE',
  'SENDER_IS_HOST',
  'SENDER_NOT_ALLOWED',
  'SENDER_BANNED',
  'IDEMPOTENCY_CONFLICT',
  'RATE_LIMITED',
]);
export type GameBackpackErrorCode = z.infer<typeof gameBackpackErrorCodeSchema>;
export const gameBackpackErrorResponseSchema = z.object({
  code: gameBackpackErrorCodeSchema,
  message: z.string().min(1),
});

/**
 * Looks an order up by the key the sender chose, not by giftOrderId, so it can be asked after even
 * when the answer to the send never arrived.
 */
export const getBackpackGiftOrderParamsSchema = z.object({ roomId: keySchema, idempotencyKey: keySchema });
/**
 * The status decides which fields exist: only a failed order has a code, and only a succeeded one
 * has the gift and sums. The succeeded member keeps its refinement, so 3 gifts at 20 coins must
 * show 60 here as well.
 */
export const getBackpackGiftOrderResponseSchema = z.discriminatedUnion('status', [
  z.strictObject({ status: z.literal('missing') }),
  z.strictObject({ status: z.literal('processing') }),
  z.strictObject({ status: z.literal('failed'), code: gameBackpackErrorCodeSchema }),
  sendBackpackGiftResponseSchema,
]);
export type GetBackpackGiftOrderResponse = z.infer<typeof getBackpackGiftOrderResponseSchema>;
