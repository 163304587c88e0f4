/*
 * Describes conversations, their messages and the full state a client loads to show one. It builds
 * on the talk schemas: the conversation gains `readOnly`, and the message gains more statuses, an
 * analysis link and a finish reason. The state response puts these together with the active
 * analysis, the pending one, the running execution and a page of the timeline.
 */
import { z } from 'zod';
import { nonEmptyTextSchema } from '../common';
import { translationLanguageSchema } from '../translation';
import { chatDialogueAnalysisOperationSchema, chatDialogueAnalysisSchema } from './dialogue-analysis';
import { chatDialogueErrorCodeSchema } from './dialogue-errors';
import { chatDialogueExecutionSchema, chatFinishReasonSchema } from './dialogue-execution';
import { chatHandoffSchema } from './handoff';
import { chatRoleIdSchema } from './roles';
import { chatTalkConversationSchema } from './talk-conversation';
import { chatTalkMessageSchema, chatTalkTimelineEventSchemas } from './talk-timeline';

export const chatDialogueCreateConversationRequestSchema = z.strictObject({
  conversationId: z.uuid(),
  initialRoleId: chatRoleIdSchema,
  locale: translationLanguageSchema,
});
export type ChatDialogueCreateConversationRequest = z.infer<
  typeof chatDialogueCreateConversationRequestSchema
>;

/**
 * `safeExtend` keeps the hand-off refinements of the talk conversation, so a record whose roles
 * and hand-off disagree is refused here too.
 */
export const chatDialogueConversationSchema = chatTalkConversationSchema.safeExtend({
  readOnly: z.boolean(),
});
export type ChatDialogueConversation = z.infer<typeof chatDialogueConversationSchema>;

export const chatDialogueConversationResponseSchema = z.strictObject({
  conversation: chatDialogueConversationSchema,
});
export type ChatDialogueConversationResponse = z.infer<typeof chatDialogueConversationResponseSchema>;

export const chatDialogueConversationListResponseSchema = z.strictObject({
  conversations: z.array(chatDialogueConversationSchema),
  nextCursor: z.string().nullable(),
});
export type ChatDialogueConversationListResponse = z.infer<typeof chatDialogueConversationListResponseSchema>;

export const chatDialogueHandoffResponseSchema = z.strictObject({
  conversation: chatDialogueConversationSchema,
  handoff: chatHandoffSchema.nullable(),
});
export type ChatDialogueHandoffResponse = z.infer<typeof chatDialogueHandoffResponseSchema>;

/**
 * Replaces the talk `status` with a wider list that adds `incomplete` and `timed_out`. An
 * incomplete message must say `length`; leaving `finishReason` out fails as well. `analysisId`
 * must be present, with null for none.
 */
export const chatDialogueMessageSchema = chatTalkMessageSchema
  .extend({
    status: z.enum(['streaming', 'completed', 'incomplete', 'failed', 'cancelled', 'timed_out']),
    analysisId: z.uuid().nullable(),
    finishReason: chatFinishReasonSchema.optional(),
    errorCode: chatDialogueErrorCodeSchema.optional(),
  })
  .refine(({ status, finishReason }) => status !== 'incomplete' || finishReason === 'length', {
    path: ['finishReason'],
    message: 'Incomplete message requires the length finish reason',
  });
export type ChatDialogueMessage = z.infer<typeof chatDialogueMessageSchema>;

/**
 * `kind` picks the member to check against. The event schemas are shared with the talk timeline,
 * so a new event kind added there is accepted here as well.
 */
export const chatDialogueTimelineItemSchema = z.discriminatedUnion('kind', [
  chatDialogueMessageSchema,
  ...chatTalkTimelineEventSchemas,
]);
export type ChatDialogueTimelineItem = z.infer<typeof chatDialogueTimelineItemSchema>;

/**
 * Query values arrive as text, so `limit` is coerced: '20' gives 20 and an absent one gives 50. An
 * empty string coerces to 0 and is refused by the minimum.
 */
export const chatDialogueStateQuerySchema = z.strictObject({
  beforeCursor: nonEmptyTextSchema.max(500).optional(),
  limit: z.coerce.number().int().min(1).max(100).default(50),
});
export type ChatDialogueStateQuery = z.infer<typeof chatDialogueStateQuerySchema>;

/**
 * The three nullable parts must still be sent, as null when there is none; a missing key is
 * refused.
 */
export const chatDialogueStateResponseSchema = z.strictObject({
  conversation: chatDialogueConversationSchema,
  activeAnalysis: chatDialogueAnalysisSchema.nullable(),
  pendingAnalysis: chatDialogueAnalysisOperationSchema.nullable(),
  activeExecution: chatDialogueExecutionSchema.nullable(),
  timeline: z.array(chatDialogueTimelineItemSchema),
  hasMore: z.boolean(),
  nextBeforeCursor: z.string().nullable(),
});
export type ChatDialogueStateResponse = z.infer<typeof chatDialogueStateResponseSchema>;
