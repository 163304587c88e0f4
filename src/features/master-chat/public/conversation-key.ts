export {
  type ConversationPreview,
  getPaidMasterChatPreviewKey,
  getTencentConversationKey,
  type TencentConversationBinding,
} from '../im/conversation-key';
