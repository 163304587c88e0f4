/*
 * Ties each error code of a report purchase to one business status and builds the schema of the
 * error response from that table. The list of codes, their type and the variants of the response
 * all derive from it, so a new code needs just one new entry.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export const reportPurchaseBusinessStatusSchema = z.enum([
  'not_found',
  'unavailable',
  'invalid_request',
  'insufficient_balance',
  'conflict',
  'payment_failed',
  'service_unavailable',
  'refund_pending',
]);
export type ReportPurchaseBusinessStatus = z.infer<typeof reportPurchaseBusinessStatusSchema>;

/**
 * "satisfies" refuses an unknown status at compile time, while "as const" keeps the exact texts
 * that the literals below need.
 */
export const REPORT_PURCHASE_ERROR_BUSINESS_STATUS = {
  REPORT_PRODUCT_NOT_FOUND: 'not_found',
  REPORT_PRODUCT_UNAVAILABLE: 'unavailable',
  REPORT_TYPE_UNSUPPORTED: 'unavailable',
  REPORT_PROFILE_INVALID: 'invalid_request',
  REPORT_PAYMENT_METHOD_UNAVAILABLE: 'unavailable',
  REPORT_INSUFFICIENT_ORLAVO_COINS: 'insufficient_balance',
  REPORT_PURCHASE_IDEMPOTENCY_CONFLICT: 'conflict',
  REPORT_PAYMENT_CREDENTIAL_INVALID: 'payment_failed',
  REPORT_PAYMENT_PROVIDER_UNAVAILABLE: 'service_unavailable',
  REPORT_PURCHASE_NOT_FOUND: 'not_found',
  REPORT_PURCHASE_STATUS_CONFLICT: 'conflict',
  REPORT_REFUND_PENDING: 'refund_pending',
  REPORT_PURCHASE_SERVICE_UNAVAILABLE: 'service_unavailable',
  REPORT_NEW_USER_BENEFIT_UNAVAILABLE: 'unavailable',
  REPORT_NEW_USER_BENEFIT_RESERVED: 'conflict',
  REPORT_NEW_USER_BENEFIT_SERVICE_UNAVAILABLE: 'service_unavailable',
} as const satisfies Record<string, ReportPurchaseBusinessStatus>;
export type ReportPurchaseErrorCode = keyof typeof REPORT_PURCHASE_ERROR_BUSINESS_STATUS;

/**
 * Object.keys is typed as plain strings, hence the cast back to the codes.
 */
export const reportPurchaseErrorCodeSchema = z.enum(
  Object.keys(REPORT_PURCHASE_ERROR_BUSINESS_STATUS) as ReportPurchaseErrorCode[],
);

/**
 * Parsing accepts a code only with its own status: REPORT_REFUND_PENDING with 'conflict' is
 * refused. The inferred type is looser, since there code and status are two independent unions.
 */
const errorBodyOf = (code: ReportPurchaseErrorCode) =>
  z.strictObject({
    code: z.literal(code),
    businessStatus: z.literal(REPORT_PURCHASE_ERROR_BUSINESS_STATUS[code]),
    message: trimmedText(1, 500),
  });
type ErrorBodySchema = ReturnType<typeof errorBodyOf>;

/**
 * The cast restores what map loses in the types: that the list has at least one variant.
 */
export const reportPurchaseErrorResponseSchema = z.discriminatedUnion(
  'code',
  reportPurchaseErrorCodeSchema.options.map(errorBodyOf) as [ErrorBodySchema, ...ErrorBodySchema[]],
);
export type ReportPurchaseErrorResponse = z.infer<typeof reportPurchaseErrorResponseSchema>;
