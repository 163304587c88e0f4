export {
  NewcomerConsultationReplacementModal,
  type NewcomerReplacementState,
} from '../modals/NewcomerConsultationReplacementModal';
export { dismissNewcomerReplacement, hasDismissedNewcomerReplacement } from '../services/device-flags';
