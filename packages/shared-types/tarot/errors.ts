/*
 * Ties each tarot billing error code to its business status and checks that an error response
 * keeps to that pairing. One frozen table is the source: its keys give the code type and, at run
 * time, the enum, and a refinement looks up the status in it. A new code therefore needs just a
 * new entry.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText } from '../common';

export const tarotBillingBusinessStatusSchema = z.enum([
  'quota_exhausted',
  'not_found',
  'conflict',
  'unavailable',
  'insufficient_balance',
  'service_unavailable',
]);
export type TarotBillingBusinessStatus = z.infer<typeof tarotBillingBusinessStatusSchema>;

/**
 * With satisfies, the statuses are checked while the keys stay literal. A Record annotation would
 * widen them to string, and the code type with them.
 */
export const TAROT_BILLING_ERROR_BUSINESS_STATUS = Object.freeze({
  TAROT_QUOTA_EXHAUSTED: 'quota_exhausted',
  TAROT_USAGE_NOT_FOUND: 'not_found',
  TAROT_USAGE_CONTEXT_CONFLICT: 'conflict',
  TAROT_USAGE_ALREADY_COMMITTED: 'conflict',
  TAROT_USAGE_RESERVATION_EXPIRED: 'conflict',
  TAROT_PACK_NOT_FOUND: 'not_found',
  TAROT_PURCHASE_NOT_FOUND: 'not_found',
  TAROT_PACK_UNAVAILABLE: 'unavailable',
  TAROT_PACK_CONFIG_INVALID: 'unavailable',
  TAROT_PACK_CHANGED: 'conflict',
  TAROT_INSUFFICIENT_ORLAVO_COINS: 'insufficient_balance',
  TAROT_PURCHASE_IDEMPOTENCY_CONFLICT: 'conflict',
  TAROT_PURCHASE_IN_PROGRESS: 'conflict',
  TAROT_BILLING_UNAVAILABLE: 'service_unavailable',
} satisfies Record<string, TarotBillingBusinessStatus>);

export type TarotBillingErrorCode = keyof typeof TAROT_BILLING_ERROR_BUSINESS_STATUS;
export const tarotBillingErrorCodeSchema = z.enum(
  Object.keys(TAROT_BILLING_ERROR_BUSINESS_STATUS) as TarotBillingErrorCode[],
);

/**
 * Two rules span several fields. The status must be the one in the table, so TAROT_PACK_CHANGED
 * passes with 'conflict' only. The insufficient balance code needs both availableCoins and
 * shortageCoins, and the two together are refused under another code.
 */
export const tarotBillingErrorResponseSchema = z
  .strictObject({
    code: tarotBillingErrorCodeSchema,
    businessStatus: tarotBillingBusinessStatusSchema,
    message: trimmedText(1, 500),
    availableCoins: countSchema.optional(),
    shortageCoins: positiveIntSchema.optional(),
    purchaseId: trimmedText(1, 120).optional(),
  })
  .refine(({ code, businessStatus }) => businessStatus === TAROT_BILLING_ERROR_BUSINESS_STATUS[code], {
    path: ['businessStatus'],
    message: 'Business status does not match Tarot billing error code',
  })
  .refine(
    ({ code, availableCoins, shortageCoins }) =>
      (availableCoins !== undefined && shortageCoins !== undefined) ===
      (code === 'TAROT_INSUFFICIENT_ORLAVO_COINS'),
    {
      path: ['availableCoins'],
      message: 'Balance details must only accompany insufficient balance errors',
    },
  );
export type TarotBillingErrorResponse = z.infer<typeof tarotBillingErrorResponseSchema>;
