export { useNewcomerConsultationActions } from '../queries/use-newcomer-consultation-actions';
