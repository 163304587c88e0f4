export { readNewcomerConsultationBusinessError } from '../services/business-error';
