export { useNewcomerConsultation } from '../benefit/use-newcomer-consultation';
