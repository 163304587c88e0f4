export { getMasterChatSession, listMasterChatSessions } from '../sessions/master-chat-sessions.service';
export { paidMasterChatSessionSchema } from '../sessions/paid-session';
export { useMasterChatSessions } from '../sessions/use-master-chat-sessions';
