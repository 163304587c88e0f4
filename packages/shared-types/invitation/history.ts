/*
 * Describes whom a user has invited: a summary with the latest few, and a paged history in which a
 * person can be opened to see their own invitations. The history's records add to the summary's
 * what is needed to open them.
 */
import { z } from 'zod';
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';

export const invitationRecordSchema = z.object({
  displayName: trimmedText(),
  invitedAt: utcDateTimeSchema,
});
export type InvitationRecord = z.infer<typeof invitationRecordSchema>;

/**
 * The code is held to a length only, not to the four-character pattern for new codes. Trimming
 * comes first, so a code of spaces is refused.
 */
export const invitationSummarySchema = z.object({
  inviteCode: z.string().trim().toUpperCase().min(1).max(512),
  invitedCount: countSchema,
  recentInvitations: z.array(invitationRecordSchema).max(2),
});
export type InvitationSummary = z.infer<typeof invitationSummarySchema>;

export const invitationHistoryNodeIdSchema = z.string().regex(/^[0-9a-f]{24}$/i);
export const invitationHistoryNodeParamsSchema = z.object({ nodeId: invitationHistoryNodeIdSchema });

/** A person without a node id, or who invited nobody, can't be opened. */
export const invitationHistoryRecordSchema = invitationRecordSchema.extend({
  nodeId: invitationHistoryNodeIdSchema.optional(),
  hasChildren: z.boolean().optional(),
});
export type InvitationHistoryRecord = z.infer<typeof invitationHistoryRecordSchema>;

/**
 * Query values arrive as text, so '30' is turned into 30. A missing limit becomes 20, and 51 is
 * refused, not lowered to 50.
 */
export const invitationHistoryQuerySchema = z.object({
  cursor: trimmedText().optional(),
  limit: z.coerce.number().int().min(1).max(50).default(20),
});
export type InvitationHistoryQuery = z.infer<typeof invitationHistoryQuerySchema>;

/**
 * The last page has nextCursor null. The query takes a missing cursor but not null, so it can't be
 * passed back as it is.
 */
export const invitationHistoryResponseSchema = z.object({
  items: z.array(invitationHistoryRecordSchema),
  nextCursor: trimmedText().nullable(),
});
export type InvitationHistoryResponse = z.infer<typeof invitationHistoryResponseSchema>;
