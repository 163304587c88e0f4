/*
 * Schemas for a gift contest between live rooms. Candidates are the rooms that can be invited, and
 * an intent names the chosen ones and the duration. The snapshot then follows the contest through
 * its statuses, with each participant being a candidate plus a score. Contributions are asked for
 * by battle id and list up to three supporters for each participant. The co-host candidates at the
 * end are a separate, stricter list.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, utcDateTimeSchema } from '../common';
import { liveTextIdSchema, liveUntrimmedTextIdSchema as pkId } from './ids';

// Two to nine hosts of live video rooms compete for gifts over a fixed time.

export const livePkErrorCodeSchema = z.enum([
  'PK_ROOM_BUSY',
  'PK_NOT_ELIGIBLE',
  'PK_PROVIDER_UNAVAILABLE',
  'PK_RESULT_PENDING',
  'PK_NOT_FOUND',
  'PK_REVISION_CONFLICT',
]);
export type LivePkErrorCode = z.infer<typeof livePkErrorCodeSchema>;

export const livePkCandidateSchema = z.object({
  roomId: pkId,
  sessionId: pkId,
  providerRoomId: pkId,
  providerUserId: pkId,
  title: z.string(),
  hostUserId: pkId,
});
export type LivePkCandidate = z.infer<typeof livePkCandidateSchema>;

export const livePkCandidatesSchema = z.object({ items: z.array(livePkCandidateSchema) });
export type LivePkCandidates = z.infer<typeof livePkCandidatesSchema>;

/**
 * Names the other rooms and not the sender's own: 1 to 8 here plus the sender make the 2 to 9
 * participants of a snapshot. A repeated id is refused, since it would make a contest smaller than
 * its list. Of the durations, 300 passes and 240 fails.
 */
export const livePkIntentSchema = z.strictObject({
  idempotencyKey: z.uuid(),
  participantRoomIds: z
    .array(pkId)
    .min(1)
    .max(8)
    .refine((ids) => new Set(ids).size === ids.length),
  durationSeconds: z.literal([180, 300, 600]),
});
export type LivePkIntent = z.infer<typeof livePkIntentSchema>;

/**
 * Accepts an empty object and refuses any key. extend keeps that strictness, so a dispatch body is
 * either empty or has replayDispatched set to true; false is refused.
 */
export const livePkCommandSchema = z.strictObject({});

/** `replayDispatched` marks the one resend after an unknown outcome. */
export const livePkDispatchRequestSchema = livePkCommandSchema.extend({
  replayDispatched: z.literal(true).optional(),
});
export type LivePkDispatchRequest = z.infer<typeof livePkDispatchRequestSchema>;

/** The live SDK numbers its battles itself. */
export const livePkObservationSchema = z.strictObject({ battleId: pkId });
export type LivePkObservation = z.infer<typeof livePkObservationSchema>;

export const livePkStatusSchema = z.enum([
  'inviting',
  'active',
  'settling',
  'completed',
  'cancelled',
  'expired',
  'aborted',
  'review_required',
]);
export type LivePkStatus = z.infer<typeof livePkStatusSchema>;

/**
 * Stays in the snapshot with withdrawn set, so a host who leaves needn't be removed from the list,
 * which has a minimum of two.
 */
export const livePkParticipantSchema = livePkCandidateSchema.extend({
  score: countSchema,
  withdrawn: z.boolean(),
});
export type LivePkParticipant = z.infer<typeof livePkParticipantSchema>;

/**
 * The duration is any positive integer here, so reading a snapshot doesn't depend on the three
 * choices that an intent has. startedAt and endedAt are null until they have a value.
 */
export const livePkSnapshotSchema = z.object({
  pkSessionId: pkId,
  /** Null until the live SDK has started the battle. */
  battleId: pkId.nullable(),
  revision: countSchema,
  status: livePkStatusSchema,
  durationSeconds: positiveIntSchema,
  createdAt: utcDateTimeSchema,
  startedAt: utcDateTimeSchema.nullable(),
  endedAt: utcDateTimeSchema.nullable(),
  participants: z.array(livePkParticipantSchema).min(2).max(9),
});
export type LivePkSnapshot = z.infer<typeof livePkSnapshotSchema>;

/**
 * A room without a contest is answered with { pk: null }, so the body is an object in both cases.
 */
export const livePkRoomResponseSchema = z.object({ pk: livePkSnapshotSchema.nullable() });
export type LivePkRoomResponse = z.infer<typeof livePkRoomResponseSchema>;

/**
 * The same schema object as the observation: a field added there is also demanded of this query.
 */
export const livePkContributionsQuerySchema = livePkObservationSchema;

/**
 * giftCoins must be positive, so someone who gave nothing can't be listed as a contributor.
 */
export const livePkContributorSchema = z.object({
  providerUserId: pkId,
  giftCoins: positiveIntSchema,
  nickname: z.string(),
  avatarUrl: z.string().nullable(),
});
export type LivePkContributor = z.infer<typeof livePkContributorSchema>;

/** Each host's best supporters. */
export const livePkContributionsSchema = z.object({
  pkSessionId: pkId,
  battleId: pkId,
  participants: z
    .array(
      z.object({
        roomId: pkId,
        providerUserId: pkId,
        contributors: z.array(livePkContributorSchema).max(3),
      }),
    )
    .min(2)
    .max(9),
});
export type LivePkContributions = z.infer<typeof livePkContributionsSchema>;

/**
 * Not interchangeable with the PK candidate. This one is strict and requires host, while the other
 * has no such field and would silently strip it.
 */
export const liveCoHostCandidateSchema = z.strictObject({
  roomId: liveTextIdSchema,
  sessionId: liveTextIdSchema,
  providerRoomId: liveTextIdSchema,
  providerUserId: liveTextIdSchema,
  hostUserId: liveTextIdSchema,
  title: z.string(),
  host: z.strictObject({ displayName: z.string(), avatarUrl: z.string().nullable() }),
});
export type LiveCoHostCandidate = z.infer<typeof liveCoHostCandidateSchema>;

export const liveCoHostCandidatesSchema = z.strictObject({
  items: z.array(liveCoHostCandidateSchema).max(100),
});
export type LiveCoHostCandidates = z.infer<typeof liveCoHostCandidatesSchema>;
