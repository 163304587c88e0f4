export { getFreeDurationMinutes } from '../room/free-time';
export { NewcomerConsultationRoomStatus } from '../room/NewcomerConsultationRoomStatus';
export { NewcomerContinuationDecisionModal } from '../room/NewcomerContinuationDecisionModal';
export { NewcomerEndConsultationModal } from '../room/NewcomerEndConsultationModal';
export { useNewcomerCallProgress } from '../room/use-newcomer-call-progress';
export { readNewcomerConsultationBusinessError } from '../server/business-error';
export { continueNewcomerConsultation } from '../server/newcomer-consultation.service';
export { trackNewcomerConsultation } from '../telemetry/analytics';
