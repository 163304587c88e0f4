/*
 * Covers sending a message and following the server's work on the answer. The send request's `sid`
 * identifies the turn, and the execution record reports under a `sid` how far the work has come
 * and how it ended. The finish reasons defined here are also used by messages and stream events.
 */
import { z } from 'zod';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';
import { translationLanguageSchema } from '../translation';
import { chatTimeZoneSchema } from './analysis-status';
import { chatDialogueErrorCodeSchema } from './dialogue-errors';
import { chatRoleIdSchema } from './roles';

export const chatFinishReasonSchema = z.enum(['stop', 'length']);
export type ChatFinishReason = z.infer<typeof chatFinishReasonSchema>;

/**
 * `analysisId` has to be sent even without an analysis, as null, while an omitted `deepThinking`
 * becomes false. The message is trimmed, and one of blanks alone falls below the minimum length of
 * 1.
 */
export const chatDialogueSendRequestSchema = z.strictObject({
  /** New for each message, and the same when that message is sent again. */
  sid: z.uuid(),
  expectedRevision: countSchema,
  message: trimmedText(1, 5000),
  locale: translationLanguageSchema,
  timeZone: chatTimeZoneSchema,
  analysisId: z.uuid().nullable(),
  deepThinking: z.boolean().default(false),
});
/**
 * The caller's side, where `deepThinking` is optional; after parsing it is always a boolean.
 */
export type ChatDialogueSendInput = z.input<typeof chatDialogueSendRequestSchema>;
export type ChatDialogueSendRequest = z.infer<typeof chatDialogueSendRequestSchema>;

/** The server's work on one answer. */
export const chatDialogueExecutionSchema = z.strictObject({
  sid: z.uuid(),
  analysisId: z.uuid().nullable(),
  authorRoleId: chatRoleIdSchema,
  turnSequence: countSchema,
  status: z.enum([
    'accepted',
    'running',
    'completed',
    'incomplete',
    'failed',
    'cancelled',
    'timed_out',
    'unknown',
  ]),
  message: z.string(),
  messageId: z.string().nullable(),
  canRegenerate: z.boolean(),
  paymentRequired: z.boolean(),
  deadlineAt: utcDateTimeSchema.optional(),
  finishReason: chatFinishReasonSchema.optional(),
  errorCode: chatDialogueErrorCodeSchema.optional(),
});
/**
 * No rule ties `status` to `finishReason` or `errorCode` here, so readers have to handle an
 * `incomplete` execution that carries neither.
 */
export type ChatDialogueExecution = z.infer<typeof chatDialogueExecutionSchema>;

export const chatDialogueExecutionResponseSchema = z.strictObject({ execution: chatDialogueExecutionSchema });
export type ChatDialogueExecutionResponse = z.infer<typeof chatDialogueExecutionResponseSchema>;

export const chatDialogueRecoverRequestSchema = z.strictObject({ operationId: z.uuid() });
export type ChatDialogueRecoverRequest = z.infer<typeof chatDialogueRecoverRequestSchema>;
