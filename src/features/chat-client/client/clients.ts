/*
 * Builds the app's one client registry from its session, login and storage functions, and exports
 * the registry's functions by name. They can be taken out of the object because they work on
 * closures and not on `this`.
 */
import { queryClient } from '@/core/query-client';
import { getCurrentAppSessionKey } from '@/store/auth.store';
import { useMessagingTakeover } from '../connection/takeover';
import { createMasterChatAuth, getMasterChatSession } from '../sessions/master-chat-sessions.service';
import { recordSession } from '../sessions/record-session';
import { createClientRegistry } from './create-client-registry';

export const clients = createClientRegistry({
  // Imported when a client first logs in, not when this module loads.
  loadLogin: () => import('@/features/communication/public/chat-login'),
  getSessionKey: getCurrentAppSessionKey,
  getSession: getMasterChatSession,
  createAuth: createMasterChatAuth,
  recordSession: (appUserId, item) => recordSession(queryClient, appUserId, item),
  onKicked: () => useMessagingTakeover.setState({ isTakenOver: true }),
});

export const {
  getTencentMasterChatClient,
  getPaidMasterChatClient,
  registerPaidMasterChatBinding,
  connectPaidMasterChatSession,
  subscribeTencentMasterChatIncoming,
  subscribeTencentCommunicationRecovery,
  clearPaidMasterChatClients,
} = clients;
