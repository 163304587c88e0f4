export { useMasterChatUnreadCount } from '../queries/use-master-chat-unread-count';
