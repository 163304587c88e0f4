/*
 * Lists the error codes of the dialogue endpoints and the body that carries one. The talk codes
 * are spread in first, so a code added there is accepted here too.
 */
import { z } from 'zod';
import { nonEmptyTextSchema } from '../common';
import { chatTalkErrorCodeSchema } from './talk-errors';

export const chatDialogueErrorCodeSchema = z.enum([
  ...chatTalkErrorCodeSchema.options,
  'AGENT_UNAVAILABLE',
  'ANALYSIS_NOT_FOUND',
  'ANALYSIS_EXPIRED',
  'ANALYSIS_CHANGED',
  'ANALYSIS_CONFLICT',
  'ANALYSIS_PREPARING',
  'ANALYSIS_CONTEXT_TOO_LARGE',
  'EXECUTION_IN_PROGRESS',
  'EXECUTION_UNKNOWN',
  'EXECUTION_NOT_FOUND',
  'EXECUTION_PAYMENT_REQUIRED',
  'OUTPUT_LIMIT_REACHED',
  'INVALID_ANALYSIS_INPUT',
  'PROTOCOL_ERROR',
  'LEGACY_CONVERSATION_READ_ONLY',
  'TIMEOUT',
  'RATE_LIMITED',
]);
export type ChatDialogueErrorCode = z.infer<typeof chatDialogueErrorCodeSchema>;

/**
 * Has no refinement, so the stream's error event can extend it with the ids of the answer and add
 * its own rule.
 */
export const chatDialogueErrorResponseSchema = z.strictObject({
  errorCode: chatDialogueErrorCodeSchema,
  errorMessage: z.string(),
  retryable: z.boolean(),
  requestId: nonEmptyTextSchema,
});
export type ChatDialogueErrorResponse = z.infer<typeof chatDialogueErrorResponseSchema>;
