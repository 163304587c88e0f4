import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { mapLocaleToTranslationLanguage } from '@/i18n';
import { newUuid } from '@/platform/ids';
import { useLocaleStore } from '@/store/locale.store';
import { useAsyncSingleFlight } from '@/ui/Pressable';
import { createChatDialogueConversation } from '../../dialogue/services/chat-dialogue.service';

/** Begins a conversation with a question, which the conversation then asks by itself. */
export function useFirstQuestion(initialRoleId: ChatRoleId) {
  const router = useRouter();
  const locale = mapLocaleToTranslationLanguage(useLocaleStore((state) => state.locale));
  const [hasFailed, setFailed] = useState(false);
  const { run: ask, isRunning: isAsking } = useAsyncSingleFlight(async (question: string) => {
    const initialPrompt = question.trim();
    if (!initialPrompt) return;
    setFailed(false);
    try {
      const { id } = await createChatDialogueConversation({
        conversationId: newUuid(),
        initialRoleId,
        locale,
      });
      const params = { id, launchKind: 'initial-prompt', initialPrompt };
      router.replace({ pathname: '/ai-talk-chat', params });
    } catch {
      setFailed(true);
    }
  });
  return { ask, isAsking, hasFailed };
}
