/*
 * Defines the data of a two-person call session: who takes part, how captions stand, what a client
 * needs to enter the media room, and the body of each request and response. Small schemas build up
 * into the session, and the envelope wraps the session with credentials and the other person's
 * profile. Many endpoint names are aliases of one schema object, so an edit to the session or the
 * envelope changes several endpoints at once. The invitation module builds on these exports.
 */
import { z } from 'zod';
import { consultationEndResponseSchema } from '../billing';
import {
  countSchema,
  nonEmptyTextSchema,
  positiveIntSchema,
  trimmedText,
  utcDateTimeSchema,
} from '../common';
import {
  liveCaptionLanguageSchema,
  liveCaptionSpeakerSchema,
  liveCaptionTaskStatusSchema,
  mapLocaleToLiveCaptionLanguage,
} from '../live-caption';
import { liveStreamingSessionResponseSchema } from '../live-streaming';
import { userMeLanguageSchema } from '../profile';

export const realtimeCallSessionIdSchema = nonEmptyTextSchema;

/**
 * Coarser than the consultation phase below. Both have an 'ended' value, yet no schema here makes
 * the two agree.
 */
export const realtimeCallSessionStatusSchema = z.enum(['pending', 'active', 'ended']);
export type RealtimeCallSessionStatus = z.infer<typeof realtimeCallSessionStatusSchema>;

export const realtimeCallConsultationPhaseSchema = z.enum([
  'awaiting_connection',
  'free_active',
  'continuation_decision',
  'paid_active',
  'ended',
]);
export type RealtimeCallConsultationPhase = z.infer<typeof realtimeCallConsultationPhaseSchema>;

export const realtimeCallCaptionLanguageSchema = liveCaptionLanguageSchema;
export type RealtimeCallCaptionLanguage = z.infer<typeof realtimeCallCaptionLanguageSchema>;

export const realtimeCallCaptionStatusSchema = liveCaptionTaskStatusSchema;
export type RealtimeCallCaptionStatus = z.infer<typeof realtimeCallCaptionStatusSchema>;

/**
 * Missing and null locales are passed on as they are, so the fallback language is decided by the
 * live caption mapper.
 */
export const mapLocaleToRealtimeCallCaptionLanguage = (locale?: string | null): RealtimeCallCaptionLanguage =>
  mapLocaleToLiveCaptionLanguage(locale);

/**
 * Joining the session and entering the media room are separate moments: joinedAt must be a time,
 * while roomEnteredAt may be null. An rtcUid of 0 is refused.
 */
export const realtimeCallParticipantSchema = z.object({
  userId: nonEmptyTextSchema,
  rtcUid: positiveIntSchema,
  /** The name by which the media room's events know them. */
  rtcUserId: nonEmptyTextSchema,
  joinedAt: utcDateTimeSchema,
  lastSeenAt: utcDateTimeSchema,
  roomEnteredAt: utcDateTimeSchema.nullable(),
  captionLanguage: realtimeCallCaptionLanguageSchema,
  captionLanguageCode: realtimeCallCaptionLanguageSchema.optional(),
});
export type RealtimeCallParticipant = z.infer<typeof realtimeCallParticipantSchema>;

/**
 * One language for each of the two speakers at most. An empty list passes, and so does the same
 * language twice.
 */
const spokenLanguagesSchema = z.array(realtimeCallCaptionLanguageSchema).max(2);

/**
 * A missing enabled is read as true, so parsed captions carry a boolean in all cases. The
 * streamUid key must be present, either null or above 0.
 */
export const realtimeCallSessionCaptionsSchema = z.object({
  enabled: z.boolean().default(true),
  status: realtimeCallCaptionStatusSchema,
  /** Never falls. */
  revision: countSchema,
  sourceLanguages: spokenLanguagesSchema,
  sourceLanguageCodes: spokenLanguagesSchema.optional(),
  streamUid: positiveIntSchema.nullable(),
  speakers: z.array(liveCaptionSpeakerSchema).max(2).optional(),
});
export type RealtimeCallSessionCaptions = z.infer<typeof realtimeCallSessionCaptionsSchema>;

/** Of a newcomer's free call only. */
export const realtimeCallConsultationSchema = z.object({
  programType: z.literal('newcomer_benefit'),
  phase: realtimeCallConsultationPhaseSchema,
  freeStartedAt: utcDateTimeSchema.nullable(),
  freeEndsAt: utcDateTimeSchema.nullable(),
  decisionWindowSeconds: positiveIntSchema.optional(),
  decisionEndsAt: utcDateTimeSchema.nullable(),
  paidStartedAt: utcDateTimeSchema.nullable(),
});
export type RealtimeCallConsultation = z.infer<typeof realtimeCallConsultationSchema>;

/**
 * At most two participants, and an empty list passes too. The consultation is left out, not null,
 * when the call has none, and serverNow may be missing, so a countdown needs a fallback clock.
 */
export const realtimeCallSessionSchema = z.object({
  sessionId: realtimeCallSessionIdSchema,
  serverNow: utcDateTimeSchema.optional(),
  channelName: nonEmptyTextSchema,
  status: realtimeCallSessionStatusSchema,
  captions: realtimeCallSessionCaptionsSchema,
  participants: z.array(realtimeCallParticipantSchema).max(2),
  consultation: realtimeCallConsultationSchema.optional(),
});
export type RealtimeCallSession = z.infer<typeof realtimeCallSessionSchema>;

/**
 * The nullable fields must still be sent. For a person without a picture avatarUrl is null, since
 * an empty string is not a URL and would be refused.
 */
export const realtimeCallCounterpartSchema = z.object({
  userId: nonEmptyTextSchema,
  userIdDisplay: trimmedText().nullable(),
  name: trimmedText(),
  avatarUrl: z.url().nullable(),
  language: userMeLanguageSchema.nullable(),
});
export type RealtimeCallCounterpart = z.infer<typeof realtimeCallCounterpartSchema>;

/**
 * A plain set of fields, not a schema, so that it can be spread into the envelope, the token
 * refresh and the chat sign-in. The lifetime is a number of seconds, not a point in time, so a
 * client has to count from when it got the answer.
 */
const signIn = {
  provider: z.literal('tencent'),
  credentials: liveStreamingSessionResponseSchema,
  expiresInSeconds: positiveIntSchema,
};

/** What a participant needs to enter the media room. */
export const realtimeCallSessionEnvelopeSchema = z.object({
  ...signIn,
  counterpart: realtimeCallCounterpartSchema.nullable(),
  selfRtcUid: positiveIntSchema,
  session: realtimeCallSessionSchema,
});
export type RealtimeCallSessionEnvelope = z.infer<typeof realtimeCallSessionEnvelopeSchema>;

/**
 * Strict, unlike the envelope and the chat sign-in: these drop unknown keys, while a refresh with
 * one key too many fails to parse. Adding a field to signIn therefore affects parsers that still
 * have the old shape.
 */
export const refreshRealtimeCallRtcTokenResponseSchema = z.strictObject(signIn);
export type RefreshRealtimeCallRtcTokenResponse = z.infer<typeof refreshRealtimeCallRtcTokenResponseSchema>;

export const createRealtimeCallChatAuthResponseSchema = z.object({
  ...signIn,
  canSend: z.boolean(),
  conversationId: trimmedText(),
  conversationType: z.literal('group'),
  chatUserId: nonEmptyTextSchema,
});
export type CreateRealtimeCallChatAuthResponse = z.infer<typeof createRealtimeCallChatAuthResponseSchema>;

export const listRealtimeCallSessionsResponseSchema = z.object({
  sessions: z.array(realtimeCallSessionSchema),
});

/**
 * From here on the names are aliases. Create and join hand out credentials with the session,
 * whereas entering, reading, heartbeat and caption updates return the bare session.
 */
export const createRealtimeCallSessionResponseSchema = realtimeCallSessionEnvelopeSchema;
export const joinRealtimeCallSessionResponseSchema = realtimeCallSessionEnvelopeSchema;
export const enterRealtimeCallRoomResponseSchema = realtimeCallSessionSchema;
export const getRealtimeCallSessionResponseSchema = realtimeCallSessionSchema;
export const heartbeatRealtimeCallSessionResponseSchema = realtimeCallSessionSchema;
export const updateRealtimeCallSessionCaptionsResponseSchema = realtimeCallSessionSchema;
/**
 * Ending a call and reading its summary share the billing module's shape, so the result is a
 * settlement and not a session.
 */
export const endRealtimeCallSessionResponseSchema = consultationEndResponseSchema;
export const getRealtimeCallSessionSummaryResponseSchema = consultationEndResponseSchema;

/**
 * The default turns a missing body into {}, so callers may send nothing. It covers undefined
 * alone: a null body is still refused.
 */
export const createRealtimeCallSessionRequestSchema = z
  .object({ captionLanguage: realtimeCallCaptionLanguageSchema.optional() })
  .default({});
export type CreateRealtimeCallSessionRequest = z.infer<typeof createRealtimeCallSessionRequestSchema>;

export const joinRealtimeCallSessionRequestSchema = createRealtimeCallSessionRequestSchema;

/**
 * Here enabled has no default, unlike in the session's captions. A request that only changes the
 * language must repeat the current setting.
 */
export const updateRealtimeCallSessionCaptionsRequestSchema = z.object({
  enabled: z.boolean(),
  captionLanguage: realtimeCallCaptionLanguageSchema.optional(),
});
export type UpdateRealtimeCallSessionCaptionsRequest = z.infer<
  typeof updateRealtimeCallSessionCaptionsRequestSchema
>;

/**
 * Accepts undefined and nothing else, so even {} or null as a body is refused.
 */
const noBodySchema = z.undefined();
export const enterRealtimeCallRoomRequestSchema = noBodySchema;
export const endRealtimeCallSessionRequestSchema = noBodySchema;
export const getRealtimeCallSessionSummaryRequestSchema = noBodySchema;
export const heartbeatRealtimeCallSessionRequestSchema = noBodySchema;
export const refreshRealtimeCallRtcTokenRequestSchema = noBodySchema;
export const createRealtimeCallChatAuthRequestSchema = noBodySchema;
export const getRealtimeCallSessionRequestSchema = noBodySchema;
export const listRealtimeCallSessionsRequestSchema = noBodySchema;
