/*
 * Lists the error codes of the talk endpoints and the body that reports one. Conversation codes
 * are defined here and joined with those of the analysis, and the dialogue codes build on the
 * joined list.
 */
import { z } from 'zod';
import { chatAnalysisBusinessErrorCodeSchema, chatAnalysisBusinessStatusSchema } from './analysis-status';

export const chatTalkBusinessErrorCodeSchema = z.enum([
  'CONVERSATION_NOT_FOUND',
  'CONVERSATION_DELETED',
  'CONVERSATION_CHANGED',
  'CONVERSATION_BUSY',
  'RECOMMENDATION_UNAVAILABLE',
  'HANDOFF_ALREADY_USED',
  'OPERATION_CONFLICT',
  'AGENT_REPLY_UNAVAILABLE',
  'TAROT_ACTION_UNAVAILABLE',
]);
export type ChatTalkBusinessErrorCode = z.infer<typeof chatTalkBusinessErrorCodeSchema>;

/**
 * Spreading `options` keeps the literal codes in the type, so the union of both lists stays exact.
 */
export const chatTalkErrorCodeSchema = z.enum([
  ...chatTalkBusinessErrorCodeSchema.options,
  ...chatAnalysisBusinessErrorCodeSchema.options,
]);
export type ChatTalkErrorCode = z.infer<typeof chatTalkErrorCodeSchema>;

export const chatTalkErrorResponseSchema = z.strictObject({
  errorCode: chatTalkErrorCodeSchema,
  businessStatus: chatAnalysisBusinessStatusSchema,
  errorMessage: z.string(),
});
export type ChatTalkErrorResponse = z.infer<typeof chatTalkErrorResponseSchema>;
