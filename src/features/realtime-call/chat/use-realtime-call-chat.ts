/*
 * Creates one call chat per mounted component and hands out its store's state together with its
 * operations. An effect opens the chat once both a session and a signed-in user exist, and what
 * open returns becomes the effect's cleanup.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { systemClock } from '@/core/time/clock';
import {
  getTencentMasterChatClient,
  subscribeTencentCommunicationRecovery,
} from '@/features/chat-client/public/client';
import { takeMessagingBack } from '@/features/chat-client/public/takeover';
import { captureAuthGeneration } from '@/services/auth/generation';
import { getUserId, useUserId } from '@/store/auth.store';
import { createRealtimeCallChatAuth } from '../server/realtime-call.service';
import { createCallChat } from './create-call-chat';
import type { ChatViewerRole } from './messages';
import { RealtimeCallChatService } from './RealtimeCallChatService';

interface CallChatOptions {
  enabled: boolean;
  sessionId: string | null;
  viewerRole: ChatViewerRole;
}

export function useRealtimeCallChat({ enabled, sessionId, viewerRole }: CallChatOptions) {
  const userId = useUserId();
  const isEnabled = useRef(enabled);
  // The chat is created only once, so it reads the flag through this ref; a plain closure would
  // keep the value of the first render.
  isEnabled.current = enabled;

  const [{ store, open, ...operations }] = useState(() =>
    createCallChat({
      service: new RealtimeCallChatService({
        captureAuthGeneration,
        createChatAuth: createRealtimeCallChatAuth,
        getClient: getTencentMasterChatClient,
      }),
      clock: systemClock,
      isEnabled: () => isEnabled.current,
      onKicked: (listener) =>
        subscribeTencentCommunicationRecovery(getUserId() ?? '', (reason) => {
          if (reason === 'kickedOffline') listener();
        }),
    }),
  );

  useEffect(() => {
    // The user id isn't passed on, but as a dependency it makes the chat open anew when the
    // account changes.
    if (sessionId && userId) return open(sessionId, viewerRole);
  }, [open, sessionId, userId, viewerRole]);

  return {
    ...useStore(store),
    ...operations,
    /** Another window may have the messages, and keeps them until the user asks for them here. */
    async retry() {
      // A takeover that fails is swallowed, so the chat's own retry runs either way, but not
      // before the takeover has settled.
      await takeMessagingBack().catch(() => {});
      operations.retry();
    },
  };
}

export type RealtimeCallChat = ReturnType<typeof useRealtimeCallChat>;
