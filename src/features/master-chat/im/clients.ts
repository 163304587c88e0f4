/*
 * Creates the app's one registry of chat clients and connects it to the login, the session key,
 * the master chat service, the query cache and the takeover state.
 */
import { queryClient } from '@/core/query-client';
import { getCurrentAppSessionKey } from '@/store/auth.store';
import { recordSession } from '../caches/record-session';
import { createMasterChatAuth, getMasterChatSession } from '../services/master-chat.service';
import { createClientRegistry } from './create-client-registry';
import { useMessagingTakeover } from './takeover';

export const clients = createClientRegistry({
  // Imported only when the registry calls for it, which keeps the login module from loading along
  // with this one.
  loadLogin: () => import('@/features/communication/public/chat-login'),
  getSessionKey: getCurrentAppSessionKey,
  getSession: getMasterChatSession,
  createAuth: createMasterChatAuth,
  recordSession: (appUserId, item) => recordSession(queryClient, appUserId, item),
  onKicked: () => useMessagingTakeover.setState({ isTakenOver: true }),
});

/**
 * Taken off the object, these are called without `this`, so the registry's functions must not rely
 * on it.
 */
export const {
  getTencentMasterChatClient,
  getPaidMasterChatClient,
  registerPaidMasterChatBinding,
  connectPaidMasterChatSession,
  subscribeTencentMasterChatIncoming,
  subscribeTencentCommunicationRecovery,
  clearPaidMasterChatClients,
} = clients;
