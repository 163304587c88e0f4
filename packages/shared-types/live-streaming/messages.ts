/*
 * Checks the copies of chat messages that the host's app sends in batches, and the later question
 * which of them are hidden. Both requests name the session, and messageId links a message to its
 * entry in the list of hidden ones.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';
import { liveTextIdSchema } from './ids';

export const LIVE_ROOM_MESSAGE_BATCH_LIMIT = 50;
export const LIVE_ROOM_MESSAGE_VISIBILITY_LIMIT = 100;

/** The chat runs through the live SDK. The host's app sends the server a copy. */
export const liveRoomCapturedMessageSchema = z.strictObject({
  messageId: liveTextIdSchema,
  senderProviderUserId: liveTextIdSchema,
  senderName: trimmedText(0, 100).optional(),
  text: trimmedText(1, 2000),
  sentAt: utcDateTimeSchema.optional(),
});
export type LiveRoomCapturedMessage = z.infer<typeof liveRoomCapturedMessageSchema>;

export const liveRoomMessageBatchSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  messages: z.array(liveRoomCapturedMessageSchema).min(1).max(LIVE_ROOM_MESSAGE_BATCH_LIMIT),
});
export type LiveRoomMessageBatch = z.infer<typeof liveRoomMessageBatchSchema>;

/**
 * The count has the same upper limit as a batch, and zero is valid.
 */
export const liveRoomMessageBatchResponseSchema = z.object({
  accepted: z.int().min(0).max(LIVE_ROOM_MESSAGE_BATCH_LIMIT),
});
export type LiveRoomMessageBatchResponse = z.infer<typeof liveRoomMessageBatchResponseSchema>;

/**
 * Question and answer share this list, so neither can name more than 100 messages. It may be
 * empty, as it is in the answer when nothing asked about is hidden.
 */
const messageIds = z.array(liveTextIdSchema).max(LIVE_ROOM_MESSAGE_VISIBILITY_LIMIT);

export const liveRoomMessageVisibilityRequestSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  messageIds,
  password: z.string().max(128).optional(),
});
export type LiveRoomMessageVisibilityRequest = z.infer<typeof liveRoomMessageVisibilityRequestSchema>;

export const liveRoomMessageVisibilityResponseSchema = z.strictObject({
  roomId: liveTextIdSchema,
  sessionId: liveTextIdSchema,
  /** Those of the messages asked about that moderation has hidden. */
  hiddenMessageIds: messageIds,
});
export type LiveRoomMessageVisibilityResponse = z.infer<typeof liveRoomMessageVisibilityResponseSchema>;
