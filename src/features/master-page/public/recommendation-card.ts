export {
  ProfileRecommendationCardContent,
  profileRecommendationCardStyles,
} from '../cards/ProfileRecommendationCardContent';
