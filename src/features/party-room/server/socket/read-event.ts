/*
 * Turns an unknown frame into a typed room event by checking it against the shared schemas.
 * getUnknownType lets a caller pass over a frame whose type isn't listed here, while readEvent
 * throws on a frame that fits no schema.
 */
import {
  VOICE_ROOM_SNAPSHOT_EVENT_TYPE,
  type VoiceRoomRealtimeEvent,
  voiceRoomChatEventTypeSchema,
  voiceRoomGiftEventTypeSchema,
  voiceRoomPresenceEventTypeSchema,
  voiceRoomReactionEventTypeSchema,
  voiceRoomRealtimeEventSchema,
  voiceRoomStateDeltaTypeSchema,
} from '@orlavo/shared-types/voice-room';
import {
  type VoiceRoomManagementRestrictionUpdatedEvent,
  voiceRoomManagementRestrictionUpdatedEventSchema,
} from '@orlavo/shared-types/voice-room-management';
import { isRecord } from '@/core/is-record';

export type RoomEvent = VoiceRoomRealtimeEvent | VoiceRoomManagementRestrictionUpdatedEvent;

const MANAGEMENT_TYPE = 'voice-room.management.updated';
/**
 * Built from the schemas' own options, so a type added to one of those lists counts as known
 * without a change here.
 */
const TYPES = new Set<string>([
  VOICE_ROOM_SNAPSHOT_EVENT_TYPE,
  MANAGEMENT_TYPE,
  ...voiceRoomStateDeltaTypeSchema.options,
  ...voiceRoomPresenceEventTypeSchema.options,
  ...voiceRoomChatEventTypeSchema.options,
  ...voiceRoomGiftEventTypeSchema.options,
  ...voiceRoomReactionEventTypeSchema.options,
]);

/** A newer server may tell of what this app doesn't know yet. */
export const getUnknownType = (frame: unknown): string | undefined =>
  isRecord(frame) && typeof frame.type === 'string' && !TYPES.has(frame.type) ? frame.type : undefined;

/**
 * The management event has a schema of its own. Everything else, also what isn't a record, goes to
 * the general schema.
 */
export const readEvent = (frame: unknown): RoomEvent =>
  isRecord(frame) && frame.type === MANAGEMENT_TYPE
    ? voiceRoomManagementRestrictionUpdatedEventSchema.parse(frame)
    : voiceRoomRealtimeEventSchema.parse(frame);
