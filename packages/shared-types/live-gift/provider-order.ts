/*
 * Describes the exchange for a gift that the live SDK delivers. A prepare request creates an order
 * that waits for the provider, a result report then refers to it by giftOrderId, and a lookup by
 * idempotency key tells a client where the order stands. The fields about the provider's gift are
 * shared by the request, the prepare response and the lookup's 'ready' answer, so they can be
 * compared one to one.
 */
import { z } from 'zod';
import { positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { liveGiftQuantitySchema } from './catalog';
import {
  getGiftOrderByIdempotencyParamsSchema,
  liveGiftIdempotencyKeySchema,
  liveGiftRemainingBalanceSchema,
} from './send';

// In a live room the gift is paid here, handed over by the live SDK, and the outcome reported back.

const providerGift = {
  tencentGiftId: trimmedText(),
  /** As the SDK's list shows it: the server refuses a price that isn't its own. */
  tencentUnitCoins: positiveIntSchema,
  quantity: liveGiftQuantitySchema,
};

/**
 * Names the gift twice, by the server's giftId and by the SDK's tencentGiftId.
 */
export const prepareTencentLiveGiftRequestSchema = z.object({
  ...providerGift,
  sessionId: trimmedText(),
  giftId: trimmedText(),
  idempotencyKey: liveGiftIdempotencyKeySchema,
});
export type PrepareTencentLiveGiftRequest = z.infer<typeof prepareTencentLiveGiftRequestSchema>;

/**
 * The only status is 'awaiting_provider', so a refusal can't be expressed in this shape.
 */
export const prepareTencentLiveGiftResponseSchema = z.object({
  ...providerGift,
  giftOrderId: trimmedText(),
  status: z.literal('awaiting_provider'),
  /** Until then the SDK may have it. */
  expiresAt: utcDateTimeSchema,
  remainingBalance: liveGiftRemainingBalanceSchema,
});
export type PrepareTencentLiveGiftResponse = z.infer<typeof prepareTencentLiveGiftResponseSchema>;

/**
 * Carries no outcome of its own: the body is the same whichever result is being reported, with an
 * optional reason of up to 128 characters.
 */
export const tencentLiveGiftProviderResultSchema = z.object({
  giftOrderId: trimmedText(),
  reason: trimmedText(1, 128).optional(),
});
export type TencentLiveGiftProviderResult = z.infer<typeof tencentLiveGiftProviderResultSchema>;

/**
 * Only giftOrderId is certain to be there; a reader has to cope without status, receipt or
 * reasonCode.
 */
export const tencentLiveGiftProviderResultResponseSchema = z.object({
  giftOrderId: trimmedText(),
  status: z
    .enum([
      'pending',
      'failed',
      'succeeded',
      'reversed',
      'refunded',
      'preparing',
      'awaiting_callback',
      'authorized',
      'client_confirmed',
      'cancel_requested',
      'expired',
      'uncertain',
    ])
    .optional(),
  receipt: z.enum(['confirmed', 'pending', 'conflict']).optional(),
  reasonCode: z
    .enum([
      'TENCENT_GIFT_RESULT_ACCEPTED',
      'TENCENT_GIFT_RESULT_PENDING',
      'TENCENT_GIFT_RESULT_CONFLICT',
      'TENCENT_GIFT_AUTHORIZATION_EXPIRED',
      'TENCENT_GIFT_ORDER_REFUNDED',
      'TENCENT_GIFT_ORDER_REVERSED',
    ])
    .optional(),
});
export type TencentLiveGiftProviderResultResponse = z.infer<
  typeof tencentLiveGiftProviderResultResponseSchema
>;

/**
 * Shares the path parameters of the direct send, but the session is asked for separately in the
 * query.
 */
export const getTencentGiftOrderByIdempotencyParamsSchema = getGiftOrderByIdempotencyParamsSchema;
export const getTencentGiftOrderByIdempotencyQuerySchema = z.object({ sessionId: trimmedText() });

/**
 * serverTime lets a client measure expiresAt against the server's clock instead of its own.
 */
const orderSchema = z.object({
  serverTime: utcDateTimeSchema,
  giftOrderId: trimmedText(),
  roomId: trimmedText(),
  sessionId: trimmedText(),
});

/**
 * The status decides which other fields exist. 'not_found' has no ids, as there is no order to
 * name, and 'ready' repeats what is needed to hand the gift to the SDK. 'failed' has to say that a
 * refund was not required or is completed; one still under way has the status 'refunding'.
 */
export const getTencentGiftOrderByIdempotencyResponseSchema = z.discriminatedUnion('status', [
  z.object({ status: z.literal('not_found'), serverTime: utcDateTimeSchema }),
  orderSchema.extend({ status: z.literal('preparing') }),
  orderSchema.extend({
    ...providerGift,
    status: z.literal('ready'),
    giftId: trimmedText(),
    expiresAt: utcDateTimeSchema,
  }),
  orderSchema.extend({ status: z.literal('processing') }),
  orderSchema.extend({ status: z.literal('refunding') }),
  orderSchema.extend({ status: z.literal('succeeded') }),
  orderSchema.extend({
    status: z.literal('failed'),
    failureCode: z.enum([
      'INSUFFICIENT_BALANCE',
      'TENCENT_GIFT_AUTHORIZATION_EXPIRED',
      'TENCENT_GIFT_SEND_FAILED',
    ]),
    refundStatus: z.enum(['not_required', 'completed']),
  }),
  orderSchema.extend({ status: z.literal('reversed') }),
]);
export type GetTencentGiftOrderByIdempotencyResponse = z.infer<
  typeof getTencentGiftOrderByIdempotencyResponseSchema
>;
