export { readNewcomerConsultationBusinessError } from '../queries/business-error';
export { continueNewcomerConsultation } from '../queries/newcomer-consultation.service';
export { getFreeDurationMinutes } from '../room/free-time';
export { NewcomerConsultationRoomStatus } from '../room/NewcomerConsultationRoomStatus';
export { NewcomerContinuationDecisionModal } from '../room/NewcomerContinuationDecisionModal';
export { NewcomerEndConsultationModal } from '../room/NewcomerEndConsultationModal';
export { useNewcomerCallProgress } from '../room/use-newcomer-call-progress';
export { trackNewcomerConsultation } from '../telemetry/analytics';
