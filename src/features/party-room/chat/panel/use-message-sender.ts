/*
 * Ties the message sender to the app: the room's store, the chat service, the toasts and the
 * composer. The sender is made once and outlives renders, so whatever may change is read at the
 * moment of use, from a store's `getState` or from a ref. Its `onSending` port feeds the state
 * that the hook returns.
 */
import { useRef, useState } from 'react';
import { getErrorMessage } from '@/core/failure';
import { type TextKey, useTranslation } from '@/i18n';
import { useAuthStore } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import {
  appendVoiceRoomChatMessages,
  markVoiceRoomChatMessageFailed,
  replaceVoiceRoomChatMessage,
} from '../../runtime/chat';
import { logVoiceRoomWarning } from '../../runtime/log';
import { getActiveRoomId, useVoiceRoomRuntimeStore } from '../../runtime/room-state';
import { chatMute } from '../chat-mute';
import { voiceRoomChatService } from '../voice-room-chat';
import { readWriting, type WhyNotWrite } from '../writing';
import { createMessageSender } from './create-message-sender';
import type { RoomComposer } from './use-room-composer';

interface MessageSenderOptions {
  composer: RoomComposer;
  notices: Record<WhyNotWrite, TextKey<'party'>>;
}

export function useMessageSender({ composer, notices }: MessageSenderOptions) {
  const { t } = useTranslation('party');
  const [isSending, setSending] = useState(false);
  const latest = useRef({ composer, notices, t });
  // Renewed with each render, since the ports below close over the first one and would otherwise
  // keep its composer, notices and language.
  latest.current = { composer, notices, t };

  // The initialiser runs once per mount. A sender made anew on each render would start unlocked
  // and let a second text through during a send.
  const [sendMessage] = useState(() =>
    createMessageSender({
      // The sender reads this again after a refresh, so it has to see the store as it is then.
      getWriting: () => readWriting(useVoiceRoomRuntimeStore.getState()),
      refreshMute: chatMute.refresh,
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
          message: getErrorMessage(error),
          roomId: getActiveRoomId(),
        }),
    }),
  );

  // Without an argument the draft is read at the moment of the call.
  return { isSending, send: (text = composer.getDraft()) => void sendMessage(text) };
}
