import { clearChatHistoryMemoryCache } from './history/chat-history-cache';
import { useChatConversationPointerStore } from './history/conversation-pointer.store';
import { dropPendingQuestions } from './home/launch/pending-questions';

/** Forgets what the user has said and what they meant to ask. */
export function clearAiTalkState(userId?: string): void {
  dropPendingQuestions();
  clearChatHistoryMemoryCache(userId);
  useChatConversationPointerStore.getState().clearAllPointers();
}
