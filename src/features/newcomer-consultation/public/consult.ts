export { NewcomerConsultationStartModal } from '../modals/NewcomerConsultationStartModal';
export { NewcomerConsultationReminderButton } from '../parts/NewcomerConsultationReminderButton';
