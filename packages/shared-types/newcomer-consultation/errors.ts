/*
 * Defines the business errors of newcomer consultations from one table of codes and their
 * statuses. The code type, the code list, both enums and the check that ties them are derived from
 * that table, so a new error needs only a new entry.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

/** Each code comes with this `businessStatus` and no other. */
export const NEWCOMER_CONSULTATION_BUSINESS_STATUSES = {
  NEWCOMER_BENEFIT_INELIGIBLE: 'ineligible',
  NEWCOMER_BENEFIT_EXPIRED: 'expired',
  NEWCOMER_BENEFIT_USED: 'used',
  NEWCOMER_BENEFIT_OCCUPIED: 'occupied',
  NEWCOMER_MASTER_UNAVAILABLE: 'master_unavailable',
  NEWCOMER_MASTER_NOT_ELIGIBLE: 'master_not_eligible',
  NEWCOMER_REPLACEMENT_STALE: 'replacement_stale',
  NEWCOMER_REPLACEMENT_EXHAUSTED: 'replacement_exhausted',
  CONTINUATION_WINDOW_CLOSED: 'window_closed',
  CONTINUATION_INSUFFICIENT_BALANCE: 'insufficient_balance',
  CONSULTATION_STATE_CONFLICT: 'state_conflict',
} as const;
export type NewcomerConsultationBusinessCode = keyof typeof NEWCOMER_CONSULTATION_BUSINESS_STATUSES;

/**
 * Object.keys is typed as string[], so the cast restores the exact codes that z.enum needs.
 */
export const NEWCOMER_CONSULTATION_BUSINESS_CODES = Object.keys(
  NEWCOMER_CONSULTATION_BUSINESS_STATUSES,
) as NewcomerConsultationBusinessCode[];
export const newcomerConsultationBusinessCodeSchema = z.enum(NEWCOMER_CONSULTATION_BUSINESS_CODES);

/**
 * The enums check each field alone, so the refinement has to check the pair: NEWCOMER_BENEFIT_USED
 * with "expired" passes both enums and is then refused at businessStatus.
 */
export const newcomerConsultationBusinessErrorResponseSchema = z
  .strictObject({
    code: newcomerConsultationBusinessCodeSchema,
    businessStatus: z.enum(NEWCOMER_CONSULTATION_BUSINESS_STATUSES),
    message: trimmedText(1, 500),
    details: z.strictObject({}),
  })
  .refine(({ code, businessStatus }) => NEWCOMER_CONSULTATION_BUSINESS_STATUSES[code] === businessStatus, {
    path: ['businessStatus'],
  });
export type NewcomerConsultationBusinessError = z.infer<
  typeof newcomerConsultationBusinessErrorResponseSchema
>;
