/*
 * Models passing a conversation from one character to a professional. A recommendation offers
 * candidates, a request picks one of them by `recommendationId` and `targetRoleId`, and the
 * hand-off records the result together with the state of the new character's reply. The
 * recommendation checks its own consistency, while the match between a hand-off and its
 * conversation is checked in the conversation schema.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, trimmedText, utcDateTimeSchema } from '../common';
import { chatTimeZoneSchema } from './analysis-status';
import { chatRoleIdSchema, professionalRoleIdSchema } from './roles';

export const CHAT_TALK_RECOMMENDATION_MAX = 3;

/**
 * Has the statuses of a dialogue message plus `pending` and `unknown`.
 */
export const chatTalkReplyStatusSchema = z.enum([
  'pending',
  'streaming',
  'completed',
  'incomplete',
  'failed',
  'cancelled',
  'timed_out',
  'unknown',
]);
export type ChatTalkReplyStatus = z.infer<typeof chatTalkReplyStatusSchema>;

export const chatRoleCandidateSchema = z.strictObject({
  targetRoleId: professionalRoleIdSchema,
  reason: z.string().max(500).optional(),
});
export type ChatRoleCandidate = z.infer<typeof chatRoleCandidateSchema>;

/**
 * Candidates are compared by role alone, so two entries for `zodiac` with different reasons still
 * count as duplicates: a set of size 1 against a length of 2.
 */
const distinctCandidatesSchema = z
  .array(chatRoleCandidateSchema)
  .min(1)
  .max(CHAT_TALK_RECOMMENDATION_MAX)
  .refine(
    (candidates) => new Set(candidates.map((candidate) => candidate.targetRoleId)).size === candidates.length,
    'Recommendation targets must be distinct',
  );

/** A proposal, made after an answer, to hand the conversation to a professional. */
export const chatRoleRecommendationSchema = z
  .strictObject({
    id: z.uuid(),
    conversationId: z.uuid(),
    sourceRoleId: chatRoleIdSchema,
    anchorMessageId: nonEmptyTextSchema,
    originTurnId: z.uuid(),
    candidates: distinctCandidatesSchema,
    status: z.enum(['available', 'selected', 'expired']),
    selectedRoleId: professionalRoleIdSchema.optional(),
  })
  .refine(
    ({ candidates, sourceRoleId }) => candidates.every(({ targetRoleId }) => targetRoleId !== sourceRoleId),
    { path: ['candidates'], message: 'Cannot recommend the source role' },
  )
  .refine(
    ({ candidates, selectedRoleId }) =>
      selectedRoleId === undefined || candidates.some(({ targetRoleId }) => targetRoleId === selectedRoleId),
    { path: ['selectedRoleId'], message: 'Selection must belong to recommendation' },
  )
  .refine(({ status, selectedRoleId }) => (status === 'selected') === (selectedRoleId !== undefined), {
    path: ['status'],
    message: 'Selected status requires selected role',
  });
/**
 * The role enum already rules out `orlavo` as a target, so the source check matters when a
 * professional proposes: from `tarot`, `tarot` itself is refused. An `expired` proposal can't keep
 * a `selectedRoleId`, since only `selected` may have one.
 */
export type ChatRoleRecommendation = z.infer<typeof chatRoleRecommendationSchema>;

/** A conversation that has passed to a professional. */
export const chatHandoffSchema = z.strictObject({
  operationId: z.uuid(),
  recommendationId: z.uuid(),
  sourceRoleId: chatRoleIdSchema,
  targetRoleId: professionalRoleIdSchema,
  committedAt: utcDateTimeSchema,
  replySid: z.uuid(),
  replyStatus: chatTalkReplyStatusSchema,
});
/**
 * The source may be any character but the target only a professional, so nothing can be handed
 * back to `orlavo`.
 */
export type ChatHandoff = z.infer<typeof chatHandoffSchema>;

export const chatTalkHandoffParamsSchema = z.strictObject({ id: z.uuid(), operationId: z.uuid() });

/**
 * `locale` is free text of 1 to 35 characters here, not the language schema used by the send
 * request.
 */
export const chatTalkHandoffRequestSchema = z.strictObject({
  operationId: z.uuid(),
  expectedRevision: countSchema,
  recommendationId: z.uuid(),
  targetRoleId: professionalRoleIdSchema,
  locale: trimmedText(1, 35),
  timeZone: chatTimeZoneSchema,
});
export type ChatTalkHandoffRequest = z.infer<typeof chatTalkHandoffRequestSchema>;
