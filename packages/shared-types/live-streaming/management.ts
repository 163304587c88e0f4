import { z } from 'zod';
import { liveTextIdSchema } from './ids';

export const liveRoomBlockRequestSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  targetUserId: liveTextIdSchema,
  idempotencyKey: liveTextIdSchema,
});
export type LiveRoomBlockRequest = z.infer<typeof liveRoomBlockRequestSchema>;

export const liveRoomBlockResponseSchema = z.object({
  userId: liveTextIdSchema,
  blocked: z.literal(true),
  /** "pending" while the live room still has to follow. */
  syncStatus: z.enum(['synced', 'pending']),
});
export type LiveRoomBlockResponse = z.infer<typeof liveRoomBlockResponseSchema>;

export const liveRoomMemberRemovalRequestSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  targetProviderUserId: liveTextIdSchema,
  idempotencyKey: liveTextIdSchema,
});
export type LiveRoomMemberRemovalRequest = z.infer<typeof liveRoomMemberRemovalRequestSchema>;

/** The server removes its own robots. Anybody else ("not_robot") is removed through the live SDK. */
export const liveRoomMemberRemovalResponseSchema = z.strictObject({
  providerUserId: liveTextIdSchema,
  robot: z.boolean(),
  status: z.enum(['not_robot', 'requested', 'pending', 'absent']),
});
export type LiveRoomMemberRemovalResponse = z.infer<typeof liveRoomMemberRemovalResponseSchema>;
