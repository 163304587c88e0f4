export { useNewcomerConsultationActions } from '../server/use-newcomer-consultation-actions';
