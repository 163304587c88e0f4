/*
 * Defines the requests to create, confirm and cancel a report purchase, and the answer to a
 * cancellation. Creating and cancelling share an idempotency key, while confirming carries the
 * evidence of the store. Apple's needs a transactionId, a receiptPayload or a purchaseToken;
 * Google's needs its purchaseToken.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { reportCatalogClientContextSchema } from '../report-catalog/client-context';
import { soulmateTargetGenderSchema } from '../soulmate';
import { reportPurchaseStatusSchema, reportStoreProductShape } from './purchase';
import { reportPurchaseSettlementMethodSchema } from './settlement';

/**
 * One schema for both requests, so a key that was accepted for creating is also accepted for
 * cancelling.
 */
const idempotencyKeySchema = trimmedText(1, 128);

/**
 * Takes one or two profiles, compared after trimming, so 'a' and 'a ' are refused as repeats. The
 * client context is made strict here: an extra field such as a price is an error and is not
 * silently dropped.
 */
export const createReportPurchaseRequestSchema = z.strictObject({
  idempotencyKey: idempotencyKeySchema,
  reportId: trimmedText(1, 80),
  profileIds: z
    .array(trimmedText(1, 80))
    .min(1)
    .max(2)
    .refine((ids) => new Set(ids).size === ids.length, 'Profiles must be unique'),
  paymentMethod: reportPurchaseSettlementMethodSchema,
  soulmateTargetGender: soulmateTargetGenderSchema.optional(),
  clientContext: reportCatalogClientContextSchema.strict(),
});
export type CreateReportPurchaseRequest = z.infer<typeof createReportPurchaseRequestSchema>;

/** The store's evidence of one purchase. */
export const confirmReportPurchaseRequestSchema = z.discriminatedUnion('provider', [
  z
    .strictObject({
      provider: z.literal('apple'),
      platform: z.literal('ios'),
      ...reportStoreProductShape,
      transactionId: trimmedText().optional(),
      originalTransactionId: trimmedText().optional(),
      purchaseToken: trimmedText().optional(),
      receiptPayload: trimmedText().optional(),
    })
    .refine(
      (evidence) => Boolean(evidence.transactionId ?? evidence.receiptPayload ?? evidence.purchaseToken),
      {
        path: ['transactionId'],
        message: 'Apple confirmation evidence is required',
      },
    ),
  z.strictObject({
    provider: z.literal('google'),
    platform: z.literal('android'),
    ...reportStoreProductShape,
    purchaseToken: trimmedText(),
  }),
]);
export type ConfirmReportPurchaseRequest = z.infer<typeof confirmReportPurchaseRequestSchema>;

export const reportPurchaseCancellationReasonSchema = z.enum(['user_cancelled', 'create_failed']);
export type ReportPurchaseCancellationReason = z.infer<typeof reportPurchaseCancellationReasonSchema>;

/** "protected": the server refuses to cancel the order, and keeps it. */
export const reportPurchaseCancellationOutcomeSchema = z.enum([
  'no_order',
  'cancelled',
  'already_cancelled',
  'protected',
]);

/**
 * Names the order by its idempotency key, not by a purchaseId, so a client that never received an
 * answer to its create request can still cancel.
 */
export const cancelReportPurchaseRequestSchema = z.strictObject({
  idempotencyKey: idempotencyKeySchema,
  reason: reportPurchaseCancellationReasonSchema,
});
export type CancelReportPurchaseRequest = z.infer<typeof cancelReportPurchaseRequestSchema>;

/**
 * Without an order there is no purchase to name, so 'no_order' stands alone. The second variant
 * takes the other outcomes by exclusion, and a new outcome joins it without a change here.
 */
export const cancelReportPurchaseResponseSchema = z.discriminatedUnion('outcome', [
  z.strictObject({ outcome: z.literal('no_order') }),
  z.strictObject({
    outcome: reportPurchaseCancellationOutcomeSchema.exclude(['no_order']),
    purchaseId: trimmedText(1, 120),
    status: reportPurchaseStatusSchema,
  }),
]);
export type CancelReportPurchaseResponse = z.infer<typeof cancelReportPurchaseResponseSchema>;
