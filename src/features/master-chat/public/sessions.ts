export { MASTER_CHAT_SESSIONS_QUERY_KEY, MASTER_CHAT_SESSIONS_STALE_TIME_MS } from '../queries/keys';
export { useMasterChatSessions } from '../queries/use-master-chat-sessions';
export {
  activateMasterChatSession,
  createMasterChatAuth,
  createMasterChatSession,
  createTencentCommunicationAuth,
  endMasterChatConsultation,
  getMasterChatSession,
  listMasterChatSessions,
  listPendingTextConsultationAlerts,
  syncMasterChatConsultation,
} from '../services/master-chat.service';
