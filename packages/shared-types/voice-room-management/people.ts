/*
 * Schemas for the people in a voice room: the audience list, the restrictions on a user and the
 * times in which messages are hidden. The id, cursor and person fields are shared with the
 * invitation and record schemas, so a change to them reaches those too.
 */
import { z } from 'zod';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';
import { voiceRoomIdSchema } from '../voice-room';

/** Of users, sessions, records and invitations. */
export const managementIdSchema = trimmedText(1, 128);
/**
 * The key must be there even when the value is null.
 */
export const managementCursorSchema = trimmedText().nullable();

/**
 * A plain object of field schemas, not a schema itself, so that others can spread it or pick
 * single fields.
 */
export const managedPerson = {
  userId: managementIdSchema,
  displayName: trimmedText(1, 80),
  avatarUrl: z.url().nullable(),
};

export const voiceRoomManagementAudienceItemSchema = z.object({
  ...managedPerson,
  enteredAt: utcDateTimeSchema,
  heat: countSchema,
  giftValue: countSchema,
  likes: countSchema,
  isOnMic: z.boolean(),
});
export type VoiceRoomManagementAudienceItem = z.infer<typeof voiceRoomManagementAudienceItemSchema>;

export const voiceRoomManagementAudienceListResponseSchema = z.object({
  items: z.array(voiceRoomManagementAudienceItemSchema),
  nextCursor: managementCursorSchema,
});
export type VoiceRoomManagementAudienceListResponse = z.infer<
  typeof voiceRoomManagementAudienceListResponseSchema
>;

/**
 * Common to both states below. An answer without removed is read as false; the other fields have
 * no default.
 */
const restrictions = {
  roomId: voiceRoomIdSchema,
  sessionId: managementIdSchema.nullable(),
  chatMuted: z.boolean(),
  micBanned: z.boolean(),
  removed: z.boolean().default(false),
};

/** What the host has forbidden the user who asks. */
export const voiceRoomManagementSelfStateSchema = z.object(restrictions);
export type VoiceRoomManagementSelfState = z.infer<typeof voiceRoomManagementSelfStateSchema>;

/**
 * messageHidden appears only here. The self state lacks it, and z.object drops unknown keys, so
 * parsing that state removes the flag if it was sent.
 */
export const voiceRoomManagementUserStateSchema = z.object({
  ...restrictions,
  targetUserId: managementIdSchema,
  messageHidden: z.boolean(),
});
export type VoiceRoomManagementUserState = z.infer<typeof voiceRoomManagementUserStateSchema>;

/** Messages of this user are hidden from the first time on, until the second. */
export const voiceRoomManagementMessageVisibilityWindowSchema = z.object({
  userId: managementIdSchema,
  hiddenAt: utcDateTimeSchema,
  visibleFrom: utcDateTimeSchema.nullable(),
});
export type VoiceRoomManagementMessageVisibilityWindow = z.infer<
  typeof voiceRoomManagementMessageVisibilityWindowSchema
>;
export const voiceRoomManagementMessageVisibilityResponseSchema = z.object({
  items: z.array(voiceRoomManagementMessageVisibilityWindowSchema),
});
export type VoiceRoomManagementMessageVisibilityResponse = z.infer<
  typeof voiceRoomManagementMessageVisibilityResponseSchema
>;
