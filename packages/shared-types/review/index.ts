/*
 * Describes reviews of a master: the record, the requests that create one, the listing and the
 * check of whether a user may write one. The create request and the list item are picked from
 * reviewSchema, so a changed rule for ratings or comments reaches them too. A review is created
 * either by master and order or by chat session, and both ways share one response shape.
 */
import { z } from 'zod';
import { numberLikeSchema, trimmedText, utcDateTimeSchema } from '../common';

export const REVIEW_COMMENT_MAX_LENGTH = 200;

/**
 * Half steps only: 0.5 and 4.5 pass, 0 and 4.3 don't.
 */
export const reviewRatingSchema = z.number().min(0.5).max(5).multipleOf(0.5);
export const reviewCommentSchema = trimmedText(1, REVIEW_COMMENT_MAX_LENGTH);
export const reviewStatusSchema = z.enum(['pending', 'approved', 'rejected']);

/**
 * Absent and null both come out as null, so readers have one empty value to test for. Anything
 * else must be a UUID.
 */
const sessionIdSchema = z.uuid().nullable().default(null);

export const reviewSchema = z.object({
  id: trimmedText(),
  masterId: trimmedText(),
  userId: trimmedText(),
  /** The id of the consultation order that is reviewed. */
  masterOrder: trimmedText(),
  masterChatSessionId: sessionIdSchema,
  rating: reviewRatingSchema,
  comment: reviewCommentSchema,
  status: reviewStatusSchema,
  createdAt: utcDateTimeSchema,
  updatedAt: utcDateTimeSchema,
});
export type Review = z.infer<typeof reviewSchema>;

/**
 * The status, the user and the times aren't picked. Since a plain object schema strips unknown
 * keys, a status sent along is dropped and never reaches the parsed request.
 */
export const createReviewRequestSchema = reviewSchema.pick({
  masterId: true,
  masterOrder: true,
  rating: true,
  comment: true,
});
export type CreateReviewRequest = z.infer<typeof createReviewRequestSchema>;
export const createReviewResponseSchema = z.object({ review: reviewSchema });

/**
 * Carries the writer's display name and avatar in place of userId. The name must be sent, though
 * it may be null, while a missing avatar becomes null.
 */
export const masterReviewListItemSchema = reviewSchema
  .pick({ id: true, rating: true, comment: true, createdAt: true })
  .extend({
    reviewerDisplayName: trimmedText().nullable(),
    reviewerAvatarUrl: z.url().nullable().default(null),
  });
export type MasterReviewListItem = z.infer<typeof masterReviewListItemSchema>;

/**
 * A field added here is at once accepted by the list query, so the code that sorts has to know it
 * too.
 */
export const masterReviewSortFieldSchema = z.enum(['createdAt']);
export const reviewSortOrderSchema = z.enum(['asc', 'desc']);

export const getMasterReviewsParamsSchema = z.object({ masterId: trimmedText() });
/**
 * An empty query gives limit 10 with the newest reviews first. A limit of 21 is refused, not cut
 * to 20.
 */
export const listMasterReviewsQuerySchema = z.object({
  limit: numberLikeSchema.int().min(1).max(20).default(10),
  sortBy: masterReviewSortFieldSchema.default('createdAt'),
  sortOrder: reviewSortOrderSchema.default('desc'),
});
/**
 * The caller's side, where fields with a default may be left out; the type below has them filled
 * in.
 */
export type ListMasterReviewsInput = z.input<typeof listMasterReviewsQuerySchema>;
export type ListMasterReviewsQuery = z.infer<typeof listMasterReviewsQuerySchema>;
export const getMasterReviewsResponseSchema = z.object({ reviews: z.array(masterReviewListItemSchema) });

export const reviewEligibilityReasonSchema = z.enum([
  'eligible',
  'already_reviewed',
  'no_completed_order',
  'master_not_found',
]);
export type ReviewEligibilityReason = z.infer<typeof reviewEligibilityReasonSchema>;

/**
 * The fields aren't checked against each other, so whoever builds this has to keep canSubmit in
 * line with the reason.
 */
export const reviewEligibilitySchema = z.object({
  masterId: trimmedText().nullable(),
  canSubmit: z.boolean(),
  reason: reviewEligibilityReasonSchema,
  /** The completed order that a new review would belong to. */
  masterOrder: trimmedText().nullable(),
  masterChatSessionId: sessionIdSchema,
  existingReviewId: trimmedText().nullable(),
});
export type ReviewEligibility = z.infer<typeof reviewEligibilitySchema>;

export const getMasterReviewEligibilityParamsSchema = getMasterReviewsParamsSchema;
export const getMasterReviewEligibilityResponseSchema = z.object({ eligibility: reviewEligibilitySchema });

export const getMasterChatReviewEligibilityParamsSchema = z.object({ sessionId: z.uuid() });
export const getMasterChatReviewEligibilityResponseSchema = getMasterReviewEligibilityResponseSchema;

/**
 * Builds on the parameters of the eligibility check, so both identify the chat by the same
 * sessionId. The request names neither master nor order.
 */
export const createMasterChatReviewRequestSchema = getMasterChatReviewEligibilityParamsSchema.extend({
  rating: reviewRatingSchema,
  comment: reviewCommentSchema,
});
export type CreateMasterChatReviewRequest = z.infer<typeof createMasterChatReviewRequestSchema>;
export const createMasterChatReviewResponseSchema = createReviewResponseSchema;
