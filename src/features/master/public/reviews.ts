export { submitMasterReview } from '../services/master-review.service';
