export { resolveMasterTextConsultationEntry } from '../entry/master-chat-entry.service';
export { useOpenMasterTextConsultation } from '../entry/use-open-master-text-consultation';
