export { NewcomerConsultationReminderButton } from '../start/NewcomerConsultationReminderButton';
export { NewcomerConsultationStartModal } from '../start/NewcomerConsultationStartModal';
