export { ReviewModal, type ReviewModalProps } from '../reviews/ReviewModal';
export { STAR_GOLD, STARS, Star, StarRatingInput } from '../reviews/StarRatingInput';
