/*
 * Gives both sides of the comment robot one set of schemas to check against: the state shown to
 * clients, the collector's lease, and the batches of sentences sent under it. A collector request
 * is answered with a leaseId, a collectorEpoch and a policyEpoch. Release and transcript requests
 * repeat those values through one shared shape. The objects are strict, so an unknown key fails
 * the parse instead of being dropped.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema } from '../common';
import { liveCaptionLanguageSchema } from '../live-caption/language';
import { liveTextIdSchema } from './ids';
import { utf8Length } from './utf8-length';

// A robot comments on what the host says. The host's app holds the lease of the collector, transcribes the
// host and hands over finished sentences.

const TRANSCRIPT_TEXT_LIMIT = 2000;
/**
 * Holds for the JSON of a whole batch, on top of the limit per sentence. Ten sentences of 2000
 * Chinese characters would pass item by item, yet come to 60,000 bytes of text.
 */
const TRANSCRIPT_MAX_BYTES = 20_480;

export const LIVE_INTERACTION_DEFAULT_AGENT_ID = 71;
const RETIRED_AGENT_ID = 38;

/** The agent that writes the comments. */
export function resolveLiveInteractionAgentId<Id>(agentId?: Id) {
  // Any other value, null included, comes back unchanged.
  return agentId === undefined || agentId === RETIRED_AGENT_ID ? LIVE_INTERACTION_DEFAULT_AGENT_ID : agentId;
}

export const liveInteractionV2ErrorCodeSchema = z.enum([
  'INTERACTION_UNAVAILABLE',
  'INTERACTION_NOT_HOST',
  'INTERACTION_SESSION_STALE',
  'INTERACTION_REVISION_CONFLICT',
  'INTERACTION_NOT_ALLOWED',
  'INTERACTION_ACCOUNT_UNAVAILABLE',
  'INTERACTION_OWNER_CONFLICT',
  'INTERACTION_LEASE_EXPIRED',
  'INTERACTION_CONTEXT_RESET',
  'INTERACTION_INVALID_TRANSCRIPT',
  'INTERACTION_RATE_LIMITED',
]);
export type LiveInteractionV2ErrorCode = z.infer<typeof liveInteractionV2ErrorCodeSchema>;

/**
 * The schema does not tie errorCode to the phase, so a reader has to cope with "error" without a
 * code.
 */
export const liveInteractionClientStateSchema = z.strictObject({
  roomId: liveTextIdSchema,
  sessionId: liveTextIdSchema,
  enabled: z.boolean(),
  revision: countSchema,
  policyEpoch: countSchema,
  assignmentId: liveTextIdSchema.optional(),
  userId: liveTextIdSchema.optional(),
  phase: z.enum(['off', 'waiting_for_host', 'collecting', 'generating', 'cooldown', 'error']),
  errorCode: liveInteractionV2ErrorCodeSchema.optional(),
});
export type LiveInteractionClientState = z.infer<typeof liveInteractionClientStateSchema>;

/**
 * Without leaseId the request is still valid, so one shape serves the first claim and the renewal.
 */
export const liveInteractionCollectorRequestSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  clientId: liveTextIdSchema,
  requestSequence: positiveIntSchema,
  expectedPolicyEpoch: countSchema,
  sourceLanguage: liveCaptionLanguageSchema,
  /** The lease to renew. */
  leaseId: liveTextIdSchema.optional(),
});
export type LiveInteractionCollectorRequest = z.infer<typeof liveInteractionCollectorRequestSchema>;

/**
 * Subtract serverNow from expiresAt to get the time left without trusting the device's clock:
 * 31,000 less 1000 leaves 30 seconds.
 */
export const liveInteractionCollectorSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  clientId: liveTextIdSchema,
  leaseId: liveTextIdSchema,
  policyEpoch: countSchema,
  collectorEpoch: countSchema,
  requestSequence: positiveIntSchema,
  /** Both are milliseconds by the server's clock. */
  expiresAt: countSchema,
  serverNow: countSchema,
  sourceLanguage: liveCaptionLanguageSchema,
});
export type LiveInteractionCollector = z.infer<typeof liveInteractionCollectorSchema>;

const leaseSchema = z.strictObject({
  sessionId: liveTextIdSchema,
  clientId: liveTextIdSchema,
  leaseId: liveTextIdSchema,
  collectorEpoch: countSchema,
  policyEpoch: countSchema,
});

export const liveInteractionCollectorReleaseSchema = leaseSchema;
export type LiveInteractionCollectorRelease = z.infer<typeof liveInteractionCollectorReleaseSchema>;

/**
 * Blanks are trimmed before the length is checked, so a sentence of blanks fails. The spread
 * counts code points, which makes an emoji one character where length would say two. Unfinished
 * sentences are refused by isCompleted.
 */
export const liveInteractionTranscriptItemSchema = z.strictObject({
  /** Changes with each start of the transcription. */
  taskGeneration: liveTextIdSchema,
  segmentId: liveTextIdSchema,
  sourceText: z
    .string()
    .trim()
    .min(1)
    .refine((text) => [...text].length <= TRANSCRIPT_TEXT_LIMIT, 'Text too long'),
  sourceLanguage: liveCaptionLanguageSchema,
  capturedAt: countSchema,
  isCompleted: z.literal(true),
});
export type LiveInteractionTranscriptItem = z.infer<typeof liveInteractionTranscriptItemSchema>;

/**
 * The size is taken from the parsed request, after trimming, and its issue has an empty path
 * because it concerns the batch as a whole.
 */
export const liveInteractionTranscriptRequestSchema = leaseSchema
  .extend({
    requestSequence: positiveIntSchema,
    items: z.array(liveInteractionTranscriptItemSchema).min(1).max(10),
  })
  .refine(
    (request) => utf8Length(JSON.stringify(request)) <= TRANSCRIPT_MAX_BYTES,
    'Transcript batch too large',
  );
export type LiveInteractionTranscriptRequest = z.infer<typeof liveInteractionTranscriptRequestSchema>;

export const liveInteractionTranscriptResponseSchema = z.strictObject({
  results: z
    .array(
      z.strictObject({
        eventKey: liveTextIdSchema,
        segmentId: liveTextIdSchema,
        status: z.enum(['accepted', 'duplicate', 'rejected']),
        errorCode: liveInteractionV2ErrorCodeSchema.optional(),
      }),
    )
    .max(10),
});
export type LiveInteractionTranscriptResponse = z.infer<typeof liveInteractionTranscriptResponseSchema>;
