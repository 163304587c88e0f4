/*
 * Narrows the general live room schemas to what the desktop client may send and receive, and adds
 * shapes of its own for bootstrap, co-hosts and captions. Most room requests and answers are
 * derived by extending the general schema, so a change there reaches the desktop too. Commands
 * carry the ownerEpoch handed out in an earlier answer. The start request is built with
 * safeExtend, which keeps the checks of its base while fixing the mode and the access type.
 */
import { z } from 'zod';
import {
  countSchema,
  nonEmptyTextSchema,
  positiveIntSchema,
  trimmedText,
  utcDateTimeSchema,
} from '../../common';
import { liveCaptionLanguageSchema } from '../../live-caption/language';
import { tencentLiveCaptionSegmentSchema } from '../../live-caption/message';
import { createUploadCredentialResponseSchema } from '../../upload';
import {
  liveRoomEndRequestSchema,
  liveRoomHeartbeatRequestSchema,
  liveRoomHeartbeatResponseSchema,
  liveRoomOperationResponseSchema,
  liveRoomStartConfirmationRequestSchema,
  liveRoomStartIntentRequestSchema,
  liveRoomStartIntentResponseSchema,
} from '../hosting';
import { liveIdSchema, liveTextIdSchema, liveUntrimmedIdSchema } from '../ids';
import { liveRoomMemberRemovalResponseSchema } from '../management';
import { liveRoomMessageBatchSchema, liveRoomMessageVisibilityRequestSchema } from '../messages';
import {
  liveRoomSessionFields,
  liveRoomSnapshotSchema,
  liveRoomSourceClientSchema,
  liveRoomStatusSchema,
} from '../room';
import { liveStreamingSessionResponseSchema } from '../session';
import { liveRoomStatisticsEventRequestSchema } from '../statistics-events';

/** The server counts the owners of a room. Every command of the desktop client names the one it was given. */
const ownerEpoch = positiveIntSchema;
/**
 * Goes into answers. Requests take ownerEpoch alone, because a strict request would refuse
 * sourceClient as an unknown key.
 */
const owned = { sourceClient: z.literal('desktop'), ownerEpoch };

/**
 * A Set drops equal values: ['a', 'a'] leaves one of two and fails. An empty list passes.
 */
const isWithoutRepeats = (values: string[]) => new Set(values).size === values.length;

export const desktopLiveErrorCodeSchema = z.enum(['DESKTOP_LIVE_DISABLED', 'DESKTOP_LIVE_UNAVAILABLE']);
export const desktopLiveErrorResponseSchema = z.strictObject({
  statusCode: z.int(),
  code: desktopLiveErrorCodeSchema,
  message: z.string(),
});

/**
 * The largest file is 5,242,880 bytes, that size included. An empty file is refused.
 */
export const desktopLiveCoverUploadRequestSchema = z.strictObject({
  fileName: trimmedText(1, 255),
  contentType: z.enum(['image/png', 'image/jpeg', 'image/webp']),
  contentLength: positiveIntSchema.max(5 * 1024 * 1024),
});
export const desktopLiveCoverUploadResponseSchema = createUploadCredentialResponseSchema;

/** Public video rooms only. */
export const desktopLiveStartIntentRequestSchema = liveRoomStartIntentRequestSchema.safeExtend({
  mediaMode: z.literal('video'),
  accessType: z.literal('public'),
  password: z.never().optional(),
});
export const desktopLiveStartIntentResponseSchema = liveRoomStartIntentResponseSchema.extend(owned);
/**
 * Extending keeps the way the base treats unknown keys, so an extra field in a snapshot is dropped
 * here as well.
 */
export const desktopLiveSnapshotSchema = liveRoomSnapshotSchema.extend(owned);
export const desktopLiveOperationResponseSchema = liveRoomOperationResponseSchema.extend(owned);
export const desktopLiveStartConfirmationRequestSchema = liveRoomStartConfirmationRequestSchema.extend({
  ownerEpoch,
});
export const desktopLiveHeartbeatRequestSchema = liveRoomHeartbeatRequestSchema.extend({ ownerEpoch });
export const desktopLiveHeartbeatResponseSchema = liveRoomHeartbeatResponseSchema.extend(owned);
export const desktopLiveEndRequestSchema = liveRoomEndRequestSchema.extend({ ownerEpoch });
export const desktopLiveMessageBatchSchema = liveRoomMessageBatchSchema.extend({ ownerEpoch });
/**
 * Desktop rooms are public and need no password. As the schema stays strict, a request that still
 * sends one is refused.
 */
export const desktopLiveMessageVisibilityRequestSchema = liveRoomMessageVisibilityRequestSchema
  .omit({ password: true })
  .extend({ ownerEpoch });
export const desktopLiveStatisticsEventRequestSchema = liveRoomStatisticsEventRequestSchema.extend({
  ownerEpoch,
});

export const desktopLiveSdkSessionRequestSchema = z.strictObject({ ...liveRoomSessionFields, ownerEpoch });
export const desktopLiveSdkSessionResponseSchema = liveStreamingSessionResponseSchema.extend({
  ...liveRoomSessionFields,
  ...owned,
});

/**
 * The room may belong to another client, so sourceClient is not fixed to "desktop" here.
 * ownerEpoch has to be present but may be null, and a caller must check for that before sending a
 * command.
 */
export const desktopLiveActiveRoomSchema = z.strictObject({
  roomId: liveIdSchema,
  sessionId: liveIdSchema,
  status: liveRoomStatusSchema,
  sourceClient: liveRoomSourceClientSchema,
  ownedByCurrentSession: z.boolean(),
  ownerEpoch: ownerEpoch.nullable(),
});

/**
 * The name may be empty and the avatar is any text or null. Neither is checked as an address or
 * for length.
 */
export const desktopAuthUserSchema = z.strictObject({
  id: nonEmptyTextSchema,
  name: z.string(),
  avatarUrl: z.string().nullable(),
});

/**
 * activeRoom must be in the answer even when there is none; it is null then.
 */
export const desktopLiveBootstrapResponseSchema = z.strictObject({
  user: desktopAuthUserSchema,
  available: z.boolean(),
  canBroadcast: z.boolean(),
  activeRoom: desktopLiveActiveRoomSchema.nullable(),
});

/**
 * An id with blanks around it is refused instead of trimmed, so what passes is exactly what was
 * sent.
 */
export const desktopLiveCohostCandidateSchema = z.strictObject({
  roomId: liveUntrimmedIdSchema,
  sessionId: liveUntrimmedIdSchema,
  providerRoomId: liveUntrimmedIdSchema,
  providerUserId: liveUntrimmedIdSchema,
  targetSourceClient: liveRoomSourceClientSchema.optional(),
  host: desktopAuthUserSchema,
});
export const desktopLiveCohostRosterSchema = z.strictObject({
  expiresAt: utcDateTimeSchema,
  items: z.array(desktopLiveCohostCandidateSchema).max(50),
});
export const desktopLiveCohostAdmissionRequestSchema = z.strictObject({
  providerRoomId: liveUntrimmedIdSchema,
});
/**
 * Holds a single candidate in the same form as the roster, with a deadline of its own.
 */
export const desktopLiveCohostAdmissionResponseSchema = z.strictObject({
  expiresAt: utcDateTimeSchema,
  candidate: desktopLiveCohostCandidateSchema,
});

/**
 * Unlike the general removal request this one has no idempotencyKey, and being strict it refuses
 * one.
 */
export const desktopLiveMemberRemovalRequestSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  ownerEpoch,
  targetProviderUserId: liveTextIdSchema,
});
export const desktopLiveMemberRemovalResponseSchema = liveRoomMemberRemovalResponseSchema;

export const desktopLiveCaptionPollRequestSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  ownerEpoch,
});

/**
 * Both lists may be empty. At their limits, nine speakers with eight languages make 72 pairs, the
 * same number as the cap on translation bindings below.
 */
export const desktopLiveCaptionSettingsRequestSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  ownerEpoch,
  requestSequence: positiveIntSchema,
  enabled: z.boolean(),
  sourceLanguage: liveCaptionLanguageSchema,
  targetLanguages: z.array(liveCaptionLanguageSchema).max(8).refine(isWithoutRepeats),
  speakerUserIds: z.array(liveTextIdSchema).max(9).refine(isWithoutRepeats),
});

export const desktopLiveCaptionErrorCodeSchema = z.enum([
  'DESKTOP_CAPTION_UNAVAILABLE',
  'DESKTOP_CAPTION_PROVIDER_FAILED',
  'DESKTOP_CAPTION_SPEAKER_NOT_ALLOWED',
]);

const robotTask = { taskId: liveTextIdSchema, robotUserId: liveTextIdSchema };
/**
 * The short form has the first two ids alone. Both forms are strict, so a binding with a speaker
 * but no primaryTaskId matches neither. Nine short bindings pass; ten pass only if every one of
 * them has the full form.
 */
const fullBindingSchema = z.strictObject({
  ...robotTask,
  speakerUserId: liveTextIdSchema,
  primaryTaskId: liveTextIdSchema,
  targetLanguage: liveCaptionLanguageSchema.optional(),
});

/** Beyond nine, one for each speaker, it takes the full form to tell whose translation a task is. */
const bindingsSchema = z
  .array(z.union([fullBindingSchema, z.strictObject(robotTask)]))
  .max(72)
  .refine((bindings) => bindings.length <= 9 || bindings.every((binding) => 'primaryTaskId' in binding));

/**
 * The bindings are optional, and an absent list differs from an empty one. errorCode is not tied
 * to the phase "error" by this schema.
 */
export const desktopLiveCaptionStateSchema = z.strictObject({
  enabled: z.boolean(),
  revision: countSchema,
  phase: z.enum(['disabled', 'starting', 'active', 'error']),
  segments: z.array(tencentLiveCaptionSegmentSchema).max(100),
  translationBindings: bindingsSchema.optional(),
  errorCode: desktopLiveCaptionErrorCodeSchema.optional(),
});
