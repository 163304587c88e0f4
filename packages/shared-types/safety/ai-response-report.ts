/*
 * Checks a user's report of an answer that the AI gave in a chat. The report holds the answer's id
 * and text, and may add the conversation around it and the settings that produced it. If a
 * conversation comes along, the refinement makes sure that the reported answer is in it. Reasons
 * and details follow the rules for reporting a master.
 */
import { z } from 'zod';
import { chatAnalysisModeSchema, chatFortuneModeSchema } from '../chat/analysis-modes';
import { countSchema, trimmedText } from '../common';
import { safetyReportDetailsSchema, userMasterReportReasonSchema } from './reports';

const MAX_ANSWER_LENGTH = 100_000;

export const aiResponseReportReasonSchema = userMasterReportReasonSchema;
export type AiResponseReportReason = z.infer<typeof aiResponseReportReasonSchema>;

/**
 * Here text may be empty and keeps its outer spaces, unlike responseText, so the two can't be
 * compared as they are.
 */
export const aiResponseReportMessageSchema = z.object({
  messageId: trimmedText(1, 128),
  role: z.enum(['user', 'assistant']),
  text: z.string().max(MAX_ANSWER_LENGTH),
  status: z.enum(['thinking', 'completed', 'error', 'stopped', 'cancelled']).optional(),
  createdAt: countSchema.optional(),
  progressMessages: z.array(z.string().max(5000)).max(100).optional(),
  segments: z
    .array(
      z.object({
        id: trimmedText(1, 128),
        renderMode: z.enum(['plain', 'markdown']),
        text: z.string().max(MAX_ANSWER_LENGTH),
      }),
    )
    .max(200)
    .optional(),
});
export type AiResponseReportMessage = z.infer<typeof aiResponseReportMessageSchema>;

/** How the reported answer was produced. */
export const aiResponseReportGenerationContextSchema = z.object({
  fortuneMode: chatFortuneModeSchema,
  mode: chatAnalysisModeSchema,
  profileIds: z.array(trimmedText()).max(2),
  deepThinking: z.boolean(),
  locale: trimmedText(1, 64),
});
export type AiResponseReportGenerationContext = z.infer<typeof aiResponseReportGenerationContextSchema>;

/**
 * A conversation has at most 12 messages, so a sender that shortens a longer one must keep the
 * reported answer in it.
 */
export const reportAiResponseRequestSchema = z
  .object({
    messageId: trimmedText(1, 128),
    responseText: trimmedText(1, MAX_ANSWER_LENGTH),
    conversation: z.array(aiResponseReportMessageSchema).min(1).max(12).optional(),
    generationContext: aiResponseReportGenerationContextSchema.optional(),
    reasonCode: aiResponseReportReasonSchema,
    details: safetyReportDetailsSchema,
  })
  .refine(
    ({ conversation, messageId, responseText }) => {
      // Without a conversation there is nothing to compare.
      if (!conversation) return true;
      // Takes the first message with the id. If a question with the same id stands before the
      // answer, its role decides and the report is refused.
      const reported = conversation.find((message) => message.messageId === messageId);
      // Only the message needs trimming, since responseText is trimmed by its schema: ' It will. '
      // matches 'It will.'. With no message found, the role is undefined and the result false.
      return reported?.role === 'assistant' && reported.text.trim() === responseText;
    },
    { path: ['conversation'], message: 'conversation must contain the reported assistant response' },
  );
export type ReportAiResponseRequest = z.infer<typeof reportAiResponseRequestSchema>;

export const reportAiResponseResponseSchema = z.object({ reportId: trimmedText() });
export type ReportAiResponseResponse = z.infer<typeof reportAiResponseResponseSchema>;
