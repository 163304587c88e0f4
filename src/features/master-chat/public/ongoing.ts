export { OngoingConsultationsEntry } from '../ongoing/OngoingConsultationsEntry';
export {
  buildOngoingConsultationRoute,
  resolveOngoingConsultationsEntryRoute,
} from '../ongoing/ongoing-rules';
export {
  getOngoingConsultationsQueryKey,
  ONGOING_CONSULTATIONS_QUERY_KEY,
  useOngoingConsultations,
} from '../ongoing/use-ongoing-consultations';
