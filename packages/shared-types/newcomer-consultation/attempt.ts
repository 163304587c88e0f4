/*
 * Describes a newcomer consultation attempt and the messages that read, start, cancel, replace or
 * refresh it. The replies carry the attempt with its revision, and replacing or refreshing sends
 * an expectedRevision along with a candidate master. Replies also carry serverNow, against which
 * the attempt's deadlines can be measured.
 */
import { z } from 'zod';
import { positiveIntSchema } from '../common';
import { availableMasterSummarySchema } from '../master/masters';
import { createRealtimeCallInvitationResponseSchema } from '../realtime-call';
import { newcomerConsultationBenefitSchema } from './benefit';
import { id, revision, time } from './fields';

/**
 * Declared as const so that z.enum infers the exact words instead of string.
 */
export const NEWCOMER_CONSULTATION_ATTEMPT_STATUSES = [
  'inviting',
  'accepted',
  'awaiting_connection',
  'awaiting_replacement',
  'connected',
  'cancelled',
  'exhausted',
  'expired',
] as const;
export const newcomerConsultationAttemptStatusSchema = z.enum(NEWCOMER_CONSULTATION_ATTEMPT_STATUSES);
export type NewcomerConsultationAttemptStatus = z.infer<typeof newcomerConsultationAttemptStatusSchema>;

/** One use of the benefit, from the first invitation to the end of the free call. */
export const newcomerConsultationAttemptSchema = z.strictObject({
  attemptId: id,
  entitlementId: id,
  status: newcomerConsultationAttemptStatusSchema,
  currentMasterId: id.nullable(),
  attemptedMasterIds: z.array(id),
  invitationOrdinal: positiveIntSchema,
  invitationId: id.nullable(),
  sessionId: id.nullable(),
  responseDeadlineAt: time.nullable(),
  entitlementExpiresAt: time,
  connectionConfirmedAt: time.nullable(),
  orderId: id.nullable(),
  revision,
  replacementCandidate: availableMasterSummarySchema.nullable(),
  createdAt: time,
  updatedAt: time,
});
/**
 * The status is not tied to the nullable fields: "connected" with a null sessionId still parses,
 * so check each field before use.
 */
export type NewcomerConsultationAttempt = z.infer<typeof newcomerConsultationAttemptSchema>;

export const newcomerConsultationAttemptParamsSchema = z.strictObject({ attemptId: id });

/**
 * The request has no body: undefined passes, while null or an empty object is refused.
 */
export const getCurrentNewcomerConsultationAttemptRequestSchema = z.undefined();
/**
 * Taking both times from one clock keeps a countdown right on a device whose clock is off: a
 * deadline 60 seconds past the minute and a serverNow 20 seconds past it leave 40.
 */
export const getCurrentNewcomerConsultationAttemptResponseSchema = z.strictObject({
  attempt: newcomerConsultationAttemptSchema.nullable(),
  serverNow: time,
});
export type GetCurrentNewcomerConsultationAttemptResponse = z.infer<
  typeof getCurrentNewcomerConsultationAttemptResponseSchema
>;

export const startNewcomerConsultationAttemptRequestSchema = z.strictObject({ masterId: id, commandId: id });
export type StartNewcomerConsultationAttemptRequest = z.infer<
  typeof startNewcomerConsultationAttemptRequestSchema
>;

/**
 * Only the fields of the call invitation response are taken over. The result is strict in its own
 * right, and attempt and serverNow, listed last, win over fields of the same name.
 */
export const startNewcomerConsultationAttemptResponseSchema = z.strictObject({
  ...createRealtimeCallInvitationResponseSchema.shape,
  attempt: newcomerConsultationAttemptSchema,
  serverNow: time,
});
export type StartNewcomerConsultationAttemptResponse = z.infer<
  typeof startNewcomerConsultationAttemptResponseSchema
>;

/**
 * A missing body becomes an empty object before parsing, so the inner default still runs and gives
 * recommendReplacement false. With default in place of prefault, zod would return the empty object
 * unparsed, without the field.
 */
export const cancelNewcomerConsultationAttemptRequestSchema = z
  .strictObject({ recommendReplacement: z.boolean().default(false) })
  .prefault({});
export type CancelNewcomerConsultationAttemptRequest = z.input<
  typeof cancelNewcomerConsultationAttemptRequestSchema
>;

export const cancelNewcomerConsultationAttemptResponseSchema = z.strictObject({
  benefit: newcomerConsultationBenefitSchema,
  attempt: newcomerConsultationAttemptSchema,
  serverNow: time,
});

export const replaceNewcomerConsultationAttemptRequestSchema = z.strictObject({
  candidateMasterId: id,
  commandId: id,
  expectedRevision: revision,
});
export type ReplaceNewcomerConsultationAttemptRequest = z.infer<
  typeof replaceNewcomerConsultationAttemptRequestSchema
>;
/**
 * Replacing answers in the shape of a start, where the attempt is never null. Refreshing, below,
 * answers in the shape of the current attempt, which may be null.
 */
export const replaceNewcomerConsultationAttemptResponseSchema =
  startNewcomerConsultationAttemptResponseSchema;

export const refreshNewcomerConsultationReplacementRequestSchema = z.strictObject({
  commandId: id,
  currentCandidateMasterId: id,
  expectedRevision: revision,
});
export type RefreshNewcomerConsultationReplacementRequest = z.infer<
  typeof refreshNewcomerConsultationReplacementRequestSchema
>;
export const refreshNewcomerConsultationReplacementResponseSchema =
  getCurrentNewcomerConsultationAttemptResponseSchema;
