/*
 * Two views of the figures of a live session. The admin response is a sample in three sections,
 * each of which is either available with its numbers or unavailable without them, so one can be
 * missing while the others are given. The snapshot is flat and versioned: its counts are nullable,
 * and separate flags state the availability of each group.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, utcDateTimeSchema } from '../../common';
import { tencentSdkAppIdSchema } from '../../master-chat/transport';
import { liveUntrimmedIdSchema } from '../ids';
import { liveRoomStatusSchema } from '../room';

/**
 * Serves the query and the response alike, so a nextCursor that was given out fits as the next
 * audienceCursor.
 */
const cursorSchema = z.string().max(1024);

export const liveRoomAdminStatisticsQuerySchema = z.strictObject({ audienceCursor: cursorSchema.optional() });

/**
 * The state must be checked before the numbers can be read, which the inferred type enforces.
 * These are not strict objects: counts sent along with 'unavailable' are dropped, not refused.
 */
const sectionOf = <Fields extends z.ZodRawShape>(fields: Fields) =>
  z.discriminatedUnion('state', [
    z.object({ state: z.literal('unavailable') }),
    z.object({ state: z.literal('available'), ...fields }),
  ]);

/** A sample of one live session. */
export const liveRoomAdminStatisticsResponseSchema = z.object({
  roomId: nonEmptyTextSchema,
  sessionId: nonEmptyTextSchema,
  status: liveRoomStatusSchema,
  sampledAt: utcDateTimeSchema,
  audience: sectionOf({
    onlineCount: countSchema,
    members: z.array(z.object({ providerUserId: nonEmptyTextSchema, isHost: z.boolean() })).max(1000),
    nextCursor: cursorSchema.nullable(),
  }),
  activity: sectionOf({ totalViewers: countSchema, totalMessages: countSchema }),
  gifts: sectionOf({ totalCoins: countSchema, orderCount: countSchema, senderCount: countSchema }),
});
export type LiveRoomAdminStatisticsResponse = z.infer<typeof liveRoomAdminStatisticsResponseSchema>;

/**
 * Null is different from 0, and the key must be present either way. excludedHostEntries works the
 * other way round: it may be left out but not be null.
 */
const unknownOrCount = countSchema.nullable();
const availabilitySchema = z.enum(['available', 'unavailable']);

/** The figures of one live session, null where they aren't known. */
export const liveRoomStatisticsSnapshotSchema = z.object({
  version: z.literal(1),
  roomId: liveUntrimmedIdSchema,
  sessionId: liveUntrimmedIdSchema,
  hostUserId: liveUntrimmedIdSchema,
  environment: z.enum(['dev', 'staging', 'prod']),
  sdkAppId: tencentSdkAppIdSchema,
  providerRoomId: liveUntrimmedIdSchema,
  capturedAt: utcDateTimeSchema,
  endedAt: utcDateTimeSchema.nullable(),
  onlineAudienceCount: unknownOrCount,
  textMessageCount: unknownOrCount,
  rawTotalViewerEntries: unknownOrCount,
  excludedHostEntries: countSchema.optional(),
  totalViewerEntries: unknownOrCount,
  likeCount: unknownOrCount,
  interactionCount: unknownOrCount,
  giftCount: unknownOrCount,
  giftCoins: unknownOrCount,
  giftSenders: unknownOrCount,
  availability: z.object({
    audience: availabilitySchema,
    activity: availabilitySchema,
    textMessages: availabilitySchema,
    gifts: availabilitySchema,
  }),
});
export type LiveRoomStatisticsSnapshot = z.infer<typeof liveRoomStatisticsSnapshotSchema>;
