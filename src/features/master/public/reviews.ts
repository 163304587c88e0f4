export { listMasterReviews, submitMasterReview } from '../reviews/master-review.service';
export {
  askEligibility,
  type EligibilityOptions,
  loadReviewEligibility,
  masterUnavailable,
  toEligibilityMessageKey,
} from '../reviews/review-eligibility';
export { useReviewSubmission } from '../reviews/use-review-submission';
