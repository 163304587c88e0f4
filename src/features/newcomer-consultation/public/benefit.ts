export { newcomerConsultationQueryKeys } from '../server/keys';
export {
  useNewcomerConsultation,
  useNewcomerConsultationAttempt,
} from '../server/use-newcomer-consultation';
