/*
 * Asks for a translation of a text message that the other side wrote and returns it once it has
 * come. The answer is held under a key made of message id, text and target language, so one that
 * belongs to earlier values isn't returned.
 */
import { useEffect, useState } from 'react';
import { translateChatMessage } from '@/features/message-translation/public/translate';
import { useLocaleStore } from '@/store/locale.store';
import type { RoomChatMessage } from './messages';
import type { TranslationRequest } from './RealtimeCallChatService';

/** What the other side has written, in the app's language. Without one, nothing is said. */
export function useMessageTranslation(
  { id: messageId, text, type, isLocal }: RoomChatMessage,
  translate: ((request: TranslationRequest) => Promise<string>) | null,
): string | null {
  const targetLocale = useLocaleStore((state) => state.locale);
  const key = JSON.stringify([messageId, text, targetLocale]);
  const [held, setHeld] = useState<{ key: string; translation: string | null }>();
  // A held null also counts as an answer and isn't asked for again. A rejected request holds
  // nothing, so the message stays wanted until a dependency of the effect changes.
  const isWanted = type === 'text' && !isLocal && held?.key !== key;

  useEffect(() => {
    if (!isWanted || !translate) return;
    let isCurrent = true;
    const execute = (targetLanguageCode: string) => translate({ messageId, targetLanguageCode, text });
    translateChatMessage({ execute, messageId, sourceText: text, targetLocale }).then(
      (translation) => isCurrent && setHeld({ key, translation }),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [isWanted, translate, key, messageId, text, targetLocale]);

  return held?.key === key ? held.translation : null;
}
