/*
 * Schemas and time limits for inviting a listener to a seat in a voice room. The host's request
 * names a user and a seat, the answer is a decision, and the invitation carries the resulting
 * status. The list joins each audience member with an invitation. The time limits are plain
 * constants that no schema here applies.
 */
import { z } from 'zod';
import { utcDateTimeSchema } from '../common';
import { VOICE_ROOM_SEAT_COUNT, voiceRoomIdSchema } from '../voice-room';
import { managementCursorSchema, managementIdSchema, voiceRoomManagementAudienceItemSchema } from './people';

/** For so long an invitation holds its seat. */
export const VOICE_ROOM_MANAGEMENT_INVITE_WINDOW_SECONDS = 10;
/** An answer that comes this much later still counts. */
export const VOICE_ROOM_MANAGEMENT_INVITE_RESPONSE_GRACE_SECONDS = 5;
/** Before the same user may be invited again. */
export const VOICE_ROOM_MANAGEMENT_INVITE_COOLDOWN_SECONDS = 30;

export const voiceRoomManagementInviteStatusSchema = z.enum([
  'pending',
  'accepted',
  'rejected',
  'expired',
  'invalidated',
]);
export type VoiceRoomManagementInviteStatus = z.infer<typeof voiceRoomManagementInviteStatusSchema>;

/**
 * Seats count from zero, so the highest index is one below the seat count.
 */
const seatIndexSchema = z
  .int()
  .min(0)
  .max(VOICE_ROOM_SEAT_COUNT - 1);

/**
 * The status and the times are checked one by one, not against each other. reservationExpiresAt
 * has to be sent, if only as null.
 */
export const voiceRoomManagementInviteSchema = z.object({
  inviteId: managementIdSchema,
  roomId: voiceRoomIdSchema,
  sessionId: managementIdSchema,
  hostUserId: managementIdSchema,
  targetUserId: managementIdSchema,
  seatIndex: seatIndexSchema,
  status: voiceRoomManagementInviteStatusSchema,
  createdAt: utcDateTimeSchema,
  cooldownAvailableAt: utcDateTimeSchema,
  reservationExpiresAt: utcDateTimeSchema.nullable(),
});
export type VoiceRoomManagementInvite = z.infer<typeof voiceRoomManagementInviteSchema>;

/**
 * An answer without micBanned is read as not banned, while invite must be sent, as null when there
 * is none.
 */
export const voiceRoomManagementInviteListItemSchema = voiceRoomManagementAudienceItemSchema.extend({
  micBanned: z.boolean().default(false),
  /** The user's latest. */
  invite: voiceRoomManagementInviteSchema.nullable(),
});
export type VoiceRoomManagementInviteListItem = z.infer<typeof voiceRoomManagementInviteListItemSchema>;

export const voiceRoomManagementInviteListResponseSchema = z.object({
  items: z.array(voiceRoomManagementInviteListItemSchema),
  nextCursor: managementCursorSchema,
});
export type VoiceRoomManagementInviteListResponse = z.infer<
  typeof voiceRoomManagementInviteListResponseSchema
>;

export const voiceRoomManagementInviteRequestSchema = z.object({
  targetUserId: managementIdSchema,
  seatIndex: seatIndexSchema,
});
export type VoiceRoomManagementInviteRequest = z.infer<typeof voiceRoomManagementInviteRequestSchema>;

/**
 * The decision is 'accept' or 'reject', whereas the status reads 'accepted' or 'rejected'; the two
 * cannot be compared directly.
 */
export const voiceRoomManagementInviteDecisionRequestSchema = z.object({
  decision: z.enum(['accept', 'reject']),
});
export type VoiceRoomManagementInviteDecision = z.infer<
  typeof voiceRoomManagementInviteDecisionRequestSchema
>['decision'];
