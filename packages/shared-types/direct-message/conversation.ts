/*
 * Defines the requests and answers for direct conversations: creating, listing, reading, hiding,
 * clearing, and reporting with a block. One conversation object is shared by the create, get and
 * page responses, so a change to it reaches them all. The objects are strict on both sides, which
 * means a field added by one side breaks the other until both know it. Many success answers use
 * literal values, so only the completed outcome parses.
 */
import { z } from 'zod';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';
import { masterChatCredentialSchema, masterChatTransportSchema } from '../master-chat/transport';
import { directMessageSchema } from './message';
import { directConversationKindSchema, directMessageAutoReplyStageSchema } from './vocabulary';

/**
 * A target without a master still has to carry masterId as null; leaving the key out is refused.
 */
export const directMessageTargetSchema = z.strictObject({
  userId: trimmedText(),
  masterId: trimmedText().nullable(),
  name: trimmedText(),
  avatarUrl: z.url().nullable(),
});
export type DirectMessageTarget = z.infer<typeof directMessageTargetSchema>;

/**
 * The provider field picks the transport's shape, so the fields required for one provider are not
 * asked of a server_only conversation. A lastMessageSequence of 0 fits a conversation without
 * messages, because message sequences start at 1. The schema does not tie canSend to the block
 * flags or autoReplyStage to the kind.
 */
export const directConversationSchema = z.strictObject({
  id: z.uuid(),
  kind: directConversationKindSchema,
  transport: z.discriminatedUnion('provider', [
    masterChatTransportSchema,
    z.strictObject({ provider: z.literal('server_only') }),
  ]),
  target: directMessageTargetSchema,
  lastMessagePreview: z.string().max(500).nullable(),
  lastMessageSequence: countSchema,
  lastActivityAt: utcDateTimeSchema,
  unreadCount: countSchema,
  hiddenAt: utcDateTimeSchema.nullable(),
  contactEstablished: z.boolean(),
  autoReplyStage: directMessageAutoReplyStageSchema.nullable(),
  canSend: z.boolean(),
  blockedByMe: z.boolean(),
  blockedByTarget: z.boolean(),
  version: countSchema,
});
export type DirectConversation = z.infer<typeof directConversationSchema>;

export const createDirectConversationRequestSchema = z.strictObject({ targetUserId: trimmedText() });
export type CreateDirectConversationRequest = z.infer<typeof createDirectConversationRequestSchema>;

export const createDirectConversationResponseSchema = z.strictObject({
  conversation: directConversationSchema,
});
export type CreateDirectConversationResponse = z.infer<typeof createDirectConversationResponseSchema>;
/**
 * The same schema object under a second name, so the get answer cannot drift from the create
 * answer.
 */
export const getDirectConversationResponseSchema = createDirectConversationResponseSchema;

export const directConversationParamsSchema = z.strictObject({ conversationId: z.uuid() });

/**
 * Query values arrive as text, hence the coercion: "20" becomes 20. A missing limit gives 20, but
 * an empty one is coerced to 0 and refused, as is 51. The inferred type is the parsed result, so
 * limit is always present in it.
 */
export const directConversationPageQuerySchema = z.strictObject({
  limit: z.coerce.number().int().min(1).max(50).default(20),
  cursor: trimmedText().optional(),
});
export type DirectConversationPageQuery = z.infer<typeof directConversationPageQuerySchema>;
export const directMessagePageQuerySchema = directConversationPageQuerySchema;

/**
 * A null nextCursor cannot be sent back as it is: the query's cursor may be left out but not be
 * null.
 */
export const directConversationPageResponseSchema = z.strictObject({
  items: z.array(directConversationSchema),
  nextCursor: trimmedText().nullable(),
});
export type DirectConversationPageResponse = z.infer<typeof directConversationPageResponseSchema>;

export const directMessagePageResponseSchema = z.strictObject({
  items: z.array(directMessageSchema),
  nextCursor: trimmedText().nullable(),
});
export type DirectMessagePageResponse = z.infer<typeof directMessagePageResponseSchema>;

/**
 * Takes 0 as well, which matches the lastMessageSequence of a conversation that has no messages.
 */
export const markDirectConversationReadRequestSchema = z.strictObject({ lastReadSequence: countSchema });
export type MarkDirectConversationReadRequest = z.infer<typeof markDirectConversationReadRequestSchema>;

/**
 * The literal 0 means an answer that still counts unread messages fails to parse.
 */
export const markDirectConversationReadResponseSchema = z.strictObject({
  lastReadSequence: countSchema,
  unreadCount: z.literal(0),
});
export type MarkDirectConversationReadResponse = z.infer<typeof markDirectConversationReadResponseSchema>;

export const hideDirectConversationResponseSchema = z.strictObject({
  hidden: z.literal(true),
  hiddenAt: utcDateTimeSchema,
});
export type HideDirectConversationResponse = z.infer<typeof hideDirectConversationResponseSchema>;

export const clearDirectConversationsRequestSchema = z.strictObject({ operationId: z.uuid() });
export type ClearDirectConversationsRequest = z.infer<typeof clearDirectConversationsRequestSchema>;

export const clearDirectConversationsResponseSchema = z.strictObject({
  cleared: z.literal(true),
  clearCursorAt: utcDateTimeSchema,
});
export type ClearDirectConversationsResponse = z.infer<typeof clearDirectConversationsResponseSchema>;

/**
 * A new reason has to be added here first, since a request with an unlisted one is refused.
 */
export const directMessageReportReasonSchema = z.enum([
  'fraud',
  'harassment',
  'sexual_content',
  'hate_or_abuse',
  'spam',
  'other',
  'suspected_fraud',
]);
export type DirectMessageReportReason = z.infer<typeof directMessageReportReasonSchema>;

/**
 * The minimum of 0 lets details made only of spaces through as an empty text. The limit of 500
 * applies after trimming.
 */
export const reportAndBlockDirectConversationRequestSchema = z.strictObject({
  operationId: z.uuid(),
  reasonCode: directMessageReportReasonSchema,
  details: trimmedText(0, 500).optional(),
});
export type ReportAndBlockDirectConversationRequest = z.infer<
  typeof reportAndBlockDirectConversationRequestSchema
>;

export const reportAndBlockDirectConversationResponseSchema = z.strictObject({
  operationId: z.uuid(),
  reportId: trimmedText(),
  blocked: z.literal(true),
  completed: z.literal(true),
});
export type ReportAndBlockDirectConversationResponse = z.infer<
  typeof reportAndBlockDirectConversationResponseSchema
>;

/**
 * Holds one credential or none; an empty list is a valid answer.
 */
export const directConversationAuthResponseSchema = z.strictObject({
  credentials: z.array(masterChatCredentialSchema).max(1),
});
export type DirectConversationAuthResponse = z.infer<typeof directConversationAuthResponseSchema>;
