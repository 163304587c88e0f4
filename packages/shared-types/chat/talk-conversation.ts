/*
 * Defines the talk conversation with the requests and responses for listing, handing over,
 * deleting and cancelling. A conversation can be handed over once at most, and its count, roles
 * and hand-off record must tell the same story. The dialogue conversation extends this schema and
 * inherits those rules.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, trimmedText, utcDateTimeSchema } from '../common';
import { chatHandoffSchema, chatRoleRecommendationSchema } from './handoff';
import { chatRoleIdSchema } from './roles';

/**
 * The count is 0 or 1, so exactly one of the two refinements applies and the other passes at once.
 * At 0 there is no hand-off and both roles are equal. At 1 the hand-off must lead from the
 * original role to the current one: `orlavo` to `tarot` fits original `orlavo` and current
 * `tarot`. Without a hand-off, `handoff?.targetRoleId` is undefined and never equals a role, so
 * the second comparison isn't reached.
 */
export const chatTalkConversationSchema = z
  .strictObject({
    id: z.uuid(),
    originalRoleId: chatRoleIdSchema,
    currentRoleId: chatRoleIdSchema,
    revision: countSchema,
    handoffCount: z.union([z.literal(0), z.literal(1)]),
    title: z.string().max(120),
    profileIds: z.array(nonEmptyTextSchema).max(2),
    createdAt: utcDateTimeSchema,
    lastActivityAt: utcDateTimeSchema,
    hasActivity: z.boolean(),
    recommendations: z.array(chatRoleRecommendationSchema),
    handoff: chatHandoffSchema.optional(),
  })
  .refine(
    ({ handoffCount, handoff, currentRoleId, originalRoleId }) =>
      handoffCount !== 0 || (handoff === undefined && currentRoleId === originalRoleId),
    { path: ['handoffCount'], message: 'Untransferred conversation must retain original role' },
  )
  .refine(
    ({ handoffCount, handoff, currentRoleId, originalRoleId }) =>
      handoffCount !== 1 ||
      (handoff?.targetRoleId === currentRoleId && handoff.sourceRoleId === originalRoleId),
    { path: ['handoff'], message: 'Transferred conversation must identify its handoff' },
  );
export type ChatTalkConversation = z.infer<typeof chatTalkConversationSchema>;

export const chatTalkConversationParamsSchema = z.strictObject({ id: z.uuid() });

/**
 * `limit` is coerced from query text, with 20 when absent and 50 at most. `titleQuery` may be
 * empty after trimming, so an empty search box is valid and arrives as an empty string, not
 * undefined.
 */
export const chatTalkConversationListQuerySchema = z.strictObject({
  roleId: chatRoleIdSchema.optional(),
  titleQuery: trimmedText(0, 120).optional(),
  cursor: z.string().max(500).optional(),
  limit: z.coerce.number().int().min(1).max(50).default(20),
});
export type ChatTalkConversationListQuery = z.infer<typeof chatTalkConversationListQuerySchema>;

export const chatTalkConversationResponseSchema = z.strictObject({
  conversation: chatTalkConversationSchema,
});
export type ChatTalkConversationResponse = z.infer<typeof chatTalkConversationResponseSchema>;

/**
 * `nextCursor` must be present, and may be null.
 */
export const chatTalkConversationListResponseSchema = z.strictObject({
  conversations: z.array(chatTalkConversationSchema),
  nextCursor: z.string().nullable(),
});
export type ChatTalkConversationListResponse = z.infer<typeof chatTalkConversationListResponseSchema>;

export const chatTalkHandoffResponseSchema = z.strictObject({
  conversation: chatTalkConversationSchema,
  handoff: chatHandoffSchema.nullable(),
});
export type ChatTalkHandoffResponse = z.infer<typeof chatTalkHandoffResponseSchema>;

export const chatTalkDeleteResponseSchema = z.strictObject({
  ok: z.literal(true),
  status: z.literal('deleted'),
});
export type ChatTalkDeleteResponse = z.infer<typeof chatTalkDeleteResponseSchema>;

export const chatTalkCancelRequestSchema = z.strictObject({ sid: z.uuid() });
export type ChatTalkCancelRequest = z.infer<typeof chatTalkCancelRequestSchema>;

/**
 * `ok` is true for every status, even `not_found`, so a caller has to read `status` to learn what
 * happened to the turn.
 */
export const chatTalkCancelResponseSchema = z.strictObject({
  ok: z.literal(true),
  status: z.enum(['cancelling', 'cancelled', 'already_terminal', 'not_found']),
});
export type ChatTalkCancelResponse = z.infer<typeof chatTalkCancelResponseSchema>;
