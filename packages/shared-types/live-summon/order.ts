/*
 * Covers a summon order from the request to the history. A draw is sent with an idempotency key,
 * and the same kind of key later looks the order up, whether it is unknown, still processing or
 * done. A finished order has to add up: its results, deliveries and totals are checked against one
 * another. The history reuses the same result rows and pages backwards by time and order id.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { liveGiftIdempotencyKeySchema, liveGiftRemainingBalanceSchema } from '../live-gift';
import { liveSummonDrawCountSchema } from './config';
import { liveSummonGiftDeliverySchema } from './gift';
import {
  liveSummonAnnouncementSchema,
  liveSummonPityStateSchema,
  liveSummonResultPresentationSchema,
  liveSummonSettlementBasisSchema,
} from './panel';
import { fail, requireUnique } from './rules';

export const summonLiveGiftParamsSchema = z.object({ roomId: trimmedText() });

export const summonLiveGiftRequestSchema = z.object({
  resultPresentation: liveSummonResultPresentationSchema.optional(),
  drawCount: liveSummonDrawCountSchema,
  idempotencyKey: liveGiftIdempotencyKeySchema,
  sessionId: trimmedText(),
});
export type SummonLiveGiftRequest = z.infer<typeof summonLiveGiftRequestSchema>;

/**
 * Ten draws of the same prize are ten rows of quantity 1, not one row of quantity 10.
 */
const liveSummonDrawResultSchema = z
  .object({
    index: countSchema,
    prizeId: trimmedText(),
    source: z.enum(['random', 'pity']),
    delivery: liveSummonGiftDeliverySchema,
  })
  .refine(({ delivery }) => delivery.quantity === 1, {
    path: ['delivery', 'quantity'],
    message: 'each drawn prize is delivered once',
  });
export type LiveSummonDrawResult = z.infer<typeof liveSummonDrawResultSchema>;

/**
 * The upper limit equals the largest draw count, 50. Orders and history rows share it.
 */
const resultsSchema = z.array(liveSummonDrawResultSchema).min(1).max(50);

export const summonLiveGiftResponseSchema = z
  .object({
    /** For a result that is held back: the wait is `dueAt` less `serverTime`. */
    delivery: z
      .object({
        status: z.enum(['pending', 'delivered']),
        dueAt: utcDateTimeSchema,
        serverTime: utcDateTimeSchema,
      })
      .optional(),
    orderId: trimmedText(),
    status: z.literal('succeeded'),
    announcement: liveSummonAnnouncementSchema.optional(),
    settlementBasis: liveSummonSettlementBasisSchema,
    configId: trimmedText(),
    configVersion: positiveIntSchema,
    liveSessionId: trimmedText(),
    drawCount: liveSummonDrawCountSchema,
    chargedCoins: positiveIntSchema,
    results: resultsSchema,
    arrowDelivery: liveSummonGiftDeliverySchema.nullable(),
    prizeFaceValueCoins: positiveIntSchema,
    arrowFaceValueCoins: countSchema,
    hostSettlementFaceValueCoins: positiveIntSchema,
    remainingBalance: liveGiftRemainingBalanceSchema,
    pity: z.array(liveSummonPityStateSchema),
    createdAt: utcDateTimeSchema,
  })
  .superRefine((order, context) => {
    // `chargedCoins` is left out of these sums: a draw has a price of its own, which need not
    // match what the gifts are worth.
    const { results, drawCount, arrowDelivery, prizeFaceValueCoins, arrowFaceValueCoins } = order;
    // Reports and goes on, so one order can collect several issues.
    const check = (holds: boolean, path: string[], message: string) => {
      if (!holds) fail(context, path, message);
    };
    // The order of the indexes is checked only once the length is right, so a missing row gives
    // one issue instead of two. For three results the indexes must be 0, 1, 2; a list of 0, 2, 1
    // fails.
    if (results.length !== drawCount) fail(context, ['results'], 'results length must equal drawCount');
    else
      check(
        results.every(({ index }, place) => index === place),
        ['results'],
        'result indexes must be 0 through drawCount - 1 in order',
      );
    // Adds up the deliveries' own face values, each already held to price times quantity. Ten
    // prizes at 100 need 1000 here.
    check(
      prizeFaceValueCoins === results.reduce((sum, { delivery }) => sum + delivery.faceValueCoins, 0),
      ['prizeFaceValueCoins'],
      'prizeFaceValueCoins must equal the sum of drawn face values',
    );
    // One arrow gift goes with each draw, so ten draws need a quantity of 10. A null delivery
    // passes.
    check(
      !arrowDelivery || arrowDelivery.quantity === drawCount,
      ['arrowDelivery', 'quantity'],
      'arrow quantity must equal drawCount',
    );
    // Without an arrow gift the value must be 0, not left out.
    check(
      arrowFaceValueCoins === (arrowDelivery?.faceValueCoins ?? 0),
      ['arrowFaceValueCoins'],
      'arrowFaceValueCoins must equal the arrow delivery face value',
    );
    // Uses the two stated totals, not the rows, so a wrong total shows up under its own name and
    // is not reported twice.
    check(
      order.hostSettlementFaceValueCoins === prizeFaceValueCoins + arrowFaceValueCoins,
      ['hostSettlementFaceValueCoins'],
      'hostSettlementFaceValueCoins must equal prize and arrow face values',
    );
    const pityIds = order.pity.map(({ prizeId }) => prizeId);
    requireUnique(context, pityIds, 'pity', 'pity prizeId values must be unique');
  });
export type SummonLiveGiftResponse = z.infer<typeof summonLiveGiftResponseSchema>;

export const getSummonOrderByIdempotencyParamsSchema = z.object({
  roomId: trimmedText(),
  idempotencyKey: liveGiftIdempotencyKeySchema,
});

/**
 * `status` decides which shape applies, and a finished order is held to all the sums above. The
 * first two shapes carry `serverTime` at the top level; a finished order has it only within the
 * optional `delivery`.
 */
export const getSummonOrderByIdempotencyResponseSchema = z.discriminatedUnion('status', [
  z.object({ status: z.literal('not_found'), serverTime: utcDateTimeSchema }),
  z.object({ status: z.literal('processing'), orderId: trimmedText(), serverTime: utcDateTimeSchema }),
  summonLiveGiftResponseSchema,
]);
export type GetSummonOrderByIdempotencyResponse = z.infer<typeof getSummonOrderByIdempotencyResponseSchema>;

export const liveSummonErrorCodeSchema = z.enum([
  'SUMMON_DISABLED',
  'INSUFFICIENT_BALANCE',
  'SUMMON_IN_FLIGHT',
  'ROOM_NOT_OPEN',
  'LIVE_SESSION_NOT_ACTIVE',
  'SENDER_IS_HOST',
  'SENDER_NOT_ALLOWED',
  'SENDER_BANNED',
  'GIFT_NOT_FOUND',
  'GIFT_INACTIVE',
  'PRIZE_POOL_UNAVAILABLE',
  'IDEMPOTENCY_CONFLICT',
  'RATE_LIMITED',
]);
export type LiveSummonErrorCode = z.infer<typeof liveSummonErrorCodeSchema>;
export const liveSummonErrorResponseSchema = z.object({
  code: liveSummonErrorCodeSchema,
  message: trimmedText(),
});

/** Both games page through their history by the last order that is shown. */
export const listSummonOrdersQuerySchema = z
  .object({
    limit: z.coerce.number().pipe(z.int().min(1).max(50)).default(20),
    beforeCreatedAt: utcDateTimeSchema.optional(),
    beforeOrderId: trimmedText(1, 128).optional(),
  })
  .refine(
    ({ beforeCreatedAt, beforeOrderId }) => (beforeCreatedAt === undefined) === (beforeOrderId === undefined),
    { path: ['beforeOrderId'], message: 'Both cursor fields are required' },
  );
/**
 * The type before parsing, so a caller may leave `limit` out. Parsing turns "50" into 50 and a
 * missing limit into 20.
 */
export type ListSummonOrdersQuery = z.input<typeof listSummonOrdersQuerySchema>;

/**
 * The two parts of `nextCursor` go back as `beforeCreatedAt` and `beforeOrderId`. The query
 * refuses one without the other.
 */
export const listSummonOrdersResponseSchema = z.object({
  items: z
    .array(z.object({ orderId: trimmedText(), createdAt: utcDateTimeSchema, results: resultsSchema }))
    .max(50),
  nextCursor: z.object({ createdAt: utcDateTimeSchema, orderId: z.string().min(1).max(128) }).nullable(),
});
export type ListSummonOrdersResponse = z.infer<typeof listSummonOrdersResponseSchema>;
