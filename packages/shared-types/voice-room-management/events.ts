/*
 * Schemas for the realtime events of voice room management, told apart by their type.
 */
import { z } from 'zod';
import { positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { voiceRoomIdSchema } from '../voice-room';
import { managementIdSchema } from './people';

/**
 * The union below spells these names out again, so a new type has to be added in both places.
 */
export const voiceRoomManagementRealtimeEventTypeSchema = z.enum([
  'voice-room.management.updated',
  'voice-room.management.invite.received',
  'voice-room.management.invite.updated',
]);

/**
 * Spread into each event. A missing stream is filled in as 'management', while another value is
 * refused.
 */
const event = {
  stream: z.literal('management').default('management'),
  eventId: trimmedText(),
  roomId: voiceRoomIdSchema,
  sentAt: utcDateTimeSchema,
};

export const voiceRoomManagementRestrictionUpdatedEventSchema = z.object({
  ...event,
  type: z.literal('voice-room.management.updated'),
  payload: z.object({
    sessionId: managementIdSchema,
    generation: positiveIntSchema,
    targetUserId: managementIdSchema,
    kind: z.enum(['chat_mute', 'mic_ban']),
    active: z.boolean(),
  }),
});
export type VoiceRoomManagementRestrictionUpdatedEvent = z.infer<
  typeof voiceRoomManagementRestrictionUpdatedEventSchema
>;

/**
 * The type picks the branch. Restriction updates have a checked payload, but an invitation's
 * payload may hold any keys and values, so readers must check it themselves.
 */
export const voiceRoomManagementRealtimeEventSchema = z.discriminatedUnion('type', [
  voiceRoomManagementRestrictionUpdatedEventSchema,
  z.object({
    ...event,
    type: z.enum(['voice-room.management.invite.received', 'voice-room.management.invite.updated']),
    payload: z.record(z.string(), z.unknown()),
  }),
]);
export type VoiceRoomManagementRealtimeEvent = z.infer<typeof voiceRoomManagementRealtimeEventSchema>;
