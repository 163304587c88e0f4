export { PartyMasterAstrologerCard } from '../recommendations/PartyMasterAstrologerCard';
