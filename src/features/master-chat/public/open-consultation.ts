export { useOpenMasterTextConsultation } from '../entry/use-open-master-text-consultation';
export { resolveMasterTextConsultationEntry } from '../services/master-chat-entry.service';
