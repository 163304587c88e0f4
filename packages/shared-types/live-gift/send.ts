/*
 * Describes a gift order that is settled in a single request, and the lookup of such an order by
 * its idempotency key. The key and balance schemas are also used for orders that go through the
 * live SDK.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { liveGiftQuantitySchema, liveGiftSnapshotSchema } from './catalog';

/**
 * Must not be blank; surrounding spaces don't make two keys different.
 */
export const liveGiftIdempotencyKeySchema = trimmedText(1, 128);

export const sendGiftParamsSchema = z.object({ roomId: trimmedText() });

export const sendGiftRequestSchema = z.object({
  giftId: trimmedText(),
  quantity: liveGiftQuantitySchema,
  idempotencyKey: liveGiftIdempotencyKeySchema,
});
export type SendGiftRequest = z.infer<typeof sendGiftRequestSchema>;

/** The sender's coins after the order. */
export const liveGiftRemainingBalanceSchema = z.object({
  balanceDaily: countSchema,
  balancePermanent: countSchema,
  balanceTotal: countSchema,
});
export type LiveGiftRemainingBalance = z.infer<typeof liveGiftRemainingBalanceSchema>;

/**
 * The gift is returned as a snapshot, so the answer stays readable after the catalog has changed.
 */
export const sendGiftResponseSchema = z.object({
  giftOrderId: trimmedText(),
  status: z.literal('succeeded'),
  /** The opening of the room to which the gift belongs. */
  liveSessionId: trimmedText(),
  giftSnapshot: liveGiftSnapshotSchema,
  quantity: liveGiftQuantitySchema,
  totalCoins: positiveIntSchema,
  remainingBalance: liveGiftRemainingBalanceSchema,
  createdAt: utcDateTimeSchema,
});
export type SendGiftResponse = z.infer<typeof sendGiftResponseSchema>;

export const getGiftOrderByIdempotencyParamsSchema = z.object({
  roomId: trimmedText(),
  idempotencyKey: liveGiftIdempotencyKeySchema,
});
/**
 * The same shape as the send's answer, so a client can treat a recovered order like a fresh one.
 * It has no 'not_found' variant, unlike the lookup for provider orders.
 */
export const getGiftOrderByIdempotencyResponseSchema = sendGiftResponseSchema;
