export {
  ProfileRecommendationCardContent,
  profileRecommendationCardStyles,
} from '../recommendations/ProfileRecommendationCardContent';
