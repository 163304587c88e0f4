export {
  NewcomerConsultationReplacementModal,
  type NewcomerReplacementState,
} from '../replacement/NewcomerConsultationReplacementModal';
export { dismissNewcomerReplacement, hasDismissedNewcomerReplacement } from '../services/device-flags';
