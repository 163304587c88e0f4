/*
 * Talks to the review endpoints. Each call checks its input against the shared schema, sends the
 * request and then checks the answer, so callers get parsed data or a rejected promise.
 */
import {
  type CreateReviewRequest,
  createReviewRequestSchema,
  createReviewResponseSchema,
  getMasterReviewEligibilityParamsSchema,
  getMasterReviewEligibilityResponseSchema,
  getMasterReviewsParamsSchema,
  getMasterReviewsResponseSchema,
  type ListMasterReviewsInput,
  listMasterReviewsQuerySchema,
} from '@orlavo/shared-types/review';
import { apiGet, apiPath, apiPost, buildApiUrl, withQuery } from '@/services/api';
import { lenient } from '@/services/api/lenient';

/**
 * The query is parsed even when left out, so the schema sees an empty object. Only this answer is
 * parsed through lenient; the other two use their schemas as they are.
 */
export async function listMasterReviews(masterId: string, query: ListMasterReviewsInput = {}) {
  const params = getMasterReviewsParamsSchema.parse({ masterId });
  const path = withQuery(
    apiPath`/reviews/masters/${params.masterId}`,
    listMasterReviewsQuerySchema.parse(query),
  );
  return lenient(getMasterReviewsResponseSchema).parse(await apiGet(buildApiUrl(path)));
}

export async function getMasterReviewEligibility(masterId: string) {
  const params = getMasterReviewEligibilityParamsSchema.parse({ masterId });
  const path = apiPath`/reviews/masters/${params.masterId}/eligibility`;
  return getMasterReviewEligibilityResponseSchema.parse(await apiGet(buildApiUrl(path)));
}

/**
 * Input that the schema refuses throws before apiPost is reached, so nothing is sent.
 */
export async function submitMasterReview(review: CreateReviewRequest) {
  const body = createReviewRequestSchema.parse(review);
  return createReviewResponseSchema.parse(await apiPost(buildApiUrl('/reviews'), body));
}
