/*
 * Gives a page one launcher for its whole life and supplies it with ids, the user, the server call
 * and the navigation. When the launcher enters a conversation, that is put into the query cache,
 * the lists are marked stale, the page is told, and the chat opens.
 */
import type { ChatAgent, ChatDialogueConversation } from '@orlavo/shared-types/chat';
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { queryClient } from '@/core/query-client';
import { newUuid } from '@/platform/ids';
import { getUserId } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { chatTalkKeys } from '../../dialogue/chat-talk-keys';
import { adoptChatConversation } from '../../dialogue/conversation-query';
import { createChatDialogueConversation } from '../../dialogue/server/chat-dialogue.service';
import { createTalkLauncher, type TalkLauncher } from './create-talk-launcher';
import type { AiTalkLaunch } from './talk-launch';
import { useChatTalkPreferences } from './talk-preferences';

export function useTalkLauncher(
  isDirect: boolean,
  agents: readonly ChatAgent[] | undefined,
  onEnter: () => void,
): TalkLauncher {
  // The launcher is built once, so it reads the agents and the callback through this ref. Captured
  // directly, they would stay those of the first render.
  const latest = useRef({ agents, onEnter });
  latest.current = { agents, onEnter };

  // The initializer runs on the first render only: a later change of isDirect doesn't reach the
  // launcher.
  return useState(() =>
    createTalkLauncher({
      isDirect,
      newId: newUuid,
      getUserId,
      getAgents: () => latest.current.agents,
      createConversation: (conversationId, initialRoleId) =>
        createChatDialogueConversation({
          conversationId,
          initialRoleId,
          locale: useLocaleStore.getState().locale,
        }),
      selectRole: useChatTalkPreferences.getState().setSelectedRoleId,
      enter(conversation, launch) {
        adoptChatConversation(conversation);
        void queryClient.invalidateQueries({ queryKey: chatTalkKeys.lists(getUserId() ?? null) });
        latest.current.onEnter();
        openConversation(conversation, launch, isDirect);
      },
    }),
  )[0];
}

function openConversation({ id }: ChatDialogueConversation, launch?: AiTalkLaunch, isReplacing = false) {
  // Without a launch the kind is 'manual', and an empty prompt is left out of the parameters
  // altogether.
  const params = {
    id,
    launchKind: launch?.kind ?? 'manual',
    ...(launch?.initialPrompt && { initialPrompt: launch.initialPrompt }),
  };
  // A direct page is replaced, so that Back skips it instead of returning to a page that launches.
  if (isReplacing) return router.replace({ pathname: '/ai-talk-chat', params });
  // Back from the conversation, the page must not ask the same again.
  router.setParams({ initialPrompt: undefined, entryToken: undefined });
  router.push({ pathname: '/ai-talk-chat', params });
}
