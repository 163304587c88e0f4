/*
 * Runs one query per agent, each asking for a single conversation, and folds the answers into one
 * record keyed by role. The user's id is part of each key, so accounts don't share cached answers,
 * and without a signed-in user no request goes out.
 */
import type { ChatAgent, ChatDialogueConversation, ChatRoleId } from '@orlavo/shared-types/chat';
import { useQueries } from '@tanstack/react-query';
import { useAuthStore } from '@/store/auth.store';
import { chatTalkKeys } from '../dialogue/chat-talk-keys';
import { listChatTalkConversations } from '../dialogue/server/chat-talk.service';

type LatestConversations = Partial<Record<ChatRoleId, ChatDialogueConversation>>;

/**
 * One shared array, so the default keeps its identity between renders.
 */
const NO_AGENTS: readonly ChatAgent[] = [];

/** With each character, the conversation that was alive last. */
export function useLatestConversations(agents: readonly ChatAgent[] = NO_AGENTS): LatestConversations {
  const userId = useAuthStore((state) => state.authSession?.user.id) ?? null;
  return useQueries({
    queries: agents.map(({ roleId }) => ({
      queryKey: [...chatTalkKeys.lists(userId), 'latest', roleId],
      queryFn: () => listChatTalkConversations({ roleId, limit: 1 }),
      enabled: userId !== null,
    })),
    // Answers keep the order of `queries`, so answer i belongs to `agents[i]`. A role without
    // data, or with an empty list, has an undefined value.
    combine: (answers) =>
      Object.fromEntries(
        answers.map(({ data }, index) => [agents[index]?.roleId, data?.conversations[0]]),
      ) as LatestConversations,
  });
}
