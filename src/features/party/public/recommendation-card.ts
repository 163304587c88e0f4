export {
  ProfileRecommendationCardContent,
  profileRecommendationCardStyles,
} from '../masters/ProfileRecommendationCardContent';
