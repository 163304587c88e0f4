/*
 * Zod schemas check the quota snapshot of tarot readings and the requests and answers that reserve
 * or release one credit. Both answers embed the full snapshot, so its cross-field checks run on
 * them too. Those checks recompute the availability numbers and canStart from the other fields and
 * refuse a snapshot that contradicts itself. The objects are strict: an unknown key fails the
 * parse instead of being dropped.
 */
import { z } from 'zod';
import { chatTarotSpreadIdSchema, chatTarotTopicIdSchema } from '../chat/tarot-reading';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';

export const tarotQuotaEnforcementModeSchema = z.enum(['off', 'shadow', 'allowlist', 'on']);
export type TarotQuotaEnforcementMode = z.infer<typeof tarotQuotaEnforcementModeSchema>;

/** Where a reserved credit came from. */
export const tarotQuotaBucketSchema = z.enum(['none', 'daily', 'grant']);
export type TarotQuotaBucket = z.infer<typeof tarotQuotaBucketSchema>;

const bucketSchema = z.strictObject({ available: countSchema });

/**
 * businessDate is checked for its digits and dashes only, so 2026-99-99 would pass.
 */
export const tarotQuotaResponseSchema = z
  .strictObject({
    serverNow: utcDateTimeSchema,
    businessDate: z.string().regex(/^[0-9]{4}-[0-9]{2}-[0-9]{2}$/),
    nextResetAt: utcDateTimeSchema,
    resolvedTier: trimmedText(1, 40),
    daily: z.strictObject({
      limit: countSchema,
      reserved: countSchema,
      committed: countSchema,
      available: countSchema,
    }),
    expiring: bucketSchema,
    permanent: bucketSchema,
    totalAvailable: countSchema,
    canStart: z.boolean(),
    enforcementMode: tarotQuotaEnforcementModeSchema,
  })
  .superRefine(({ daily, expiring, permanent, totalAvailable, canStart, enforcementMode }, context) => {
    // addIssue does not stop the function, so one parse can report several mismatches, in the
    // order of the checks below.
    const refuse = (path: string[], message: string) => context.addIssue({ code: 'custom', path, message });
    // Reserved and committed credits both use up the limit, and the result is held at zero: 3 - 1
    // - 3 gives -1, so available must be 0.
    if (daily.available !== Math.max(0, daily.limit - daily.reserved - daily.committed)) {
      refuse(['daily', 'available'], 'Daily availability does not match its counters');
    }
    // The sum takes daily.available as sent, not as recomputed above, so one wrong daily number
    // can raise this issue as well.
    const total = daily.available + expiring.available + permanent.available;
    if (totalAvailable !== total) {
      refuse(['totalAvailable'], 'Total availability does not match its buckets');
    }
    // Only 'on' makes credits a condition; under 'off' and 'shadow' canStart must be true even
    // with a total of 0. For 'allowlist' either value passes, since the snapshot does not hold
    // what decides it.
    const mayStart = enforcementMode !== 'on' || total > 0;
    if (enforcementMode !== 'allowlist' && canStart !== mayStart) {
      refuse(['canStart'], 'canStart does not match quota enforcement');
    }
  });
export type TarotQuotaResponse = z.infer<typeof tarotQuotaResponseSchema>;

/** Reserves one credit for a reading. */
export const createTarotUsageOperationRequestSchema = z.strictObject({
  operationId: z.uuid(),
  conversationId: z.uuid(),
  spreadId: chatTarotSpreadIdSchema,
  topicId: chatTarotTopicIdSchema,
});
export type CreateTarotUsageOperationRequest = z.infer<typeof createTarotUsageOperationRequestSchema>;

export const createTarotUsageOperationResponseSchema = z.strictObject({
  operationId: trimmedText(1, 120),
  status: z.literal('reserved'),
  reservationExpiresAt: utcDateTimeSchema,
  allocationSource: tarotQuotaBucketSchema,
  quota: tarotQuotaResponseSchema,
  idempotentReplay: z.boolean(),
});
export type CreateTarotUsageOperationResponse = z.infer<typeof createTarotUsageOperationResponseSchema>;

export const tarotUsageReleaseReasonSchema = z.enum([
  'user_cancelled',
  'mode_changed',
  'new_conversation',
  'navigation_away',
]);
export type TarotUsageReleaseReason = z.infer<typeof tarotUsageReleaseReasonSchema>;

export const releaseTarotUsageOperationRequestSchema = z.strictObject({
  reason: tarotUsageReleaseReasonSchema,
});
export type ReleaseTarotUsageOperationRequest = z.infer<typeof releaseTarotUsageOperationRequestSchema>;

/**
 * A release may also be answered with 'expired', so callers must accept both outcomes.
 */
export const releaseTarotUsageOperationResponseSchema = z.strictObject({
  operationId: trimmedText(1, 120),
  status: z.enum(['released', 'expired']),
  quota: tarotQuotaResponseSchema,
  idempotentReplay: z.boolean(),
});
export type ReleaseTarotUsageOperationResponse = z.infer<typeof releaseTarotUsageOperationResponseSchema>;
