export { readNewcomerConsultationBusinessError } from '../server/business-error';
