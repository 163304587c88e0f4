/*
 * Defines the room, its seats and the snapshot that joins them, on which the requests, envelope
 * and realtime schemas build. A seat is checked twice over: first each field by itself, then the
 * fields against each other, so that an empty seat can't keep traces of a user. The snapshot adds
 * counts and a version to the room and its full list of seats.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, utcDateTimeSchema } from '../common';
import { liveCaptionRoomStateSchema } from '../live-caption';
import { voiceRoomIdSchema } from './access';

/**
 * Sets both the length of the seat list and the highest index: ten seats have the indexes 0 to 9,
 * so index 10 is refused.
 */
export const VOICE_ROOM_SEAT_COUNT = 10;
export const VOICE_ROOM_TITLE_MAX_LENGTH = 40;
export const VOICE_ROOM_AUDIENCE_PREVIEW_LIMIT = 3;

/** What a room may be created under; a list may name others. */
export const voiceRoomCategorySchema = z.enum(['love', 'mood', 'fortune', 'chill', 'voiceChat', 'life']);
export type VoiceRoomCategory = z.infer<typeof voiceRoomCategorySchema>;

export const voiceRoomMediaModeSchema = z.enum(['voice', 'video']);
export type VoiceRoomMediaMode = z.infer<typeof voiceRoomMediaModeSchema>;

export const voiceRoomAccessTypeSchema = z.enum(['public', 'private']);
export type VoiceRoomAccessType = z.infer<typeof voiceRoomAccessTypeSchema>;

export const voiceRoomStatusSchema = z.enum(['open', 'closed']);

/** A reopened room keeps its id: `createdAt` and `channelName` tell one opening from the next. */
export const voiceRoomSchema = z.object({
  roomId: voiceRoomIdSchema,
  status: voiceRoomStatusSchema,
  hostUserId: nonEmptyTextSchema,
  title: z.string(),
  category: nonEmptyTextSchema,
  /** Absent means voice. */
  mediaMode: voiceRoomMediaModeSchema.optional(),
  accessType: voiceRoomAccessTypeSchema,
  coverUrl: z.string().nullable(),
  channelName: nonEmptyTextSchema,
  chatHidden: z.boolean().default(false),
  createdAt: utcDateTimeSchema,
  /** Of a closed room, when it was closed. */
  updatedAt: utcDateTimeSchema,
});
export type VoiceRoom = z.infer<typeof voiceRoomSchema>;

/**
 * Says until when the seat is held. The avatar may be null or absent, so a reservation with
 * nothing but `expiresAt` is valid.
 */
export const voiceRoomSeatReservationSchema = z.object({
  expiresAt: utcDateTimeSchema,
  /** Of the invited user. */
  avatarUrl: z.string().nullish(),
});
export type VoiceRoomSeatReservation = z.infer<typeof voiceRoomSeatReservationSchema>;

/**
 * The check across fields adds issues instead of stopping at the first, so one bad seat can report
 * several, in the order of the checks below.
 */
export const voiceRoomSeatSchema = z
  .object({
    seatIndex: z
      .int()
      .min(0)
      .max(VOICE_ROOM_SEAT_COUNT - 1),
    userId: nonEmptyTextSchema.nullable(),
    rtcUid: z.int().nullable(),
    displayName: z.string().nullable(),
    avatarUrl: z.string().nullable(),
    muted: z.boolean(),
    /** Muted by the host: its user can't switch the microphone on. */
    hostMuted: z.boolean(),
    locked: z.boolean(),
    /** Held for an invited user. */
    reservation: voiceRoomSeatReservationSchema.nullish(),
  })
  .superRefine((seat, context) => {
    const refuse = (field: keyof typeof seat, message: string) =>
      context.addIssue({ code: 'custom', path: [field], message });
    // Needs both ids, so a seat with only one of them goes on to the rules for empty seats. With
    // `userId` 'u1', no `rtcUid` and the name 'Mali', it gets an issue for `rtcUid` and another
    // for `displayName`.
    const isOccupied = seat.userId !== null && seat.rtcUid !== null;
    if ((seat.userId === null) !== (seat.rtcUid === null)) {
      refuse('rtcUid', 'userId and rtcUid must both be present or both be null');
    }
    // An occupied seat needs a name, but its avatar may be null.
    if (isOccupied) {
      if (seat.displayName === null) refuse('displayName', 'occupied seats must include displayName');
      if (seat.reservation) refuse('reservation', 'occupied seats must not include a reservation');
    } else {
      // An empty seat may still be locked, muted or reserved; only what belongs to a user must be
      // gone.
      if (seat.displayName !== null) refuse('displayName', 'empty seats must not include displayName');
      if (seat.avatarUrl !== null) refuse('avatarUrl', 'empty seats must not include avatarUrl');
      if (seat.hostMuted) refuse('hostMuted', 'empty seats must not be hostMuted');
    }
    // Stands outside both branches, so it holds for empty seats too: one with `hostMuted` true and
    // `muted` false gets an issue for each field.
    if (seat.hostMuted && !seat.muted) refuse('muted', 'host-muted seats must also be muted');
  });
export type VoiceRoomSeat = z.infer<typeof voiceRoomSeatSchema>;

/**
 * Free seats are listed as well, so the length never varies and a list of nine is refused. The
 * list's order isn't checked here: `seatIndex` is what names a seat.
 */
export const voiceRoomSeatsSchema = z.array(voiceRoomSeatSchema).length(VOICE_ROOM_SEAT_COUNT);

/**
 * `stateVersion` is the number that a delta's `prevVersion` refers to. The optional fields may be
 * missing without the snapshot being refused, so a reader has to handle their absence.
 */
export const voiceRoomSnapshotSchema = z.object({
  room: voiceRoomSchema,
  seats: voiceRoomSeatsSchema,
  /** People in the room now. */
  audienceCount: countSchema,
  /** What to show in its place. */
  displayAudienceCount: countSchema.optional(),
  /** People who came during this opening. */
  totalEnteredCount: countSchema.optional(),
  hotScore: countSchema,
  totalLikes: countSchema.optional(),
  stateVersion: z.int(),
  serverTime: utcDateTimeSchema,
  captions: liveCaptionRoomStateSchema.optional(),
});
export type VoiceRoomSnapshot = z.infer<typeof voiceRoomSnapshotSchema>;

export const voiceRoomAudiencePreviewMemberSchema = z.object({
  userId: nonEmptyTextSchema,
  displayName: z.string(),
  avatarUrl: z.string().nullable(),
});
export type VoiceRoomAudiencePreviewMember = z.infer<typeof voiceRoomAudiencePreviewMemberSchema>;
