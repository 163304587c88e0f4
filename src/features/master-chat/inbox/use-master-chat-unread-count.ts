// Masters receive no messages yet.
export const useMasterChatUnreadCount = () => ({ unreadCount: 0 });
