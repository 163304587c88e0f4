export { askEligibility } from '../reviews/review-eligibility';
export { StarRatingInput } from '../reviews/StarRatingInput';
export { submitMasterReview } from '../services/master-review.service';
