/*
 * Describes the request, answer and error body for purging one user account. A request names the
 * user and a mode, and applying it needs the id a second time. The answer sets the matched records
 * beside the deleted and remaining ones, and counts blockers separately. Its objects are strict,
 * so a new counter has to be added here before a sender may include it.
 */
import { z } from 'zod';
import { countSchema, trimmedText } from '../common';

export const authUserAccountPurgeModeSchema = z.enum(['dry-run', 'apply']);
export type AuthUserAccountPurgeMode = z.infer<typeof authUserAccountPurgeModeSchema>;

/**
 * Trims first, matches either letter case, then lowers it. Later comparisons thus see one
 * spelling: ' ABCDEF0123456789ABCDEF01 ' becomes 'abcdef0123456789abcdef01'.
 */
export const authUserAccountPurgeObjectIdSchema = z
  .string()
  .trim()
  .regex(/^[0-9a-f]{24}$/i)
  .toLowerCase();

/**
 * The comparison runs on the normalised ids, so case and outer spaces make no difference. In apply
 * mode a missing confirmUserId fails, as undefined equals no id; in dry-run it may be absent or
 * different.
 */
export const authUserAccountPurgeRequestSchema = z
  .strictObject({
    confirmUserId: authUserAccountPurgeObjectIdSchema.optional(),
    mode: authUserAccountPurgeModeSchema,
    userId: authUserAccountPurgeObjectIdSchema,
  })
  .refine((request) => request.mode !== 'apply' || request.confirmUserId === request.userId, {
    path: ['confirmUserId'],
    message: 'confirmUserId must exactly match userId for apply mode',
  });
export type AuthUserAccountPurgeRequest = z.infer<typeof authUserAccountPurgeRequestSchema>;

export const authUserAccountPurgeScopedCountsSchema = z.strictObject({
  developmentNewUserResets: countSchema,
  deviceSessions: countSchema,
  invitationAttributions: countSchema,
  invitationCodes: countSchema,
  notificationDevices: countSchema,
  notifications: countSchema,
  onboardingRegistrations: countSchema,
  onboardingStates: countSchema,
  userIdentities: countSchema,
  userProfiles: countSchema,
  users: countSchema,
});
export type AuthUserAccountPurgeScopedCounts = z.infer<typeof authUserAccountPurgeScopedCountsSchema>;

export const authUserAccountPurgeBlockerCountsSchema = z.strictObject({
  activeConsultationOrders: countSchema,
  masterRecords: countSchema,
  pendingPaymentOrders: countSchema,
  pendingWithdrawals: countSchema,
});
export type AuthUserAccountPurgeBlockerCounts = z.infer<typeof authUserAccountPurgeBlockerCountsSchema>;

/**
 * Both deleted and remaining may be null but must be present. Only deleted carries
 * activeRedisSessions: it is required there and refused as an unknown key in matched and
 * remaining.
 */
export const authUserAccountPurgeResponseSchema = z.strictObject({
  blockers: authUserAccountPurgeBlockerCountsSchema,
  deleted: authUserAccountPurgeScopedCountsSchema.extend({ activeRedisSessions: countSchema }).nullable(),
  matched: authUserAccountPurgeScopedCountsSchema,
  mode: authUserAccountPurgeModeSchema,
  remaining: authUserAccountPurgeScopedCountsSchema.nullable(),
  user: z.strictObject({
    exists: z.boolean(),
    id: authUserAccountPurgeObjectIdSchema,
    userIdDisplay: trimmedText(1, 64).nullable(),
  }),
});
export type AuthUserAccountPurgeResponse = z.infer<typeof authUserAccountPurgeResponseSchema>;

export const authUserAccountPurgeErrorResponseSchema = z.strictObject({
  code: z.enum([
    'USER_ACCOUNT_PURGE_UNAVAILABLE',
    'USER_ACCOUNT_PURGE_UNAUTHORIZED',
    'USER_ACCOUNT_PURGE_BLOCKED',
    'USER_ACCOUNT_PURGE_INCOMPLETE',
    'USER_ACCOUNT_PURGE_CONFLICT',
    'USER_ACCOUNT_PURGE_FAILED',
  ]),
  status: z.enum(['unavailable', 'unauthorized', 'blocked', 'incomplete', 'conflict', 'failed']),
  message: trimmedText(1, 500),
});
export type AuthUserAccountPurgeErrorResponse = z.infer<typeof authUserAccountPurgeErrorResponseSchema>;
