/*
 * Reads a conversation and its messages through two queries whose keys share a prefix. Entering
 * the conversation comes first: its answer tells the kind, which the caller passes to
 * useDirectMessages, and it may also make the cached messages stale.
 */
import type { DirectConversationKind } from '@orlavo/shared-types/direct-message';
import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useUserId } from '@/store/auth.store';
import { enterDirectConversation, listDirectMessages } from './direct-messaging.service';
import { buildDirectConversationQueryKey, buildDirectMessagesQueryKey } from './keys';

/** Every fetch enters the conversation, and entering a master's may add an automatic reply. */
export function useDirectConversation(conversationId: string | undefined) {
  const queryClient = useQueryClient();
  const userId = useUserId();

  async function enter(id: string) {
    const answer = await enterDirectConversation(id);
    if (answer.conversation.kind === 'master_auto_reply') {
      const messages = { queryKey: buildDirectMessagesQueryKey(id, userId), exact: true };
      // A message fetch already under way may have begun before the automatic reply existed, so it
      // is cancelled before a new one is asked for.
      await queryClient.cancelQueries(messages);
      // Not awaited, so the conversation is shown without waiting for its messages.
      void queryClient.invalidateQueries(messages);
    }
    return answer;
  }

  return useQuery({
    queryKey: buildDirectConversationQueryKey(conversationId, userId),
    queryFn: conversationId ? () => enter(conversationId) : skipToken,
  });
}

/**
 * Stays disabled until the kind is known to be master_auto_reply, and for other kinds altogether.
 */
export function useDirectMessages(
  conversationId: string | undefined,
  kind: DirectConversationKind | undefined,
) {
  return useQuery({
    queryKey: buildDirectMessagesQueryKey(conversationId, useUserId()),
    queryFn: conversationId ? () => listDirectMessages(conversationId) : skipToken,
    enabled: kind === 'master_auto_reply',
  });
}
