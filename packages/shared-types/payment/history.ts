/*
 * Describes one page of a user's past purchases as Zod schemas, with the TypeScript types inferred
 * from them so that check and type change together. The response holds a list of items, and an
 * item may carry a nested reconciliation record. Provider, platform and product type come from
 * `products`, so a value added there is accepted here too.
 */
import { z } from 'zod';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';
import { paymentPlatformSchema, paymentProductTypeSchema, paymentProviderSchema } from './products';

export const paymentPurchaseHistoryStatusSchema = z.enum([
  'pending_payment',
  'granted',
  'refunded',
  'revoked',
]);
export type PaymentPurchaseHistoryStatus = z.infer<typeof paymentPurchaseHistoryStatusSchema>;

/** A store purchase that still has to be matched with its coins. */
export const paymentHistoryReconciliationSchema = z.object({
  intentId: trimmedText(),
  status: z.enum(['pending', 'processing', 'manual_review', 'closed']),
  canRecheck: z.boolean(),
});
export type PaymentHistoryReconciliation = z.infer<typeof paymentHistoryReconciliationSchema>;

/**
 * `priceLabel` and the two dates may be null but their keys must be sent, while `reconciliation`
 * may be left out altogether. No rule links `status` to the dates, so a reader has to handle a
 * null date under every status.
 */
export const paymentPurchaseHistoryItemSchema = z.object({
  purchaseId: trimmedText(),
  provider: paymentProviderSchema,
  platform: paymentPlatformSchema,
  storeProductId: trimmedText(),
  productKey: trimmedText(),
  purchaseType: paymentProductTypeSchema,
  status: paymentPurchaseHistoryStatusSchema,
  coins: countSchema,
  priceLabel: trimmedText().nullable(),
  purchasedAt: utcDateTimeSchema.nullable(),
  grantedAt: utcDateTimeSchema.nullable(),
  reconciliation: paymentHistoryReconciliationSchema.optional(),
});
export type PaymentPurchaseHistoryItem = z.infer<typeof paymentPurchaseHistoryItemSchema>;

export const paymentPurchaseHistoryResponseSchema = z.object({
  items: z.array(paymentPurchaseHistoryItemSchema),
  nextCursor: trimmedText().nullable(),
  hasMore: z.boolean(),
});
export type PaymentPurchaseHistoryResponse = z.infer<typeof paymentPurchaseHistoryResponseSchema>;
