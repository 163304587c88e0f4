import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { useRouter } from 'expo-router';
import { useMemo, useState } from 'react';
import { mapLocaleToTranslationLanguage } from '@/i18n';
import { newUuid } from '@/platform/ids';
import { useLocaleStore } from '@/store/locale.store';
import { useAsyncSingleFlight } from '@/ui/press/Pressable';
import { adoptChatConversation } from '../../dialogue/conversation-query';
import { createChatDialogueConversation } from '../../dialogue/server/chat-dialogue.service';
import { leaveOpeningChoices, type OpeningChoices } from '../opening-choices';

/** Begins a conversation with a question, which the conversation then asks by itself. */
export function useFirstQuestion(initialRoleId: ChatRoleId, choices: OpeningChoices) {
  const router = useRouter();
  const locale = mapLocaleToTranslationLanguage(useLocaleStore((state) => state.locale));
  // Asked again, it is the same conversation: the server may have created it although the answer got lost.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another character has a conversation of their own
  const conversationId = useMemo(newUuid, [initialRoleId]);
  const [hasFailed, setFailed] = useState(false);
  const { run: ask, isRunning: isAsking } = useAsyncSingleFlight(async (question: string) => {
    const initialPrompt = question.trim();
    if (!initialPrompt) return;
    setFailed(false);
    try {
      adoptChatConversation(await createChatDialogueConversation({ conversationId, initialRoleId, locale }));
      leaveOpeningChoices(conversationId, choices);
      const params = { id: conversationId, launchKind: 'initial-prompt', initialPrompt };
      router.replace({ pathname: '/ai-talk-chat', params });
    } catch {
      setFailed(true);
    }
  });
  return { ask, isAsking, hasFailed };
}
