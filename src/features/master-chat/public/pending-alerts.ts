export { PENDING_TEXT_CONSULTATION_ALERTS_QUERY_KEY } from '../queries/keys';
export {
  usePendingConsultationPresentationBusy,
  usePendingTextConsultationAlerts,
} from '../queries/use-pending-alerts';
