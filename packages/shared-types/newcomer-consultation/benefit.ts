/*
 * Describes the newcomer benefit as one of two shapes chosen by status: ineligible, with
 * everything else empty, or granted, with an entitlement, its times and its terms. The reply for
 * the current user wraps the benefit together with serverNow.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText } from '../common';
import { id, revision, time } from './fields';

/**
 * A status added here counts as a granted one, since the granted shape excludes only "ineligible".
 */
export const NEWCOMER_CONSULTATION_BENEFIT_STATUSES = [
  'ineligible',
  'unused',
  'occupying',
  'used',
  'expired',
] as const;
export const newcomerConsultationBenefitStatusSchema = z.enum(NEWCOMER_CONSULTATION_BENEFIT_STATUSES);
export type NewcomerConsultationBenefitStatus = z.infer<typeof newcomerConsultationBenefitStatusSchema>;

/** The terms as they were when the benefit was granted. */
export const newcomerConsultationBenefitSnapshotSchema = z.strictObject({
  benefitName: trimmedText(1, 120),
  validityHours: positiveIntSchema,
  freeDurationSeconds: positiveIntSchema,
  decisionWindowSeconds: positiveIntSchema,
  masterResponseTimeoutSeconds: positiveIntSchema,
  subsidyCoins: countSchema,
});
export type NewcomerConsultationBenefitSnapshot = z.infer<typeof newcomerConsultationBenefitSnapshotSchema>;

/**
 * Excluding "ineligible" keeps the two shapes apart; zod refuses a discriminated union in which
 * two options claim the same value.
 */
const grantedBenefitSchema = z.strictObject({
  status: newcomerConsultationBenefitStatusSchema.exclude(['ineligible']),
  entitlementId: id,
  grantedAt: time,
  expiresAt: time,
  usedAt: time.nullable(),
  usedOrderId: id.nullable(),
  benefitSnapshot: newcomerConsultationBenefitSnapshotSchema,
  revision,
});
export type GrantedNewcomerConsultationBenefit = z.infer<typeof grantedBenefitSchema>;

/**
 * Without a benefit the other keys must still be sent, as null, with revision 0. Once a caller has
 * ruled out "ineligible", the type narrows to the granted shape, whose entitlementId and
 * benefitSnapshot are not null.
 */
export const newcomerConsultationBenefitSchema = z.discriminatedUnion('status', [
  z.strictObject({
    status: z.literal('ineligible'),
    entitlementId: z.null(),
    grantedAt: z.null(),
    expiresAt: z.null(),
    usedAt: z.null(),
    usedOrderId: z.null(),
    benefitSnapshot: z.null(),
    revision: z.literal(0),
  }),
  grantedBenefitSchema,
]);
export type NewcomerConsultationBenefit = z.infer<typeof newcomerConsultationBenefitSchema>;

export const getNewcomerConsultationMeRequestSchema = z.undefined();
export const getNewcomerConsultationMeResponseSchema = z.strictObject({
  benefit: newcomerConsultationBenefitSchema,
  serverNow: time,
});
export type GetNewcomerConsultationMeResponse = z.infer<typeof getNewcomerConsultationMeResponseSchema>;
