/*
 * Describes the message center's summary, with unread counts by category beside a page of direct
 * conversations, and the messages for clearing it and marking followers as read. The objects
 * declared here are strict, so an unlisted key fails the parse.
 */
import { z } from 'zod';
import { countSchema, utcDateTimeSchema } from '../common';
import { directConversationPageResponseSchema } from '../direct-message';

export const messageCenterCategorySchema = z.enum(['new_followers', 'service', 'system']);
export type MessageCenterCategory = z.infer<typeof messageCenterCategorySchema>;

/**
 * A preview of more than 500 characters is refused, not cut, so the sender has to shorten it.
 */
export const messageCenterCategorySummarySchema = z.strictObject({
  category: messageCenterCategorySchema,
  unreadCount: countSchema,
  latestPreview: z.string().max(500).nullable(),
  latestAt: utcDateTimeSchema.nullable(),
});
export type MessageCenterCategorySummary = z.infer<typeof messageCenterCategorySummarySchema>;

/**
 * The 3 equals the number of categories in the enum. Adding a category means changing both, or a
 * reply that lists all four is refused.
 */
export const messageCenterSummaryResponseSchema = z.strictObject({
  categories: z.array(messageCenterCategorySummarySchema).length(3),
  directConversations: directConversationPageResponseSchema,
  totalUnreadCount: countSchema,
});
export type MessageCenterSummaryResponse = z.infer<typeof messageCenterSummaryResponseSchema>;

export const clearMessageCenterRequestSchema = z.strictObject({ operationId: z.uuid() });
export type ClearMessageCenterRequest = z.infer<typeof clearMessageCenterRequestSchema>;

export const clearMessageCenterResponseSchema = z.strictObject({
  cleared: z.literal(true),
  clearCursorAt: utcDateTimeSchema,
});

export const markFollowersReadResponseSchema = z.strictObject({
  category: z.literal('new_followers'),
  readAt: utcDateTimeSchema,
});
