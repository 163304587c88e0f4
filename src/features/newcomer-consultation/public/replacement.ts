export { dismissNewcomerReplacement, hasDismissedNewcomerReplacement } from '../device-flags';
export {
  NewcomerConsultationReplacementModal,
  type NewcomerReplacementState,
} from '../replacement/NewcomerConsultationReplacementModal';
