import type { AppLocale } from '@orlavo/shared-types/common';
import { useQuery } from '@tanstack/react-query';
import { mapLocaleToTranslationLanguage } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { chatTalkKeys } from '../dialogue/chat-talk-keys';
import { loadChatAgentCatalog } from '../dialogue/server/chat-dialogue.service';

/** The five characters in the reader's language: names, questions, and who is there to talk. */
export function useChatAgentCatalog({
  locale,
  enabled = true,
  ...freshness
}: {
  locale?: AppLocale;
  enabled?: boolean;
  staleTime?: number;
} = {}) {
  const userId = useUserId();
  const language = mapLocaleToTranslationLanguage(useLocaleStore((state) => locale ?? state.locale));
  return useQuery({
    queryKey: chatTalkKeys.agents(userId ?? null, language),
    queryFn: () => loadChatAgentCatalog(language),
    enabled: enabled && Boolean(userId),
    ...freshness,
  });
}
