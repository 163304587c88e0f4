/*
 * Describes a host's path through a live session. A start intent reserves the session and returns
 * an operationId and the SDK binding, a confirmation reports how the SDK's start went, heartbeats
 * extend the lease, and an end request closes the session. The later requests name the sessionId,
 * so that they refer to one opening of the room and not just to the room. The requests are strict,
 * while the answers are plain objects that drop unknown fields.
 */
import { z } from 'zod';
import { positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { voiceRoomPasswordSchema } from '../voice-room/access';
import { liveIdSchema } from './ids';
import {
  liveRoomAccessTypeSchema,
  liveRoomBindingSchema,
  liveRoomCategorySchema,
  liveRoomKindFields,
  liveRoomMediaModeSchema,
  liveRoomSessionFields,
  liveRoomSnapshotSchema,
  liveRoomStatusSchema,
} from './room';

/**
 * available, canCreate and canView are separate answers; none of them is derived from another
 * here.
 */
export const liveRoomBusinessCapabilitiesResponseSchema = z.object({
  /** Which system of rooms serves this user. */
  route: z.enum(['legacy', 'tencent']),
  available: z.boolean(),
  canCreate: z.boolean(),
  canView: z.boolean(),
  mediaModes: z.array(liveRoomMediaModeSchema),
  accessTypes: z.array(liveRoomAccessTypeSchema),
});
export type LiveRoomBusinessCapabilitiesResponse = z.infer<typeof liveRoomBusinessCapabilitiesResponseSchema>;

/**
 * The rule on passwords works one way: a password with any other access type is refused, but a
 * private room without one passes this schema. The cover has to be an https address or an explicit
 * null.
 */
export const liveRoomStartIntentRequestSchema = z
  .strictObject({
    idempotencyKey: liveIdSchema,
    title: trimmedText(1, 100),
    category: liveRoomCategorySchema,
    coverUrl: z.url({ protocol: /^https$/ }).nullable(),
    mediaMode: liveRoomMediaModeSchema,
    accessType: liveRoomAccessTypeSchema,
    password: voiceRoomPasswordSchema.optional(),
    transcriptionMode: z.literal('server_shared').optional(),
  })
  .refine(({ accessType, password }) => accessType === 'private' || password === undefined, {
    path: ['password'],
    message: 'Only private rooms accept a password',
  });
export type LiveRoomStartIntentRequest = z.infer<typeof liveRoomStartIntentRequestSchema>;

/**
 * operationId has to be kept, because the confirmation sends it back with the sessionId.
 */
export const liveRoomStartIntentResponseSchema = z.object({
  ...liveRoomSessionFields,
  ...liveRoomKindFields,
  operationId: liveIdSchema,
  status: liveRoomStatusSchema,
  version: positiveIntSchema,
  /** Until then the host has to confirm that the SDK's room has started. */
  startDeadlineAt: utcDateTimeSchema,
  binding: liveRoomBindingSchema,
});
export type LiveRoomStartIntentResponse = z.infer<typeof liveRoomStartIntentResponseSchema>;

/**
 * 'unknown' lets a host report that the outcome couldn't be determined, without claiming success
 * or failure.
 */
export const liveRoomSdkResultSchema = z.enum(['started', 'failed', 'unknown']);
export type LiveRoomSdkResult = z.infer<typeof liveRoomSdkResultSchema>;

/**
 * Covers starts and ends in one shape, so startDeadlineAt and binding are present for an 'end' as
 * well.
 */
export const liveRoomOperationResponseSchema = liveRoomSnapshotSchema.extend({
  kind: z.enum(['start', 'end']),
  startDeadlineAt: utcDateTimeSchema,
  binding: liveRoomBindingSchema,
  /** Null before the host has reported. */
  sdkReportedResult: liveRoomSdkResultSchema.nullable(),
});
export type LiveRoomOperationResponse = z.infer<typeof liveRoomOperationResponseSchema>;

/**
 * Reports failures too: a start that went wrong is sent with sdkResult 'failed', not left out.
 */
export const liveRoomStartConfirmationRequestSchema = z.strictObject({
  sessionId: liveIdSchema,
  operationId: liveIdSchema,
  sdkResult: liveRoomSdkResultSchema,
});
export type LiveRoomStartConfirmationRequest = z.infer<typeof liveRoomStartConfirmationRequestSchema>;

export const liveRoomHeartbeatRequestSchema = z.strictObject({ sessionId: liveIdSchema });
export type LiveRoomHeartbeatRequest = z.infer<typeof liveRoomHeartbeatRequestSchema>;

/**
 * leaseExpiresAt can be null, so a host can't take a next deadline for granted.
 */
export const liveRoomHeartbeatResponseSchema = z.object({
  status: liveRoomStatusSchema,
  version: positiveIntSchema,
  /** When the room ends unless another heartbeat arrives. */
  leaseExpiresAt: utcDateTimeSchema.nullable(),
});
export type LiveRoomHeartbeatResponse = z.infer<typeof liveRoomHeartbeatResponseSchema>;

/**
 * The key belongs to this request and is separate from the one in the start intent.
 */
export const liveRoomEndRequestSchema = z.strictObject({
  sessionId: liveIdSchema,
  idempotencyKey: liveIdSchema,
});
export type LiveRoomEndRequest = z.infer<typeof liveRoomEndRequestSchema>;
