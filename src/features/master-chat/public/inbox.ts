export { useMasterChatInbox } from '../inbox/use-master-chat-inbox';
