export { ReviewModal, type ReviewModalProps } from '../reviews/ReviewModal';
export { STAR_GOLD, StarRatingInput } from '../reviews/StarRatingInput';
