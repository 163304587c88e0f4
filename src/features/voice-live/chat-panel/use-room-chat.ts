/*
 * Joins the room's live messages with the reader's own view of them and with a sender that lasts
 * as long as the component. Messages come from the runtime store, pass through the hidden windows
 * loaded by query, and go on to translation and to the caller. Sending runs through one
 * `createMessageSender`, which reads changing values through a ref and reports progress back as
 * `isSending`.
 */
import type { VoiceRoom } from '@orlavo/shared-types/voice-room';
import { useQuery } from '@tanstack/react-query';
import { useMemo, useRef, useState } from 'react';
import { type TextKey, useTranslation } from '@/i18n';
import { useAuthStore } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { voiceRoomChatService } from '../chat/voice-room-chat';
import {
  appendVoiceRoomChatMessages,
  markVoiceRoomChatMessageFailed,
  replaceVoiceRoomChatMessage,
} from '../runtime/chat';
import { logVoiceRoomWarning } from '../runtime/log';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { getVoiceRoomManagementMessageVisibility } from '../services/management';
import { createMessageSender } from './create-message-sender';
import { filterVoiceRoomChatMessages } from './hidden-messages';
import type { RoomComposer } from './use-room-composer';
import { useVoiceRoomChatMutedState } from './use-voice-room-chat-muted-state';
import { useVoiceRoomMessageTranslations } from './use-voice-room-message-translations';

/**
 * One shared array rather than a fresh `[]` per render: a new one would change the `useMemo`
 * dependency below and filter all messages again on each render until the query has data.
 */
const NO_WINDOWS: Awaited<ReturnType<typeof getVoiceRoomManagementMessageVisibility>>['items'] = [];

interface RoomChatOptions {
  room: VoiceRoom;
  composer: RoomComposer;
  notices: Record<'muted' | 'connecting', TextKey<'party'>>;
}

/**
 * Exported so that other code can address this cached query; the room id keeps rooms apart.
 */
export const hiddenMessagesKey = (roomId: string) => ['party', 'hidden-messages', roomId];

/** The room's chat as this user sees it, and sending in it. */
export function useRoomChat({ room: { roomId, chatHidden }, composer, notices }: RoomChatOptions) {
  const { t } = useTranslation('party');
  const chat = useVoiceRoomRuntimeStore((state) => state.activeEnvelope?.chat);
  const all = useVoiceRoomRuntimeStore((state) => state.chatMessages);
  const muted = useVoiceRoomChatMutedState(roomId);
  const [isSending, setSending] = useState(false);

  const { data: windows = NO_WINDOWS } = useQuery({
    queryKey: hiddenMessagesKey(roomId),
    queryFn: async () => (await getVoiceRoomManagementMessageVisibility(roomId)).items,
  });
  const messages = useMemo(() => filterVoiceRoomChatMessages(all, windows), [all, windows]);

  // The sender is created once and would otherwise keep the first render's values. Writing the ref
  // on each render lets its callbacks see the present composer, texts and `chatHidden`.
  const latest = useRef({ chatHidden, composer, notices, t });
  latest.current = { chatHidden, composer, notices, t };
  // The initializer runs on the first render only, so a later `muted` would not be picked up; this
  // works because that hook returns the same object throughout.
  const [sendMessage] = useState(() =>
    createMessageSender({
      ...muted,
      getChat: () => useVoiceRoomRuntimeStore.getState().activeEnvelope?.chat,
      isChatHidden: () => latest.current.chatHidden,
      getProfile() {
        const user = useAuthStore.getState().authSession?.user;
        return { userId: user?.id, name: user?.name, avatarUrl: user?.avatarUrl };
      },
      send: (chat, text, clientMessageId) =>
        voiceRoomChatService.sendTextMessage(chat, text, clientMessageId),
      append: appendVoiceRoomChatMessages,
      replace: replaceVoiceRoomChatMessage,
      markFailed: markVoiceRoomChatMessageFailed,
      takeDraft: () => latest.current.composer.takeDraft(),
      onSending: setSending,
      showNotice: (notice) => showInfoToast(latest.current.t(latest.current.notices[notice])),
      onFailure: (error) =>
        logVoiceRoomWarning('chat:send:unavailable', {
          message: error instanceof Error ? error.message : String(error),
        }),
    }),
  );

  return {
    messages,
    isSending,
    ...useVoiceRoomMessageTranslations({ chat, messages }),
    // The draft is read at the moment of the call, and only if no text is passed.
    send: (text = composer.getDraft()) => void sendMessage(text),
  };
}
