export {
  getPaidMasterChatPeer,
  getPaidMasterChatPreviewKey,
  getTencentConversationKey,
  type TencentConversationBinding,
} from '../client/conversation-key';
