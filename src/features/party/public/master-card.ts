export { PartyMasterAstrologerCard } from '../masters/PartyMasterAstrologerCard';
