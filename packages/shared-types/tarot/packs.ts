/*
 * Describes tarot credit packs, the order of one and the list of a user's orders with what is left
 * of each. The pack list gives a code and a version, an order sends both back with an idempotency
 * key, and the answer returns the purchase together with quota and wallet. Refinements catch
 * fields that are valid one by one but contradict each other, such as validity and expiry.
 */
import { z } from 'zod';
import { walletSnapshotSchema } from '../billing/wallet';
import { countSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { tarotQuotaResponseSchema } from './quota';

export const TAROT_ORLAVO_COIN_AMOUNT_MAX = 1_000_000;

/**
 * Wider than what a pack on offer may use, since tarotCreditPackSchema lets only 'orlavo_coin'
 * through. Orders accept the whole list.
 */
export const tarotPaymentMethodSchema = z.enum([
  'orlavo_coin',
  'apple_iap',
  'google_play',
  'alipay',
  'wechat',
]);
export type TarotPaymentMethod = z.infer<typeof tarotPaymentMethodSchema>;

const coinPriceSchema = positiveIntSchema.max(TAROT_ORLAVO_COIN_AMOUNT_MAX);

/**
 * expiresInDays must be null exactly when the pack is permanent: 'expiring' with 30 passes, while
 * 'expiring' with null and 'permanent' with 30 are refused. The key must be sent in both cases,
 * because it is nullable and not optional.
 */
export const tarotCreditPackSchema = z
  .strictObject({
    packCode: trimmedText(1, 80),
    name: trimmedText(1, 100),
    creditQuantity: positiveIntSchema,
    validityType: z.enum(['permanent', 'expiring']),
    expiresInDays: positiveIntSchema.nullable(),
    displayOrder: z.int(),
    packVersion: positiveIntSchema,
    paymentMethod: tarotPaymentMethodSchema,
    coinAmount: coinPriceSchema,
  })
  .refine(({ paymentMethod }) => paymentMethod === 'orlavo_coin', {
    path: ['paymentMethod'],
    message: 'Only ORLAVO Coin packs are available in this API version',
  })
  .refine(({ validityType, expiresInDays }) => (validityType === 'permanent') === (expiresInDays === null), {
    path: ['expiresInDays'],
    message: 'Pack validity and expiry must match',
  });
export type TarotCreditPack = z.infer<typeof tarotCreditPackSchema>;

/**
 * One pack that breaks a rule fails the whole list, and so does a 21st pack.
 */
export const tarotCreditPackListResponseSchema = z.strictObject({
  packs: z.array(tarotCreditPackSchema).max(20),
  walletSnapshot: walletSnapshotSchema,
});
export type TarotCreditPackListResponse = z.infer<typeof tarotCreditPackListResponseSchema>;

/**
 * Such a request can wait on a device and be read by a later version of the app, so a new field
 * must be optional or have a default.
 */
export const createTarotPackOrderRequestSchema = z.strictObject({
  idempotencyKey: trimmedText(1, 128),
  packCode: trimmedText(1, 80),
  /** The version that the user saw. */
  packVersion: positiveIntSchema,
});
export type CreateTarotPackOrderRequest = z.infer<typeof createTarotPackOrderRequestSchema>;

/**
 * A response is checked for a known status, not for a permitted step from the status before.
 */
export const tarotPackOrderStatusSchema = z.enum([
  'created',
  'payment_pending',
  'paid',
  'grant_pending',
  'completed',
  'failed',
  'compensation_pending',
  'compensated',
  'refund_pending',
  'refunded',
]);
export type TarotPackOrderStatus = z.infer<typeof tarotPackOrderStatusSchema>;

/**
 * Quota and wallet come with the order, so a client can update both from this one answer.
 * completedAt must be sent, as null when there is no time to give.
 */
export const tarotPackOrderResponseSchema = z.strictObject({
  purchaseId: trimmedText(1, 120),
  packCode: trimmedText(1, 80),
  packVersion: positiveIntSchema,
  paymentMethod: tarotPaymentMethodSchema,
  status: tarotPackOrderStatusSchema,
  coinAmount: positiveIntSchema,
  creditQuantity: positiveIntSchema,
  createdAt: utcDateTimeSchema,
  completedAt: utcDateTimeSchema.nullable(),
  idempotentReplay: z.boolean(),
  quota: tarotQuotaResponseSchema,
  walletSnapshot: walletSnapshotSchema,
});
export type TarotPackOrderResponse = z.infer<typeof tarotPackOrderResponseSchema>;

export const tarotPackUsageStatusSchema = z.enum(['active', 'exhausted']);
export type TarotPackUsageStatus = z.infer<typeof tarotPackUsageStatusSchema>;

/**
 * Query values arrive as text, so limit is coerced: '50' becomes 50, while an empty text becomes 0
 * and fails the minimum. Exhausted packs have to be asked for, as 'active' is the default.
 * includeDisplayOrderNo is turned off by leaving it out, since 'false' is refused.
 */
export const listTarotPackOrdersQuerySchema = z.strictObject({
  usageStatus: tarotPackUsageStatusSchema.default('active'),
  limit: z.coerce.number().int().min(1).max(50).default(20),
  cursor: trimmedText(1, 160).optional(),
  includeDisplayOrderNo: z.literal('true').optional(),
});
export type ListTarotPackOrdersInput = z.input<typeof listTarotPackOrdersQuerySchema>;
export type ListTarotPackOrdersQuery = z.infer<typeof listTarotPackOrdersQuerySchema>;

/**
 * The three counters may add up to less than the grant but not to more: of 10 granted, 6
 * available, 1 reserved and 3 consumed pass, while 6, 2 and 3 make 11 and are refused. A reserved
 * credit keeps a pack from being 'exhausted'. The reverse isn't demanded, so an 'active' pack may
 * have nothing available or reserved.
 */
export const tarotPackOrderListItemSchema = z
  .strictObject({
    purchaseId: trimmedText(1, 120),
    displayOrderNo: z
      .string()
      .trim()
      .regex(/^OV[0-9]{16,38}$/)
      .optional(),
    packCode: trimmedText(1, 80),
    packName: trimmedText(1, 100),
    paymentMethod: tarotPaymentMethodSchema,
    usageStatus: tarotPackUsageStatusSchema,
    coinAmount: coinPriceSchema,
    grantedQuantity: positiveIntSchema,
    availableQuantity: countSchema,
    reservedQuantity: countSchema,
    consumedQuantity: countSchema,
    expiresAt: utcDateTimeSchema.nullable(),
    createdAt: utcDateTimeSchema,
    completedAt: utcDateTimeSchema.nullable(),
  })
  .refine(
    (order) =>
      order.availableQuantity + order.reservedQuantity + order.consumedQuantity <= order.grantedQuantity,
    { path: ['grantedQuantity'], message: 'Usage counters exceed the granted quantity' },
  )
  .refine(
    (order) => order.usageStatus !== 'exhausted' || order.availableQuantity + order.reservedQuantity === 0,
    { path: ['usageStatus'], message: 'An exhausted pack cannot have available or reserved credits' },
  );
export type TarotPackOrderListItem = z.infer<typeof tarotPackOrderListItemSchema>;

/**
 * nextCursor must be sent, as null when there is none. Its length limit equals that of the query's
 * cursor, so it can be sent back unchanged.
 */
export const listTarotPackOrdersResponseSchema = z.strictObject({
  orders: z.array(tarotPackOrderListItemSchema),
  nextCursor: trimmedText(1, 160).nullable(),
  hasMore: z.boolean(),
});
export type ListTarotPackOrdersResponse = z.infer<typeof listTarotPackOrdersResponseSchema>;
