export {
  PENDING_TEXT_CONSULTATION_ALERTS_QUERY_KEY,
  usePendingConsultationPresentationBusy,
} from '../pending-orders/use-pending-alerts';
