export {
  clearMasterChatRuntimeForUser,
  ensureConnectedForMasterChatSession,
  ensureTencentCommunicationConnected,
  markMasterChatConversationAsRead,
  preloadMasterChatInbox,
  refreshMasterChatPreviews,
  subscribeToMasterChatIncomingMessages,
} from '../services/master-chat-runtime.service';
