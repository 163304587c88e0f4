export { RecommendationsSection } from '../../recommendations/RecommendationsSection';
export { ReportsSection } from './ReportsSection';
