/*
 * Defines what the voice room requests accept and what they answer, built on the room, snapshot
 * and envelope schemas. Answers that let a user into a room or onto a seat use the join envelope,
 * while changes to a seat or to the chat's visibility answer with a plain snapshot. Several names
 * are aliases of one schema object, so editing one changes the others. Some bodies are strict and
 * refuse unknown keys; plain objects drop them instead.
 */
import { z } from 'zod';
import { countSchema, trimmedText } from '../common';
import { liveCaptionLanguageSchema } from '../live-caption';
import { earningsAmountSchema } from '../user-earnings';
import { voiceRoomIdSchema, voiceRoomPasswordSchema } from './access';
import { voiceRoomChatAccessSchema, voiceRoomJoinEnvelopeSchema } from './envelope';
import {
  VOICE_ROOM_TITLE_MAX_LENGTH,
  voiceRoomAccessTypeSchema,
  voiceRoomAudiencePreviewMemberSchema,
  voiceRoomCategorySchema,
  voiceRoomMediaModeSchema,
  voiceRoomSnapshotSchema,
} from './room';

/**
 * Bounds both the query by ids and its answer. The ids are counted after splitting, trimming and
 * dropping blanks, so ' a , ,b' counts as two, while a text of nothing but commas leaves none and
 * is refused.
 */
const BY_IDS_LIMIT = 50;
const captionLanguage = liveCaptionLanguageSchema;

/**
 * The password rule spans two fields, so it sits on the object and reports its issue at
 * `password`. It only bites when `accessType` is 'private': a request without an access type
 * passes without a password, and a public room that sends one passes too.
 */
export const createVoiceRoomRequestSchema = z
  .object({
    title: trimmedText(1, VOICE_ROOM_TITLE_MAX_LENGTH),
    category: voiceRoomCategorySchema,
    coverUrl: z.string().nullable(),
    mediaMode: voiceRoomMediaModeSchema,
    accessType: voiceRoomAccessTypeSchema.optional(),
    password: voiceRoomPasswordSchema.optional(),
    captionLanguage,
  })
  .refine(({ accessType, password }) => accessType !== 'private' || password !== undefined, {
    path: ['password'],
    message: 'Private rooms need a password',
  });
export type CreateVoiceRoomRequest = z.infer<typeof createVoiceRoomRequestSchema>;
export const createVoiceRoomResponseSchema = voiceRoomJoinEnvelopeSchema;

/**
 * The password is optional because the schema can't know whether the room is private; if one is
 * given, it must still be well formed.
 */
export const joinVoiceRoomRequestSchema = z.object({
  captionLanguage,
  password: voiceRoomPasswordSchema.optional(),
});
export type JoinVoiceRoomRequest = z.infer<typeof joinVoiceRoomRequestSchema>;
export const joinVoiceRoomResponseSchema = voiceRoomJoinEnvelopeSchema;
/**
 * The same object as the join schema, so entering and joining can't drift apart.
 */
export const enterVoiceRoomRequestSchema = joinVoiceRoomRequestSchema;
export const enterVoiceRoomResponseSchema = voiceRoomJoinEnvelopeSchema;

export const reopenVoiceRoomRequestSchema = z.object({ captionLanguage });
export const reopenVoiceRoomResponseSchema = voiceRoomJoinEnvelopeSchema;
/**
 * Taking a seat needs only the caption language, as reopening does; the seat's index isn't part of
 * this body.
 */
export const takeVoiceRoomSeatRequestSchema = reopenVoiceRoomRequestSchema;
export const manageVoiceRoomSeatResponseSchema = voiceRoomJoinEnvelopeSchema;

/**
 * Has no default, so an absent body is refused and the client must send an empty object.
 */
export const leaveVoiceRoomRequestSchema = z.strictObject({});
/**
 * `left` can only be true, so a failure to leave has no form in this answer.
 */
export const leaveVoiceRoomResponseSchema = z.strictObject({
  left: z.literal(true),
  roomId: voiceRoomIdSchema,
});
export type LeaveVoiceRoomResponse = z.infer<typeof leaveVoiceRoomResponseSchema>;

/**
 * The default turns an absent body into an empty object. It covers undefined only: null is still
 * refused, as is any key.
 */
export const joinVoiceRoomChatRequestSchema = z.strictObject({}).default({});
export const joinVoiceRoomChatResponseSchema = voiceRoomChatAccessSchema;

export const closeVoiceRoomRequestSchema = joinVoiceRoomChatRequestSchema;
export const voiceRoomEndedSummarySchema = z.object({
  giftCount: countSchema,
  /** What the host earned by them. */
  benefitAmount: earningsAmountSchema,
});
export type VoiceRoomEndedSummary = z.infer<typeof voiceRoomEndedSummarySchema>;
/**
 * Keeps the snapshot's fields at the top level and puts the summary beside them, so the result
 * also parses as a snapshot.
 */
export const closeVoiceRoomResponseSchema = voiceRoomSnapshotSchema.extend({
  endedSummary: voiceRoomEndedSummarySchema,
});
export type CloseVoiceRoomResponse = z.infer<typeof closeVoiceRoomResponseSchema>;

export const getVoiceRoomResponseSchema = voiceRoomSnapshotSchema;

/**
 * Both paging fields are required; the last page may send a null cursor but can't leave it out.
 */
export const listVoiceRoomsResponseSchema = z.object({
  rooms: z.array(voiceRoomSnapshotSchema),
  nextCursor: z.string().nullable(),
  hasMore: z.boolean(),
});
export type VoiceRoomListPage = z.infer<typeof listVoiceRoomsResponseSchema>;

/** Takes a list, or one text with commas. */
export const voiceRoomByIdsQuerySchema = z.object({
  ids: z
    .union([z.string().transform((ids) => ids.split(',')), z.array(z.string())])
    .transform((ids) => ids.map((id) => id.trim()).filter(Boolean))
    .pipe(z.array(voiceRoomIdSchema).min(1).max(BY_IDS_LIMIT)),
});
export const voiceRoomByIdsResponseSchema = z.object({
  rooms: z.array(voiceRoomSnapshotSchema).max(BY_IDS_LIMIT),
});
export type VoiceRoomByIdsResponse = z.infer<typeof voiceRoomByIdsResponseSchema>;

export const voiceRoomAudiencePreviewResponseSchema = z.object({
  viewers: z.array(voiceRoomAudiencePreviewMemberSchema),
});
export type VoiceRoomAudiencePreviewResponse = z.infer<typeof voiceRoomAudiencePreviewResponseSchema>;

/** Without a target, the user leaves their own seat. */
export const leaveVoiceRoomSeatRequestSchema = z
  .object({ targetUserId: trimmedText().optional() })
  .default({});
export const leaveVoiceRoomSeatResponseSchema = voiceRoomSnapshotSchema;

/**
 * Carries the wanted state, not a toggle, and has no default: an empty body is refused.
 */
export const muteVoiceRoomSeatRequestSchema = z.object({ muted: z.boolean() });
export const muteVoiceRoomSeatResponseSchema = voiceRoomSnapshotSchema;

export const lockVoiceRoomSeatRequestSchema = z.object({ locked: z.boolean() });
export const lockVoiceRoomSeatResponseSchema = voiceRoomSnapshotSchema;

export const setVoiceRoomChatVisibilityRequestSchema = z.object({ hidden: z.boolean() });
export const setVoiceRoomChatVisibilityResponseSchema = voiceRoomSnapshotSchema;

/**
 * Here the password is required, unlike in joining, and no other key may come with it.
 */
export const verifyVoiceRoomAccessRequestSchema = z.strictObject({ password: voiceRoomPasswordSchema });
/** The status alone says that the password is right. */
export const verifyVoiceRoomAccessResponseSchema = z.looseObject({});

/** Nothing reads it. */
export const videoRoomPreviewConfigResponseSchema = z.looseObject({});
