/*
 * Follows which messages are in view and passes the foreign ones among them on for translation.
 * The list reports visible ids through the returned callback, a timer hands them to state at most
 * once per interval, and only then does the selection change. Each request goes to the chat
 * service together with the room's ready chat.
 */
import type { VoiceRoomChatAccess } from '@orlavo/shared-types/voice-room';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useMessageTranslations } from '@/features/message-translation/public/translate';
import type { VoiceRoomChatMessage } from '../../runtime/room-state';
import { voiceRoomChatService } from '../voice-room-chat';

interface RoomChat {
  chat?: VoiceRoomChatAccess;
  messages: VoiceRoomChatMessage[];
}

const LOOK_EVERY_MS = 500;

/**
 * Leaves out system lines, the user's own messages and blank texts, none of which need
 * translating.
 */
const isForeign = ({ kind, sender, text }: VoiceRoomChatMessage) =>
  kind !== 'system' && sender === 'peer' && text.trim() !== '';

/** Translates what others have written, once it has been in view. */
export function useVoiceRoomMessageTranslations({ chat, messages }: RoomChat) {
  const { visibleIds, onVisibleMessageIdsChange } = useVisibleIds();
  const readyChat = chat?.status === 'ready' ? chat : null;
  const inView = useMemo(
    () => messages.filter((message) => visibleIds.includes(message.id) && isForeign(message)),
    [messages, visibleIds],
  );
  const translationOf = useMessageTranslations({
    key: readyChat && `${readyChat.chatRoomId}:${readyChat.conversationId}`,
    messages: inView,
    // Rejects while the chat isn't ready, so the service is only ever called with a ready one.
    execute: async ({ id: messageId, text }, targetLanguageCode) => {
      if (!readyChat) throw new Error('The room has no chat');
      return voiceRoomChatService.translateMessage(readyChat, { messageId, targetLanguageCode, text });
    },
  });
  return { translationOf, onVisibleMessageIdsChange };
}

/** Now and then: in a lively chat they change with every message. */
function useVisibleIds() {
  const [visibleIds, setVisibleIds] = useState<string[]>([]);
  const latest = useRef(visibleIds);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A timer still running at unmount would set state on a hook that is gone.
  useEffect(() => () => clearTimeout(timer.current), []);
  const onVisibleMessageIdsChange = useCallback((ids: string[]) => {
    latest.current = ids;
    // `??=` starts a timer only when none is running. Ids reported at 0, 200 and 400 ms give one
    // update at 500 ms, with those from 400; a steady stream can't put it off.
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      setVisibleIds(latest.current);
    }, LOOK_EVERY_MS);
  }, []);
  return { visibleIds, onVisibleMessageIdsChange };
}
