export { PartyMasterAstrologerCard } from '../cards/PartyMasterAstrologerCard';
export { PartyMasterRecommendationCard } from '../cards/PartyMasterRecommendationCard';
