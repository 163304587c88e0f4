export {
  activateMasterChatSession,
  createMasterChatSession,
  endMasterChatConsultation,
  listPendingTextConsultationAlerts,
  syncMasterChatConsultation,
} from '../session/master-chat.service';
