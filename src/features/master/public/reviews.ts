export { StarRatingInput } from '../reviews/StarRatingInput';
export { submitMasterReview } from '../services/master-review.service';
export { askEligibility } from '../reviews/review-eligibility';
