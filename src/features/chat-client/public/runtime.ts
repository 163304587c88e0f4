export {
  clearMasterChatRuntimeForUser,
  ensureConnectedForMasterChatSession,
  ensureTencentCommunicationConnected,
  markMasterChatConversationAsRead,
  preloadMasterChatInbox,
  refreshMasterChatPreviews,
  subscribeToMasterChatIncomingMessages,
} from '../runtime/master-chat-runtime.service';
