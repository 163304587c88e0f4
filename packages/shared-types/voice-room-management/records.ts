/*
 * Schemas for what voice room management keeps: sessions, restrictions, the log of actions and the
 * blacklist. Sessions, restrictions and log records share the fields that name the room, session
 * and generation. A restriction describes a state with an active flag, while a log record
 * describes one action by one user on another. The log is read in pages; the blacklist has no
 * cursor.
 */
import { z } from 'zod';
import { numberLikeSchema, positiveIntSchema, utcDateTimeSchema } from '../common';
import { voiceRoomIdSchema } from '../voice-room';
import { managedPerson, managementCursorSchema, managementIdSchema } from './people';

/**
 * The blacklist response requires exactly this number as its limit, so changing it makes answers
 * with the old limit fail.
 */
export const VOICE_ROOM_MANAGEMENT_MAX_BLACKLIST_SIZE = 500;

export const voiceRoomManagementSessionStatusSchema = z.enum(['open', 'ended']);
/**
 * These name states, the actions below name steps: 'removed' here, 'remove' there.
 */
export const voiceRoomManagementRestrictionKindSchema = z.enum([
  'chat_mute',
  'mic_ban',
  'message_hide',
  'removed',
]);
export type VoiceRoomManagementRestrictionKind = z.infer<typeof voiceRoomManagementRestrictionKindSchema>;

/**
 * Muting, banning, hiding and blocking each have an action that undoes them; 'remove' and
 * 'seat_remove' have none.
 */
export const voiceRoomManagementActionSchema = z.enum([
  'chat_mute',
  'chat_unmute',
  'mic_ban',
  'mic_unban',
  'message_hide',
  'message_unhide',
  'seat_remove',
  'remove',
  'global_block',
  'global_unblock',
  'invite_sent',
  'invite_accepted',
  'invite_rejected',
  'invite_expired',
]);
export type VoiceRoomManagementAction = z.infer<typeof voiceRoomManagementActionSchema>;

const session = { roomId: voiceRoomIdSchema, sessionId: managementIdSchema, generation: positiveIntSchema };

/**
 * Status and endedAt are not compared, so an ended session with a null endedAt still passes.
 */
export const voiceRoomManagementSessionSchema = z.object({
  ...session,
  hostUserId: managementIdSchema,
  status: voiceRoomManagementSessionStatusSchema,
  startedAt: utcDateTimeSchema,
  endedAt: utcDateTimeSchema.nullable(),
});

export const voiceRoomManagementRestrictionSchema = z.object({
  ...session,
  targetUserId: managementIdSchema,
  kind: voiceRoomManagementRestrictionKindSchema,
  active: z.boolean(),
  createdAt: utcDateTimeSchema,
  updatedAt: utcDateTimeSchema,
});

/**
 * The avatar can be missing, null or a URL, because optional is added to a field that already
 * allows null. Missing metadata becomes an empty object, so readers need no check for undefined.
 */
export const voiceRoomManagementRecordSchema = z.object({
  ...session,
  recordId: managementIdSchema,
  actorUserId: managementIdSchema,
  targetUserId: managementIdSchema,
  targetDisplayName: managedPerson.displayName.optional(),
  targetAvatarUrl: managedPerson.avatarUrl.optional(),
  action: voiceRoomManagementActionSchema,
  createdAt: utcDateTimeSchema,
  metadata: z.record(z.string(), z.unknown()).default({}),
});
export type VoiceRoomManagementRecord = z.infer<typeof voiceRoomManagementRecordSchema>;

/**
 * A limit of 0 or 101 is refused, not moved into the range.
 */
export const voiceRoomManagementRecordListQuerySchema = z.object({
  cursor: z.string().min(1).optional(),
  limit: numberLikeSchema.int().min(1).max(100).default(50),
  action: voiceRoomManagementActionSchema.optional(),
});
/**
 * Taken from the input side, so callers may leave limit out and get 50 when it is parsed.
 */
export type VoiceRoomManagementRecordListQuery = z.input<typeof voiceRoomManagementRecordListQuerySchema>;

export const voiceRoomManagementRecordListResponseSchema = z.object({
  items: z.array(voiceRoomManagementRecordSchema),
  nextCursor: managementCursorSchema,
});
export type VoiceRoomManagementRecordListResponse = z.infer<
  typeof voiceRoomManagementRecordListResponseSchema
>;

export const voiceRoomManagementBlacklistItemSchema = z.object({
  ...managedPerson,
  blockedAt: utcDateTimeSchema,
});
export type VoiceRoomManagementBlacklistItem = z.infer<typeof voiceRoomManagementBlacklistItemSchema>;

/**
 * The number of items is not checked against limit.
 */
export const voiceRoomManagementBlacklistResponseSchema = z.object({
  items: z.array(voiceRoomManagementBlacklistItemSchema),
  limit: z.literal(VOICE_ROOM_MANAGEMENT_MAX_BLACKLIST_SIZE),
});
export type VoiceRoomManagementBlacklistResponse = z.infer<typeof voiceRoomManagementBlacklistResponseSchema>;

/**
 * Only a literal true passes; a false or missing confirm fails the parse.
 */
export const voiceRoomManagementActionRequestSchema = z.object({
  targetUserId: managementIdSchema,
  confirm: z.literal(true),
});

export const voiceRoomManagementGlobalBlockResponseSchema = z.object({
  blocked: z.boolean(),
  userId: managementIdSchema,
});
export type VoiceRoomManagementGlobalBlockResponse = z.infer<
  typeof voiceRoomManagementGlobalBlockResponseSchema
>;
