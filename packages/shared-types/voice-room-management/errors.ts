/*
 * Schema for the errors of voice room management: a code from a fixed list, a message and an
 * optional waiting time.
 */
import { z } from 'zod';
import { countSchema, trimmedText } from '../common';

/**
 * A code outside this list fails the whole parse, so a new one must be added here before it is
 * sent.
 */
export const voiceRoomManagementErrorCodeSchema = z.enum([
  'VOICE_ROOM_MANAGEMENT_FORBIDDEN',
  'VOICE_ROOM_MANAGEMENT_SESSION_ENDED',
  'VOICE_ROOM_MANAGEMENT_TARGET_NOT_FOUND',
  'VOICE_ROOM_MANAGEMENT_BLACKLIST_LIMIT_REACHED',
  'VOICE_ROOM_MANAGEMENT_INVITE_COOLDOWN',
  'VOICE_ROOM_MANAGEMENT_ACTIVE_INVITE',
  'VOICE_ROOM_MANAGEMENT_INVITE_NOT_FOUND',
  'VOICE_ROOM_MANAGEMENT_INVITE_EXPIRED',
  'VOICE_ROOM_MANAGEMENT_SEAT_OCCUPIED',
  'VOICE_ROOM_MANAGEMENT_SEAT_RESERVED',
  'VOICE_ROOM_MANAGEMENT_NO_AVAILABLE_SEAT',
  'VOICE_ROOM_MANAGEMENT_MIC_BANNED',
  'VOICE_ROOM_MANAGEMENT_SELF_ACTION',
  'VOICE_ROOM_MANAGEMENT_CONFLICT',
  'VOICE_ROOM_TARGET_REMOVED',
]);
export type VoiceRoomManagementErrorCode = z.infer<typeof voiceRoomManagementErrorCodeSchema>;

/**
 * retryAfterSeconds is not tied to a code: it may be missing from a cooldown error or come with
 * another one.
 */
export const voiceRoomManagementErrorSchema = z.object({
  code: voiceRoomManagementErrorCodeSchema,
  message: trimmedText(),
  retryAfterSeconds: countSchema.optional(),
});
export type VoiceRoomManagementError = z.infer<typeof voiceRoomManagementErrorSchema>;
