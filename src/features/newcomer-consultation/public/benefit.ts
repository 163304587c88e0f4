export { newcomerConsultationQueryKeys } from '../queries/keys';
export {
  useNewcomerConsultation,
  useNewcomerConsultationAttempt,
} from '../queries/use-newcomer-consultation';
