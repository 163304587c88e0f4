import { z } from 'zod';
import { positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { tencentSdkAppIdSchema } from '../master-chat/transport';
import { liveIdSchema } from './ids';

export const liveRoomMediaModeSchema = z.enum(['video', 'voice']);
export type LiveRoomMediaMode = z.infer<typeof liveRoomMediaModeSchema>;

export const liveRoomAccessTypeSchema = z.enum(['public', 'private']);
export type LiveRoomAccessType = z.infer<typeof liveRoomAccessTypeSchema>;

/** Where a host broadcasts from. */
export const liveRoomSourceClientSchema = z.enum(['mobile', 'desktop']);

export const liveRoomCategorySchema = trimmedText(1, 40);

export const liveRoomStatusSchema = z.enum(['preparing', 'live', 'closing', 'closed', 'failed']);
export type LiveRoomStatus = z.infer<typeof liveRoomStatusSchema>;

export const liveRoomOperationStatusSchema = z.enum(['pending', 'running', 'succeeded', 'failed']);
export type LiveRoomOperationStatus = z.infer<typeof liveRoomOperationStatusSchema>;

export const liveRoomVoiceConfigSchema = z.object({
  version: z.literal(1),
  layout: z.literal('standard'),
  /** The owner's seat 0 is one of them. */
  seatCount: z.literal(10),
  seatMode: z.enum(['apply', 'free']),
  keepOwnerOnSeat: z.boolean(),
});
export type LiveRoomVoiceConfig = z.infer<typeof liveRoomVoiceConfigSchema>;

/** Ties a room of the app to its room in the live SDK. */
export const liveRoomBindingSchema = z.object({
  provider: z.literal('tencent'),
  sdkAppId: tencentSdkAppIdSchema,
  providerRoomId: liveIdSchema,
  providerUserId: liveIdSchema,
  /** Whose messages in the room may carry violation alerts. */
  monitorMessageUserId: liveIdSchema.optional(),
});
export type LiveRoomBinding = z.infer<typeof liveRoomBindingSchema>;

/** The fields by which an answer names a live session of a room. */
export const liveRoomSessionFields = { roomId: liveIdSchema, sessionId: liveIdSchema };

export const liveRoomKindFields = {
  mediaMode: liveRoomMediaModeSchema.optional(),
  voiceConfig: liveRoomVoiceConfigSchema.optional(),
};

export const liveRoomSnapshotSchema = z.object({
  ...liveRoomSessionFields,
  ...liveRoomKindFields,
  operationId: liveIdSchema,
  operationStatus: liveRoomOperationStatusSchema,
  status: liveRoomStatusSchema,
  version: positiveIntSchema,
  startedAt: utcDateTimeSchema.nullable(),
  endedAt: utcDateTimeSchema.nullable(),
  category: liveRoomCategorySchema.optional(),
});
export type LiveRoomSnapshot = z.infer<typeof liveRoomSnapshotSchema>;
