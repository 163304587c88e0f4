/*
 * Describes the messages that travel both ways while a room is live. Events are told apart by
 * `type`: a snapshot carries the full state, a state delta carries only what changed between two
 * versions, and the rest report presence, chat, gifts and likes. Commands form a second union,
 * also keyed by `type`, with its own id field and a fixed `stream`. Shared fields are spread into
 * each shape from plain objects, so a change to one of those objects reaches all the shapes that
 * use it.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, utcDateTimeSchema } from '../common';
import { liveCaptionLanguageSchema } from '../live-caption';
import { voiceRoomIdSchema } from './access';
import { voiceRoomSchema, voiceRoomSeatsSchema, voiceRoomSnapshotSchema } from './room';

/**
 * Kept apart from the delta types below: both share the `state` stream, so `type` alone tells a
 * full snapshot from a change.
 */
export const VOICE_ROOM_SNAPSHOT_EVENT_TYPE = 'voice-room.state.snapshot';

/**
 * All nine values lead to the same delta branch of the event union, so a value added here is
 * accepted there at once, with the same payload shape.
 */
export const voiceRoomStateDeltaTypeSchema = z.enum([
  'voice-room.state.seat.taken',
  'voice-room.state.seat.left',
  'voice-room.state.seat.muted',
  'voice-room.state.seat.locked',
  'voice-room.state.seat.reserved',
  'voice-room.state.counts.changed',
  'voice-room.state.room.changed',
  'voice-room.state.room.closed',
  'voice-room.state.room.reopened',
]);
/**
 * The event union doesn't read this list: its two presence branches name their types themselves,
 * as their payloads differ. A value added here needs a branch there too.
 */
export const voiceRoomPresenceEventTypeSchema = z.enum([
  'voice-room.presence.user.entered',
  'voice-room.presence.user.left',
]);
export const voiceRoomChatEventTypeSchema = z.enum(['voice-room.chat.cleared', 'voice-room.chat.ready']);
export const voiceRoomGiftEventTypeSchema = z.enum(['voice-room.gift.sent']);
export const voiceRoomReactionEventTypeSchema = z.enum(['voice-room.reaction.likes']);

/**
 * A plain object rather than a schema, so that it can be spread into each event.
 */
const event = { eventId: nonEmptyTextSchema, roomId: voiceRoomIdSchema, sentAt: utcDateTimeSchema };
/** A field that is wrong counts as one that hasn't changed. */
const changed = <Schema extends z.ZodType>(schema: Schema) => schema.optional().catch(undefined);

/**
 * Each field fails on its own. With nine seats and `audienceCount: 4`, the seats are dropped and
 * the count is kept, so the delta still parses. One bad seat drops the whole list, as the list is
 * checked as one field.
 */
export const voiceRoomStateDeltaPayloadSchema = z.object({
  room: changed(voiceRoomSchema),
  seats: changed(voiceRoomSeatsSchema),
  audienceCount: changed(countSchema),
  displayAudienceCount: changed(countSchema),
  totalEnteredCount: changed(countSchema),
  hotScore: changed(countSchema),
  totalLikes: changed(countSchema),
  /** Why somebody's seat is free again, such as "mic_banned", and whose it was. */
  reason: changed(z.string()),
  targetUserId: changed(z.string()),
});
export type VoiceRoomStateDeltaPayload = z.infer<typeof voiceRoomStateDeltaPayloadSchema>;

/**
 * Unlike the payload's fields, these have no fallback: a missing or fractional version refuses the
 * whole delta. The two versions are checked singly and not compared with each other.
 */
export const voiceRoomStateDeltaSchema = z.object({
  ...event,
  stream: z.literal('state'),
  type: voiceRoomStateDeltaTypeSchema,
  /** The version of the snapshot that it changes, and the version after it. */
  prevVersion: z.int(),
  nextVersion: z.int(),
  payload: voiceRoomStateDeltaPayloadSchema,
});
export type VoiceRoomStateDelta = z.infer<typeof voiceRoomStateDeltaSchema>;

const person = { userName: z.string(), userAvatarUrl: z.string().nullish() };

/**
 * Exported by itself as well as being a branch of the event union, so a gift can be parsed alone
 * by the same rules. The animation fields and the sender's avatar may be null or absent; the other
 * payload fields, apart from `schemaVersion`, must be there.
 */
export const voiceRoomGiftEventSchema = z.object({
  ...event,
  stream: z.literal('gift'),
  type: voiceRoomGiftEventTypeSchema,
  payload: z.object({
    /** 1 marks a paid gift. */
    schemaVersion: z.int().optional(),
    giftOrderId: z.string(),
    giftId: z.string(),
    giftVersion: z.int(),
    giftName: z.string(),
    giftIconUrl: z.string(),
    animationType: z.string().nullish(),
    animationUrl: z.string().nullish(),
    quantity: z.number(),
    senderUserId: z.string(),
    senderName: z.string(),
    senderAvatarUrl: z.string().nullish(),
    hostUserId: z.string(),
  }),
});
export type VoiceRoomGiftEvent = z.infer<typeof voiceRoomGiftEventSchema>;

/**
 * The value of `type` picks the branch, so no two branches may claim the same one. An unlisted
 * type is refused, and so is a known type with the wrong `stream`.
 */
export const voiceRoomRealtimeEventSchema = z.discriminatedUnion('type', [
  z.object({
    ...event,
    stream: z.literal('state'),
    type: z.literal(VOICE_ROOM_SNAPSHOT_EVENT_TYPE),
    payload: voiceRoomSnapshotSchema,
  }),
  voiceRoomStateDeltaSchema,
  z.object({
    ...event,
    stream: z.literal('presence'),
    type: z.literal('voice-room.presence.user.entered'),
    payload: z.object({ userId: nonEmptyTextSchema, ...person }),
  }),
  z.object({
    ...event,
    stream: z.literal('presence'),
    type: z.literal('voice-room.presence.user.left'),
    /** The reasons "removed" and "blocked" mean that the user was put out. */
    payload: z.object({ userId: nonEmptyTextSchema, reason: z.string().nullish() }),
  }),
  z.object({
    ...event,
    stream: z.literal('chat'),
    type: voiceRoomChatEventTypeSchema,
    payload: z.looseObject({}),
  }),
  voiceRoomGiftEventSchema,
  z.object({
    ...event,
    stream: z.literal('reaction'),
    type: voiceRoomReactionEventTypeSchema,
    payload: z.object({
      senderUserId: nonEmptyTextSchema,
      senderName: z.string(),
      senderAvatarUrl: z.string().nullish(),
      count: countSchema,
    }),
  }),
]);
export type VoiceRoomRealtimeEvent = z.infer<typeof voiceRoomRealtimeEventSchema>;

/** More go out as several commands. */
export const VOICE_ROOM_LIKES_PER_COMMAND = 100;
/**
 * Zero is refused as well as anything over the limit: 250 likes would need three commands, such as
 * 100, 100 and 50.
 */
export const voiceRoomLikesCountSchema = z.int().min(1).max(VOICE_ROOM_LIKES_PER_COMMAND);

const command = { stream: z.literal('command'), commandId: nonEmptyTextSchema, roomId: voiceRoomIdSchema };

/**
 * Leaving and clearing the chat carry no data, yet their `payload` must still be sent as an
 * object. A heartbeat must name a caption language each time.
 */
export const voiceRoomClientCommandSchema = z.discriminatedUnion('type', [
  z.object({
    ...command,
    type: z.literal('voice-room.command.likes'),
    payload: z.object({ count: voiceRoomLikesCountSchema }),
  }),
  z.object({ ...command, type: z.literal('voice-room.command.leave'), payload: z.object({}) }),
  z.object({ ...command, type: z.literal('voice-room.command.chat.clear'), payload: z.object({}) }),
  z.object({
    ...command,
    type: z.literal('voice-room.command.heartbeat'),
    payload: z.object({ captionLanguage: liveCaptionLanguageSchema }),
  }),
]);
export type VoiceRoomClientCommand = z.infer<typeof voiceRoomClientCommandSchema>;
