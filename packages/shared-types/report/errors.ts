/*
 * Lists the error codes of reports and the shape of a debug error. The debug codes stand in one
 * constant that feeds both their own enum and the wider one, so a code added there is accepted by
 * both. Their business statuses are a separate list.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export const REPORT_DEBUG_ERROR_CODES = [
  'REPORT_DEBUG_UNAVAILABLE',
  'REPORT_CATALOG_NOT_FOUND',
  'REPORT_GENERATION_CONFIGURATION_MISSING',
  'REPORT_PROFILE_NOT_FOUND',
] as const;
export const reportDebugErrorCodeSchema = z.enum(REPORT_DEBUG_ERROR_CODES);
export type ReportDebugErrorCode = z.infer<typeof reportDebugErrorCodeSchema>;

export const reportDebugBusinessStatusSchema = z.enum([
  'unavailable',
  'catalog_not_found',
  'configuration_missing',
  'profile_not_found',
]);
export type ReportDebugBusinessStatus = z.infer<typeof reportDebugBusinessStatusSchema>;

/**
 * The debug codes keep their literal types through the spread because their array is declared as
 * const.
 */
export const reportErrorCodeSchema = z.enum([
  'REPORT_TYPE_UNSUPPORTED',
  'REPORT_PURCHASE_MISMATCH',
  'REPORT_DOCUMENT_NOT_FOUND',
  'REPORT_GENERATION_IN_PROGRESS',
  'REPORT_GENERATION_FAILED',
  'REPORT_SERVICE_UNAVAILABLE',
  'REPORT_PROFILE_SNAPSHOT_INVALID',
  'REPORT_ACCESS_FORBIDDEN',
  ...REPORT_DEBUG_ERROR_CODES,
]);
export type ReportErrorCode = z.infer<typeof reportErrorCodeSchema>;

/**
 * Code and status are each checked alone, so the sender has to pair them.
 */
export const reportDebugErrorResponseSchema = z.strictObject({
  code: reportDebugErrorCodeSchema,
  businessStatus: reportDebugBusinessStatusSchema,
  message: trimmedText(),
});
export type ReportDebugErrorResponse = z.infer<typeof reportDebugErrorResponseSchema>;
