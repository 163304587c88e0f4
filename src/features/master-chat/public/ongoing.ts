export { OngoingConsultationsEntry } from '../ongoing/OngoingConsultationsEntry';
export { resolveOngoingConsultationsEntryRoute } from '../ongoing/ongoing-rules';
export { useOngoingConsultations } from '../ongoing/use-ongoing-consultations';
