export { buildDirectConversationQueryKey, DIRECT_CONVERSATIONS_QUERY_KEY } from '../queries/keys';
export {
  useCreateDirectConversation,
  useMarkDirectConversationRead,
  useReportAndBlockDirectConversation,
  useSendDirectMessage,
} from '../queries/mutations';
export { useDirectConversation, useDirectMessages } from '../queries/use-direct-conversation';
