export {
  type ConversationPreview,
  getPaidMasterChatPeer,
  getPaidMasterChatPreviewKey,
  getTencentConversationKey,
  type TencentConversationBinding,
} from '../client/conversation-key';
