export { useMasterChatUnreadCount } from '../inbox/use-master-chat-unread-count';
