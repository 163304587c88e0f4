import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useTranslation } from '@/i18n';
import { mapLocaleToTranslationLanguage } from '@/i18n/translation-language';
import { translateChatMessage } from './translate-chat-message';

interface Message {
  id: string;
  text: string;
}

interface Conversation {
  /** Names the conversation, and goes before its messages' ids in the cache. Null while it isn't known. */
  key: string | null;
  /** The other side's, oldest first. */
  messages: readonly Message[];
  execute(message: Message, targetLanguageCode: string): Promise<string>;
}

const keyOf = ({ id, text }: Message) => `${id}\n${text}`;

/** Translates each message once into the app's language, the newest first. Gives the look-up for the results. */
export function useMessageTranslations({ key, messages, execute }: Conversation) {
  const { i18n } = useTranslation();
  const targetLocale = mapLocaleToTranslationLanguage(i18n.resolvedLanguage ?? i18n.language);
  // A new one for another conversation or language, so what arrives late for the old one is never shown.
  const scope = useMemo(() => ({ key, targetLocale, asked: new Set<string>() }), [key, targetLocale]);
  const [found, setFound] = useState({ scope, texts: new Map<string, string>() });
  const latest = useRef({ scope, execute });
  latest.current = { scope, execute };

  useEffect(() => {
    if (!scope.key) return;
    const { execute } = latest.current;
    for (const message of [...messages].reverse()) {
      if (scope.asked.has(keyOf(message))) continue;
      scope.asked.add(keyOf(message));
      translateChatMessage({
        messageId: `${scope.key}:${message.id}`,
        sourceText: message.text,
        targetLocale: scope.targetLocale,
        execute: (language) => execute(message, language),
      })
        .then((text) => {
          if (!text || latest.current.scope !== scope) return;
          setFound((held) => ({
            scope,
            texts: new Map(held.scope === scope ? held.texts : []).set(keyOf(message), text),
          }));
        })
        .catch(() => {});
    }
  }, [messages, scope]);

  return useCallback(
    (message: Message) => (found.scope === scope ? found.texts.get(keyOf(message)) : undefined),
    [found, scope],
  );
}
