/*
 * Describes the lease under which a viewer's watching is counted. Entering opens it, heartbeats
 * with a rising sequence keep it going, and a release ends it. Requests repeat the session and,
 * where needed, the password, and the answers share a set of receipt fields. Refinements on the
 * answers keep deadlines, elapsed time and points consistent with each other.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, utcDateTimeSchema } from '../common';
import { voiceRoomPasswordSchema } from '../voice-room/access';
import { liveTextIdSchema } from './ids';

// A viewer earns points for watching, under a lease that their app renews.

const token = z.string().regex(/^[A-Za-z0-9_-]{16,128}$/);
/**
 * One answer grants a single point or none.
 */
const points = z.literal([0, 1]);

/**
 * The strict base of all three requests; extending it keeps unknown fields refused.
 */
const requestSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  password: voiceRoomPasswordSchema.optional(),
});

/**
 * replaceLeaseId is optional because a first entry has no earlier lease to give up.
 */
export const liveRoomEngagementEnterRequestSchema = requestSchema.extend({
  /** A resent request keeps it. */
  requestId: token,
  replaceLeaseId: token.optional(),
});
export type LiveRoomEngagementEnterRequest = z.infer<typeof liveRoomEngagementEnterRequestSchema>;

/**
 * Entry may answer with sequence 0, and the first heartbeat then carries 1; 0 itself is refused
 * here.
 */
export const liveRoomEngagementHeartbeatRequestSchema = requestSchema.extend({
  leaseId: token,
  /** One more than that of the lease's last receipt. */
  sequence: positiveIntSchema,
  /** Another one whenever the playback changes. */
  mediaEpoch: token,
  playbackState: z.enum(['playing', 'listening', 'inactive']),
  isForeground: z.boolean(),
});
export type LiveRoomEngagementHeartbeatRequest = z.infer<typeof liveRoomEngagementHeartbeatRequestSchema>;

export const liveRoomEngagementReleaseRequestSchema = requestSchema.extend({
  requestId: token,
  leaseId: token,
});
export type LiveRoomEngagementReleaseRequest = z.infer<typeof liveRoomEngagementReleaseRequestSchema>;

/**
 * Leaves out expiresAt, because a released lease has no deadline to report.
 */
const receiptFields = {
  roomId: liveTextIdSchema,
  sessionId: liveTextIdSchema,
  hostUserId: liveTextIdSchema,
  leaseId: token,
  /** When the request that opened the lease arrived. */
  receivedAt: utcDateTimeSchema,
};

/**
 * Compares instants, not strings. A lease received at 10:00:00Z may expire at 10:00:01Z, but an
 * equal time is refused.
 */
const isDeadlineLater = ({ receivedAt, expiresAt }: { receivedAt: string; expiresAt: string }) =>
  Date.parse(expiresAt) > Date.parse(receivedAt);
const deadlineIssue = {
  path: ['expiresAt'],
  message: 'Lease deadline must follow the original receipt time',
};

/**
 * A heartbeat's answer repeats the opening time as receivedAt, so the shared deadline check
 * measures from the start of the lease in both.
 */
export const liveRoomEngagementEnterResponseSchema = z
  .object({
    ...receiptFields,
    expiresAt: utcDateTimeSchema,
    status: z.literal('active'),
    sequence: countSchema,
    entryPoints: points,
  })
  .refine(isDeadlineLater, deadlineIssue);
export type LiveRoomEngagementEnterResponse = z.infer<typeof liveRoomEngagementEnterResponseSchema>;

/**
 * The last two refinements work as a chain: 'reset' forces acceptedMs to 0, and 0 forces
 * watchPoints to 0. A reset with 500 ms fails the first of them, and one with 0 ms and 1 point
 * fails the second. An 'accepted' answer may also have 0 ms, but then earns nothing.
 */
export const liveRoomEngagementHeartbeatResponseSchema = z
  .object({
    ...receiptFields,
    expiresAt: utcDateTimeSchema,
    status: z.enum(['accepted', 'reset']),
    sequence: positiveIntSchema,
    /** The time watched since the last heartbeat, as far as it counts. */
    acceptedMs: z.int().min(0).max(30_000),
    watchPoints: points,
  })
  .refine(isDeadlineLater, deadlineIssue)
  .refine(({ status, acceptedMs }) => status !== 'reset' || acceptedMs === 0, {
    path: ['acceptedMs'],
    message: 'Reset accepts no elapsed time',
  })
  .refine(({ acceptedMs, watchPoints }) => acceptedMs > 0 || watchPoints === 0, {
    path: ['watchPoints'],
    message: 'No interval earns no watching points',
  });
export type LiveRoomEngagementHeartbeatResponse = z.infer<typeof liveRoomEngagementHeartbeatResponseSchema>;

export const liveRoomEngagementReleaseResponseSchema = z.object({
  ...receiptFields,
  status: z.literal('released'),
});
export type LiveRoomEngagementReleaseResponse = z.infer<typeof liveRoomEngagementReleaseResponseSchema>;

/**
 * Kept apart from the general room error codes, so a handler for those doesn't recognise these.
 */
export const liveRoomEngagementErrorCodeSchema = z.enum([
  'LIVE_ENGAGEMENT_UNAVAILABLE',
  'LIVE_ENGAGEMENT_LEASE_BUSY',
  'LIVE_ENGAGEMENT_LEASE_STALE',
  'LIVE_ENGAGEMENT_SEQUENCE_STALE',
  'LIVE_ENGAGEMENT_REQUEST_CONFLICT',
  'LIVE_ENGAGEMENT_REQUEST_EXPIRED',
  'LIVE_ENGAGEMENT_HOST_INELIGIBLE',
]);
export type LiveRoomEngagementErrorCode = z.infer<typeof liveRoomEngagementErrorCodeSchema>;

/**
 * Only client and server error statuses fit, from 400 to 599; a body with 200 is refused.
 */
export const liveRoomEngagementErrorResponseSchema = z.object({
  statusCode: z.int().min(400).max(599),
  code: liveRoomEngagementErrorCodeSchema,
  message: z.string(),
});
export type LiveRoomEngagementErrorResponse = z.infer<typeof liveRoomEngagementErrorResponseSchema>;
