/*
 * Zod schemas for managing robot comments room by room and for reporting how they run. An
 * operator's policy request and the stored policy are built from the same field set. The request
 * adds the revision its sender expects, while the stored form adds its own revision, an update
 * time and an optional runtime. The room management view then joins a room with its policy, the
 * robots that may be picked and a more detailed runtime. The session request and state schemas
 * describe a client-driven exchange for shared transcription, whose captions come back as
 * segments.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../../common';
import { liveCaptionLanguageSchema } from '../../live-caption/language';
import { tencentLiveCaptionSegmentSchema } from '../../live-caption/message';
import { liveTextIdSchema as id } from '../ids';
import { liveInteractionV2ErrorCodeSchema } from '../interaction';
import { liveRoomMediaModeSchema } from '../room';
import { liveRobotAssignmentSchema, liveRobotUserSummarySchema } from './robots';

// How the comments of robots are managed, and the way they were written before the collector.

export const liveInteractionErrorCodeSchema = z.enum([
  'INTERACTION_UNAVAILABLE',
  'INTERACTION_NOT_HOST',
  'INTERACTION_SESSION_STALE',
  'INTERACTION_REVISION_CONFLICT',
  'INTERACTION_NOT_ALLOWED',
  'INTERACTION_ACCOUNT_UNAVAILABLE',
  'INTERACTION_CAPABILITY_REQUIRED',
  'INTERACTION_OWNER_CONFLICT',
]);

export const liveInteractionRoomTypeSchema = z.enum(['live', 'voice']);

export const liveInteractionCapabilitiesSchema = z.strictObject({ sharedTranscription: z.boolean() });

export const liveInteractionSpeakerSchema = z.strictObject({
  userId: id,
  name: trimmedText(1, 100),
  microphoneOpen: z.boolean(),
});

/**
 * A strict object, so an unknown key makes the whole request fail. robotEnabled has no default:
 * when it is left out it stays undefined, which a reader must tell apart from false.
 */
export const liveInteractionSessionRequestSchema = z.strictObject({
  capability: z.literal('shared-transcription-v1'),
  sessionId: id,
  clientId: id,
  requestSequence: positiveIntSchema,
  sourceLanguage: liveCaptionLanguageSchema,
  captionsEnabled: z.boolean(),
  targetLanguages: z.array(liveCaptionLanguageSchema).max(8),
  speakers: z.array(liveInteractionSpeakerSchema).max(10),
  robotEnabled: z.boolean().optional(),
});

/**
 * Shared by the session state and a policy's runtime. The room management view lists its own
 * phases, so a value added here doesn't reach it.
 */
const phaseSchema = z.enum(['off', 'starting', 'running', 'paused', 'error', 'stopping']);

export const liveInteractionStateSchema = z.strictObject({
  roomId: id,
  sessionId: id,
  mode: z.enum(['legacy_client', 'server_shared']),
  allowed: z.boolean(),
  robotEnabled: z.boolean(),
  phase: phaseSchema,
  controlEpoch: countSchema,
  requestSequence: countSchema,
  errorCode: liveInteractionErrorCodeSchema.optional(),
  segments: z.array(tencentLiveCaptionSegmentSchema).max(100),
});

/**
 * Kept without a default so that each user can decide. A policy request that omits it gets 45,
 * while a stored policy without it is refused. In both, 14 fails and 15 passes.
 */
const minIntervalSeconds = z.int().min(15).max(3600);

/**
 * Spread into both the request and the stored policy. Both are strict, so a field added here is
 * accepted by the two at once, and one added to just one of them is refused by the other.
 */
const policyFields = {
  assignmentId: id.optional(),
  sessionId: id.optional(),
  sourceLanguage: liveCaptionLanguageSchema.optional(),
  roomType: liveInteractionRoomTypeSchema,
  roomId: id,
  enabled: z.boolean(),
  userId: id,
  agentId: positiveIntSchema.optional(),
};

export const liveInteractionPolicyRequestSchema = z.strictObject({
  ...policyFields,
  minIntervalSeconds: minIntervalSeconds.default(45),
  expectedRevision: countSchema,
});

export const liveInteractionPolicySchema = z.strictObject({
  ...policyFields,
  minIntervalSeconds,
  runtime: z
    .strictObject({
      phase: phaseSchema,
      robotEnabled: z.boolean(),
      errorCode: liveInteractionErrorCodeSchema.optional(),
    })
    .optional(),
  revision: positiveIntSchema,
  policyEpoch: countSchema.optional(),
  updatedAt: utcDateTimeSchema,
});

export const liveInteractionPoliciesSchema = z.strictObject({
  policies: z.array(liveInteractionPolicySchema).max(200),
});

/**
 * errorKind is optional whatever the outcome, so code that handles 'error' must cope with its
 * absence.
 */
export const liveInteractionGenerationResultSchema = z.strictObject({
  id,
  outcome: z.enum(['comment', 'silent', 'error']),
  at: countSchema,
  errorKind: z.enum(['connection', 'timeout', 'unavailable', 'protocol', 'unknown']).optional(),
});

/**
 * A null policy means that the room has none, and the runtime is still required then. Its
 * errorCode comes from the V2 codes, not from the list at the top of this module, so the two can't
 * be mixed.
 */
export const liveInteractionRoomManagementSchema = z.strictObject({
  room: z.strictObject({
    roomId: id,
    sessionId: id,
    mediaMode: liveRoomMediaModeSchema,
    title: trimmedText(1, 160),
    host: liveRobotUserSummarySchema,
    status: z.enum(['live', 'closed', 'failed']),
  }),
  policy: liveInteractionPolicySchema.nullable(),
  eligibleAssignments: z.array(liveRobotAssignmentSchema).max(3),
  runtime: z.strictObject({
    phase: z.enum([
      'off',
      'waiting_robot',
      'waiting_host',
      'collecting',
      'generating',
      'cooldown',
      'error',
      'ended',
    ]),
    errorCode: liveInteractionV2ErrorCodeSchema.optional(),
    lastTranscriptAt: countSchema.nullable(),
    lastGeneration: liveInteractionGenerationResultSchema.nullable(),
    lastCommand: z
      .strictObject({
        id,
        userId: id,
        status: z.enum(['prepared', 'dispatching', 'sent', 'failed', 'unknown', 'cancelled', 'expired']),
        completedAt: countSchema.optional(),
      })
      .nullable(),
  }),
});
export type LiveInteractionRoomManagement = z.infer<typeof liveInteractionRoomManagementSchema>;
