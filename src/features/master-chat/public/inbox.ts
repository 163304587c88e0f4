export { type InboxItem, useMasterChatInbox } from '../inbox/use-master-chat-inbox';
