/*
 * Defines what the server reports about one purchase: its state, its payment and what the client
 * has to do next. The shape that the history shares is a plain object, so other schemas can spread
 * it and add their own fields and checks. Its nullable dates and document fields must be present
 * even when they are null; only settlement and resultId may be left out. The snapshot adds the
 * next action and makes it agree with the payment method.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';
import { appleStoreActionSchema } from '../payment/apple-iap';
import { nativeClientPayParamsSchema, nativePaymentProviderSchema } from '../payment/native-orders';
import { paymentProductTypeSchema } from '../payment/products';
import { reportTypeSchema } from '../report/report-type';
import {
  reportPurchaseSettlementEvidenceSchema,
  reportPurchaseSettlementMethodSchema,
  requireFreeSettlementEvidence,
} from './settlement';

/**
 * The history builds its own list by extracting from this one, so a renamed status must be changed
 * there too, and a new one does not appear there by itself.
 */
export const reportPurchaseStatusSchema = z.enum([
  'pending_payment',
  'paid',
  'generating',
  'completed',
  'payment_failed',
  'cancelled',
  'expired',
  'generation_failed',
  'refund_pending',
  'refunded',
]);
export type ReportPurchaseStatus = z.infer<typeof reportPurchaseStatusSchema>;

/** What the store is asked for, and what its evidence must name again. */
export const reportStoreProductShape = {
  storeProductId: trimmedText(1, 255),
  productType: paymentProductTypeSchema,
  appAccountToken: trimmedText(1, 256),
};

/**
 * The type decides which fields are allowed. A native payment names its provider twice, outside
 * and inside clientPayParams, and both must agree: 'wechat' with parameters for 'alipay' is
 * refused. The wait between polls is kept between half a second and 30 seconds.
 */
export const reportPurchaseNextActionSchema = z.discriminatedUnion('type', [
  z.strictObject({ type: z.literal('none') }),
  z.strictObject({
    type: z.literal('iap_purchase'),
    provider: z.enum(['apple', 'google']),
    ...reportStoreProductShape,
  }),
  z
    .strictObject({
      type: z.literal('native_payment'),
      provider: nativePaymentProviderSchema,
      clientPayParams: nativeClientPayParamsSchema,
      expiresAt: utcDateTimeSchema,
    })
    .refine(({ provider, clientPayParams }) => provider === clientPayParams.provider, {
      path: ['clientPayParams', 'provider'],
      message: 'Native payment provider and parameters must match',
    }),
  z.strictObject({ type: z.literal('poll_status'), retryAfterMs: z.int().min(500).max(30_000) }),
]);
export type ReportPurchaseNextAction = z.infer<typeof reportPurchaseNextActionSchema>;

/** What a snapshot and an item of the history have in common. */
export const reportPurchaseShape = {
  purchaseId: trimmedText(1, 120),
  orderNo: trimmedText(1, 120),
  reportId: trimmedText(1, 80),
  reportType: reportTypeSchema,
  paymentMethod: reportPurchaseSettlementMethodSchema,
  settlement: reportPurchaseSettlementEvidenceSchema.optional(),
  status: reportPurchaseStatusSchema,
  reportDocumentId: trimmedText(1, 120).nullable(),
  reportDocumentCode: trimmedText(1, 120).nullable(),
  /** Of a soulmate portrait. */
  resultId: trimmedText(1, 120).nullish(),
  createdAt: utcDateTimeSchema,
  paidAt: utcDateTimeSchema.nullable(),
  completedAt: utcDateTimeSchema.nullable(),
  refundRequestedAt: utcDateTimeSchema.nullable(),
  refundedAt: utcDateTimeSchema.nullable(),
};

/**
 * Actions without a provider, 'none' and 'poll_status', fit any payment method. The others must
 * name the method of the purchase, so a purchase by 'google' cannot ask for an Apple one.
 */
export const reportPurchaseStatusResponseSchema = z
  .strictObject({
    ...reportPurchaseShape,
    updatedAt: utcDateTimeSchema,
    idempotentReplay: z.boolean(),
    storeAction: appleStoreActionSchema.optional(),
    nextAction: reportPurchaseNextActionSchema,
  })
  .superRefine(requireFreeSettlementEvidence)
  .refine(
    ({ nextAction, paymentMethod }) => !('provider' in nextAction) || nextAction.provider === paymentMethod,
    {
      path: ['nextAction', 'provider'],
      message: 'Payment method and next action provider must match',
    },
  );
export type ReportPurchaseSnapshot = z.infer<typeof reportPurchaseStatusResponseSchema>;
