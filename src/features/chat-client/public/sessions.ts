export { MASTER_CHAT_SESSIONS_QUERY_KEY, MASTER_CHAT_SESSIONS_STALE_TIME_MS } from '../sessions/keys';
export {
  createMasterChatAuth,
  createTencentCommunicationAuth,
  getMasterChatSession,
  listMasterChatSessions,
} from '../sessions/master-chat-sessions.service';
export { paidMasterChatSessionSchema } from '../sessions/paid-session';
export { useMasterChatSessions } from '../sessions/use-master-chat-sessions';
