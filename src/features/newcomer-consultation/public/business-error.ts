export { readNewcomerConsultationBusinessError } from '../queries/business-error';
