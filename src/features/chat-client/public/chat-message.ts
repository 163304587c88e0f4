export {
  MASTER_CHAT_LOCAL_FAILURE_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_CLIENT_MESSAGE_ID_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_ERROR_CODE_ATTRIBUTE_KEY,
  readPaidAttribute,
  SUPPRESS_PUSH_ATTRIBUTE_KEY,
} from '../client/attributes';
export type { TencentChatMessage } from '../client/chat-message';
export type { ConversationSubscription } from '../client/client-types';
