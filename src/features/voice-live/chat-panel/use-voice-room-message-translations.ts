/*
 * Picks the visible messages worth translating and hands them to the general translation hook,
 * with the room's chat service doing the work. The list reports visible ids, which narrow the
 * messages to `inView`.
 */
import type { VoiceRoomChatAccess } from '@orlavo/shared-types/voice-room';
import { useMemo, useState } from 'react';
import { useMessageTranslations } from '@/features/message-translation/public/translate';
import { voiceRoomChatService } from '../chat/voice-room-chat';
import type { VoiceRoomChatMessage } from '../runtime/room-state';

interface RoomChat {
  chat?: VoiceRoomChatAccess;
  messages: VoiceRoomChatMessage[];
}

/**
 * System lines, the user's own messages and blank text are left untranslated.
 */
const isForeign = ({ kind, sender, text }: VoiceRoomChatMessage) =>
  kind !== 'system' && sender === 'peer' && text.trim() !== '';

/** Translates what others have written, once it has been in view. */
export function useVoiceRoomMessageTranslations({ chat, messages }: RoomChat) {
  const [visibleIds, onVisibleMessageIdsChange] = useState<string[]>([]);
  // A chat in any other state counts as none: the key becomes null and `execute` throws. Ready,
  // with room `r1` and conversation `c1`, the key is `r1:c1`.
  const readyChat = chat?.status === 'ready' ? chat : null;
  const inView = useMemo(
    () => messages.filter((message) => visibleIds.includes(message.id) && isForeign(message)),
    [messages, visibleIds],
  );
  const translationOf = useMessageTranslations({
    key: readyChat && `${readyChat.chatRoomId}:${readyChat.conversationId}`,
    messages: inView,
    execute: async ({ id: messageId, text }, targetLanguageCode) => {
      if (!readyChat) throw new Error('The room has no chat');
      return voiceRoomChatService.translateMessage(readyChat, { messageId, targetLanguageCode, text });
    },
  });
  return { translationOf, onVisibleMessageIdsChange };
}
