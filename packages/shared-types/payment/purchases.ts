/*
 * Describes how a store purchase is submitted for verification and what comes back: its status,
 * the coins granted, the entitlements in force and what the client should reload. The entitlement
 * summary also serves the list of a user's own entitlements, so both answers change together. The
 * purchase status and client action are reused by the native order schemas.
 */
import { z } from 'zod';
import { walletSnapshotSchema } from '../billing/wallet';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';
import { paymentPlatformSchema, paymentProductTypeSchema, paymentProviderSchema } from './products';

export const paymentPurchaseStatusSchema = z.enum([
  'received',
  'verified',
  'granted',
  'rejected',
  'refunded',
  'revoked',
]);
export type PaymentPurchaseStatus = z.infer<typeof paymentPurchaseStatusSchema>;

export const entitlementStatusSchema = z.enum(['active', 'grace', 'paused', 'expired', 'revoked']);
export type EntitlementStatus = z.infer<typeof entitlementStatusSchema>;

/** What the client loads again after a purchase. */
export const paymentClientActionSchema = z.enum(['none', 'refresh_wallet', 'refresh_entitlements']);
export type PaymentClientAction = z.infer<typeof paymentClientActionSchema>;

/**
 * Takes only the two stores as provider; `wechat` and `alipay` belong to the native orders. The
 * ids, token and receipt are each optional and the schema does not ask for a particular one, so
 * the code that receives the request has to see which are there. `appAccountToken` may also be
 * null.
 */
export const verifyPurchaseRequestSchema = z.object({
  provider: z.enum(['apple', 'google']),
  platform: paymentPlatformSchema,
  storeProductId: trimmedText(),
  productType: paymentProductTypeSchema,
  transactionId: trimmedText().optional(),
  originalTransactionId: trimmedText().optional(),
  purchaseToken: trimmedText().optional(),
  receiptPayload: trimmedText().optional(),
  appAccountToken: trimmedText(1, 256).nullish(),
});
export type VerifyPurchaseRequest = z.infer<typeof verifyPurchaseRequestSchema>;

/**
 * Both dates can be null, so a reader can't compute the time left without checking `expireAt`
 * first.
 */
export const entitlementSummarySchema = z.object({
  entitlementCode: trimmedText(),
  provider: paymentProviderSchema,
  platform: paymentPlatformSchema,
  productKey: trimmedText(),
  status: entitlementStatusSchema,
  autoRenew: z.boolean(),
  startAt: utcDateTimeSchema.nullable(),
  expireAt: utcDateTimeSchema.nullable(),
});
export type EntitlementSummary = z.infer<typeof entitlementSummarySchema>;

/**
 * `activeEntitlements` must be a list, empty when there are none, whereas `walletSnapshot` may be
 * null.
 */
export const verifyPurchaseResponseSchema = z.object({
  purchaseStatus: paymentPurchaseStatusSchema,
  walletSnapshot: walletSnapshotSchema.nullable(),
  grantedCoins: countSchema,
  activeEntitlements: z.array(entitlementSummarySchema),
  idempotentReplay: z.boolean(),
  clientAction: paymentClientActionSchema,
});
export type VerifyPurchaseResponse = z.infer<typeof verifyPurchaseResponseSchema>;

export const myEntitlementsResponseSchema = z.object({ entitlements: z.array(entitlementSummarySchema) });
export type MyEntitlementsResponse = z.infer<typeof myEntitlementsResponseSchema>;

export const paymentPurchaseErrorCodeSchema = z.enum(['PAYMENT_PURCHASE_OWNER_CONFLICT']);
export type PaymentPurchaseErrorCode = z.infer<typeof paymentPurchaseErrorCodeSchema>;

/**
 * With 409 as a literal and a closed set of codes, a successful parse tells this conflict from
 * other errors. `message` may be missing, so decide by `code`.
 */
export const paymentPurchaseErrorResponseSchema = z.object({
  statusCode: z.literal(409),
  code: paymentPurchaseErrorCodeSchema,
  message: z.string().optional(),
});
export type PaymentPurchaseErrorResponse = z.infer<typeof paymentPurchaseErrorResponseSchema>;
