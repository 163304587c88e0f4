export {
  useNewcomerConsultation,
  useNewcomerConsultationAttempt,
} from '../server/use-newcomer-consultation';
