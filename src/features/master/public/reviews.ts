export { askEligibility } from '../reviews/review-eligibility';
export { StarRatingInput } from '../reviews/StarRatingInput';
export { useReviewSubmission } from '../reviews/use-review-submission';
export { submitMasterReview } from '../services/master-review.service';
