export {
  MASTER_CHAT_LOCAL_FAILURE_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_CLIENT_MESSAGE_ID_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_ERROR_CODE_ATTRIBUTE_KEY,
} from '../im/attributes';
export type { TencentChatMessage } from '../im/chat-message';
export { getTencentMasterChatClient, subscribeTencentCommunicationRecovery } from '../im/clients';
export type { TencentMasterChatClientService } from '../im/TencentMasterChatClientService';
