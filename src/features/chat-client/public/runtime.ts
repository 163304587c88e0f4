export {
  clearMasterChatRuntimeForUser,
  markMasterChatConversationAsRead,
  refreshMasterChatPreviews,
} from '../runtime/master-chat-runtime.service';
