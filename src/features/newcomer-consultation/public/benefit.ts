export {
  useNewcomerConsultation,
  useNewcomerConsultationAttempt,
} from '../queries/use-newcomer-consultation';
