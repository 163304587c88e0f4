import type { ChatDialogueConversation } from '@orlavo/shared-types/chat';
import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/core/query-client';
import { getUserId, useUserId } from '@/store/auth.store';
import { chatTalkKeys } from './chat-talk-keys';
import { keepEqualParts } from './same-content';
import { getChatTalkConversation } from './server/chat-talk.service';

/** Keeps what is unchanged itself, and never lets an older record replace a newer one. */
export const keepLatestConversation = (
  previous: ChatDialogueConversation | undefined,
  next: ChatDialogueConversation,
): ChatDialogueConversation =>
  previous && previous.revision > next.revision ? previous : keepEqualParts(previous, next);

export function useChatTalkConversation(id: string) {
  const userId = useUserId();
  return useQuery({
    queryKey: chatTalkKeys.conversation(userId ?? null, id),
    queryFn: () => getChatTalkConversation(id),
    enabled: Boolean(userId && id),
    structuralSharing: (previous, next) =>
      keepLatestConversation(
        previous as ChatDialogueConversation | undefined,
        next as ChatDialogueConversation,
      ),
  });
}

/** Takes over a record that an answer brought along. Hand it to the dialogue and to the hand-off. */
export function adoptChatConversation(conversation: ChatDialogueConversation): void {
  const userId = getUserId();
  if (!userId) return;
  queryClient.setQueryData<ChatDialogueConversation>(
    chatTalkKeys.conversation(userId, conversation.id),
    (previous) => keepLatestConversation(previous, conversation),
  );
}
