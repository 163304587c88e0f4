/*
 * Describes how viewers' likes are sent in during a live session and how their contributions are
 * read back. Both requests name the session and may carry the room's password, since the like
 * request extends the query.
 */
import { z } from 'zod';
import { countSchema, utcDateTimeSchema } from '../common';
import { voiceRoomPasswordSchema } from '../voice-room/access';
import { liveTextIdSchema, liveUntrimmedTextIdSchema } from './ids';
import { liveProviderUserIdSchema } from './profiles';

/**
 * Caps one request, not a viewer: 250 likes need at least three batches, such as 100, 100 and 50.
 */
export const LIVE_ROOM_LIKE_BATCH_LIMIT = 100;

/** Asks about a live session; a private room also wants its password. */
export const liveRoomContributionsQuerySchema = z.strictObject({
  sessionId: liveTextIdSchema,
  password: voiceRoomPasswordSchema.optional(),
});
export type LiveRoomContributionsQuery = z.infer<typeof liveRoomContributionsQuerySchema>;

/** What one viewer has given in this live session. */
export const liveRoomContributionSchema = z.object({
  providerUserId: liveProviderUserIdSchema,
  likeCount: countSchema,
  giftCoins: countSchema,
  score: countSchema,
  firstJoinedAt: utcDateTimeSchema.nullable(),
});
export type LiveRoomContribution = z.infer<typeof liveRoomContributionSchema>;

/**
 * sampledAt dates the whole list, so the figures are a view of that moment and not running totals.
 */
export const liveRoomContributionsResponseSchema = z.object({
  roomId: liveUntrimmedTextIdSchema,
  sessionId: liveTextIdSchema,
  sampledAt: utcDateTimeSchema,
  items: z.array(liveRoomContributionSchema),
});
export type LiveRoomContributionsResponse = z.infer<typeof liveRoomContributionsResponseSchema>;

/**
 * Extending a strict object keeps it strict, so unknown fields are refused here too.
 */
export const liveRoomLikeRequestSchema = liveRoomContributionsQuerySchema.extend({
  /** A resent batch keeps it. */
  batchId: liveTextIdSchema,
  count: z.int().min(1).max(LIVE_ROOM_LIKE_BATCH_LIMIT),
});
export type LiveRoomLikeRequest = z.infer<typeof liveRoomLikeRequestSchema>;

/**
 * Returns the batchId so that the sender can tell which batch is settled. accepted can only be
 * true.
 */
export const liveRoomLikeResponseSchema = z.object({
  roomId: liveUntrimmedTextIdSchema,
  sessionId: liveTextIdSchema,
  batchId: liveUntrimmedTextIdSchema,
  accepted: z.literal(true),
});
export type LiveRoomLikeResponse = z.infer<typeof liveRoomLikeResponseSchema>;
