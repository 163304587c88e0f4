/*
 * Connects the message sender to the app: the runtime store supplies the chat, the auth store the
 * profile, and toasts show the notices. The sender is created once and outlives single renders, so
 * whatever can change between them is read through a ref at the moment it is needed. The hook
 * returns the busy state and a send function for the composer.
 */
import type { VoiceRoom } from '@orlavo/shared-types/voice-room';
import { useRef, useState } from 'react';
import { getErrorMessage } from '@/core/failure';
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
import { createMessageSender } from './create-message-sender';
import type { RoomComposer } from './use-room-composer';
import { useVoiceRoomChatMutedState } from './use-voice-room-chat-muted-state';

interface MessageSenderOptions {
  room: VoiceRoom;
  composer: RoomComposer;
  notices: Record<'muted' | 'connecting', TextKey<'party'>>;
}

export function useMessageSender({ room: { roomId, chatHidden }, composer, notices }: MessageSenderOptions) {
  const { t } = useTranslation('party');
  const muted = useVoiceRoomChatMutedState(roomId);
  const [isSending, setSending] = useState(false);
  // Holds the values of the latest render. The sender's functions were made in the first one and
  // would otherwise keep seeing that render's composer, texts and hidden state.
  const latest = useRef({ chatHidden, composer, notices, t });
  latest.current = { chatHidden, composer, notices, t };

  // Created in a state initialiser, so it runs once. The sender remembers in its closure that a
  // message is on its way, and a new sender on each render would forget it.
  const [sendMessage] = useState(() =>
    createMessageSender({
      ...muted,
      // Read from the store at the time of sending, so a chat that became ready after the first
      // render is found.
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
      // The composer is looked up on each call. Passing its takeDraft directly would tie the
      // sender to the first one.
      takeDraft: () => latest.current.composer.takeDraft(),
      onSending: setSending,
      showNotice: (notice) => showInfoToast(latest.current.t(latest.current.notices[notice])),
      onFailure: (error) =>
        logVoiceRoomWarning('chat:send:unavailable', { message: getErrorMessage(error), roomId }),
    }),
  );

  // Called without a text, it sends what the composer holds at that moment. The result isn't
  // awaited, and callers follow the progress through isSending.
  return { isSending, send: (text = composer.getDraft()) => void sendMessage(text) };
}
