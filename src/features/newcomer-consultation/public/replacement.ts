export {
  NewcomerConsultationReplacementModal,
  type NewcomerReplacementState,
} from '../modals/NewcomerConsultationReplacementModal';
export type { NewcomerReplacementCandidate } from '../modals/ReplacementCandidateCard';
export { dismissNewcomerReplacement, hasDismissedNewcomerReplacement } from '../services/device-flags';
