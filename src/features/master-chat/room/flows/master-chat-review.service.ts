/*
 * Asks whether a session's consultation may be reviewed, and sends the review. Each call parses
 * its input before the request and the answer after it, so a malformed value on either side
 * rejects the promise and callers get parsed data only.
 */
import {
  type CreateMasterChatReviewRequest,
  createMasterChatReviewRequestSchema,
  createMasterChatReviewResponseSchema,
  getMasterChatReviewEligibilityParamsSchema,
  getMasterChatReviewEligibilityResponseSchema,
} from '@orlavo/shared-types/review';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';

export async function getMasterChatReviewEligibility(sessionId: string) {
  const params = getMasterChatReviewEligibilityParamsSchema.parse({ sessionId });
  const url = buildApiUrl(apiPath`/reviews/master-chat/${params.sessionId}/eligibility`);
  return getMasterChatReviewEligibilityResponseSchema.parse(await apiGet(url));
}

export async function submitMasterChatReview(review: CreateMasterChatReviewRequest) {
  const body = createMasterChatReviewRequestSchema.parse(review);
  return createMasterChatReviewResponseSchema.parse(await apiPost(buildApiUrl('/reviews/master-chat'), body));
}
