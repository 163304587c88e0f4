/*
 * Schemas for paging through captured chat messages and for hiding or restoring one of them. A
 * query may narrow the list to a session, and takes 20 messages unless it asks for 1 to 50. The
 * answer to a review carries the whole message in the same form as the list, so a client can
 * replace its copy.
 */
import { z } from 'zod';
import { nonEmptyTextSchema, numberLikeSchema, utcDateTimeSchema } from '../../common';
import { liveTextIdSchema } from '../ids';
import { liveRoomCapturedMessageSchema } from '../messages';

// The review of the chats that hosts' apps have sent in.

export const liveRoomModerationListQuerySchema = z.strictObject({
  sessionId: liveTextIdSchema.optional(),
  limit: numberLikeSchema.int().min(1).max(50).default(20),
  cursor: z
    .string()
    .regex(/^[0-9a-f]{24}$/i)
    .optional(),
});

/**
 * extend replaces a key that the captured message already has, so the types written here win.
 */
export const liveRoomModerationMessageSchema = liveRoomCapturedMessageSchema.extend({
  sentAt: utcDateTimeSchema.nullable(),
  roomId: liveTextIdSchema,
  sessionId: liveTextIdSchema,
  capturedAt: utcDateTimeSchema,
  reviewStatus: z.enum(['visible', 'hidden']),
  reviewedAt: utcDateTimeSchema.nullable(),
  reviewedBy: nonEmptyTextSchema.nullable(),
});
export type LiveRoomModerationMessage = z.infer<typeof liveRoomModerationMessageSchema>;

export const liveRoomModerationListResponseSchema = z.object({
  items: z.array(liveRoomModerationMessageSchema),
  nextCursor: z.string().nullable(),
});

/**
 * These verbs aren't the stored states: reviewStatus holds 'visible' or 'hidden'.
 */
export const liveRoomModerationReviewSchema = z.strictObject({ action: z.enum(['hide', 'restore']) });
export const liveRoomModerationReviewResponseSchema = z.object({ message: liveRoomModerationMessageSchema });
