/*
 * Ties one chat object to the life of the screen. It supplies createDirectChat with the client,
 * requests, query refresh and toasts, and returns the store's state together with send and reload.
 * One string key decides when the timeline is loaded: a new session token, another binding, a
 * retry or a change in the takeover hook's returns alters it, and the old run is ended before the
 * next begins. Once the history is loaded, how far it was read goes to the server.
 */
import type { DirectConversation } from '@orlavo/shared-types/direct-message';
import { useQueryClient } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { whenNetworkIsBack } from '@/core/follow-network';
import { useAppActive } from '@/core/foreground';
import { getServerTime } from '@/core/time/server-time';
import { getTencentMasterChatClient } from '@/features/chat-client/public/client';
import {
  getTencentConversationKey,
  type TencentConversationBinding,
} from '@/features/chat-client/public/conversation-key';
import { acknowledgeReceivedDirectMessages } from '@/features/chat-client/public/receipts';
import { useMessagingTakeover } from '@/features/chat-client/public/takeover';
import { appI18n } from '@/i18n';
import { newUuid } from '@/platform/ids';
import { invalidateMessageCenter } from '@/services/message-center-query';
import { getCurrentAppSessionKey, useAuthStore } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { createDirectConversationAuth } from '../server/direct-messaging.service';
import { buildDirectConversationQueryKey } from '../server/keys';
import { useMarkDirectConversationRead, useSendDirectMessage } from '../server/mutations';
import { readSequenceOf } from '../timeline/local-messages';
import { createDirectChat } from './create-direct-chat';
import { getSendErrorCopy, logStep } from './errors';

/**
 * Null means that the provider isn't Tencent. send accepts that for a conversation the server
 * keeps, while a load between two people fails without a binding.
 */
function bindingOf({ id, transport }: DirectConversation): TencentConversationBinding | null {
  if (transport.provider !== 'tencent') return null;
  const { sdkAppId, environment, generation, peerUserId } = transport;
  return { domain: 'direct', businessConversationId: id, sdkAppId, environment, generation, peerUserId };
}

/** Its caller is keyed by the user and the conversation. */
export function useDirectChat(conversation: DirectConversation, appUserId: string) {
  const { id, kind, contactEstablished } = conversation;
  const queryClient = useQueryClient();
  // The selector looks the token up anew at each change of the auth store, so a renewed one
  // renders this hook again.
  const appSessionKey = useAuthStore(() => getCurrentAppSessionKey(appUserId));
  const { mutateAsync: createIntent } = useSendDirectMessage(id);
  // The initializer runs once per mount, so the ids caught here stay those of the first render.
  // The keyed caller is what makes that correct.
  const [chat] = useState(() => {
    // Without a fixed language, the toasts follow the one in use when they are shown.
    const t = appI18n.getFixedT(null, 'chat');
    const queryKey = buildDirectConversationQueryKey(id, appUserId);
    return createDirectChat({
      getClient: () => getTencentMasterChatClient(appUserId),
      getSessionKey: getCurrentAppSessionKey,
      createAuth: () => createDirectConversationAuth(id),
      createIntent,
      acknowledge: acknowledgeReceivedDirectMessages,
      async refresh() {
        // This resolves even when the fetch fails, so the outcome is read from the query's status
        // below. exact keeps the call from reaching longer keys that begin with this one.
        await queryClient.invalidateQueries({ queryKey, exact: true });
        void invalidateMessageCenter(queryClient, appUserId);
        return queryClient.getQueryState(queryKey)?.status !== 'error';
      },
      onLoadFailed: () => showErrorToast(t('directMessaging.errors.loadFailed')),
      onSendFailed: (code) => showErrorToast(getSendErrorCopy(code, t)),
      newId: newUuid,
      now: getServerTime,
      log: logStep,
    });
  });
  const state = useStore(chat.store);

  const binding = bindingOf(conversation);
  const [retries, setRetries] = useState(0);
  const { isTakenOver, returns } = useMessagingTakeover();
  // By value: every receipt fetches the conversation again, which must not load the timeline again.
  const loadKey = [appSessionKey, binding && getTencentConversationKey(binding), retries, returns].join(':');
  // An effect event reads the latest binding and token without making them dependencies. A
  // conversation with a master is never loaded here.
  const load = useEffectEvent((_loadKey: string) =>
    kind === 'direct_user' && appSessionKey ? chat.load(binding, { appUserId, appSessionKey }) : undefined,
  );
  // load gives back the end of its run, which React calls before the next load and on unmount.
  useEffect(() => load(loadKey), [loadKey]);
  const reload = useCallback(() => setRetries((count) => count + 1), []);
  // Also while it loads: what was asked in a tunnel gets no answer.
  const isMissing = kind === 'direct_user' && state.history !== 'loaded';
  // The watch stops as soon as the history is loaded, so a later return of the network doesn't
  // load it again from here.
  useEffect(() => (isMissing ? whenNetworkIsBack(reload) : undefined), [isMissing, reload]);
  // Zero is never above the last mark, so nothing is reported until the history is loaded.
  useReadMarks(id, state.history === 'loaded' ? readSequenceOf(state.messages) : 0);

  return {
    ...state,
    isTakenOver: isTakenOver && kind === 'direct_user',
    reload,
    send: (text: string) => chat.send(text, binding, contactEstablished),
  };
}

/** Tells the server once how far the user has read, and once more after each return to the screen. */
function useReadMarks(conversationId: string, sequence: number) {
  const isFocused = useIsFocused();
  const isInView = useAppActive() && isFocused;
  const { mutate: markRead, isPending } = useMarkDirectConversationRead(conversationId);
  const marked = useRef(0);
  // A sequence of 5 is sent once, as 5 then isn't above the mark. Leaving sets the mark to 0, so 5
  // is sent again on return. A 7 that comes while a request is pending waits, and goes out when
  // isPending changes.
  useEffect(() => {
    if (!isInView) marked.current = 0;
    if (!isInView || isPending || sequence <= marked.current) return;
    marked.current = sequence;
    markRead(sequence);
  }, [isInView, isPending, sequence, markRead]);
}
