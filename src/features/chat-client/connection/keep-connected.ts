/*
 * Builds the app's one connection keeper by joining the real clock, messaging runtime, receipts,
 * queries and app activity to the services it asks for. Each call of keepConnected starts a run
 * for an owner and gives back the function that ends it.
 */
import { queryClient } from '@/core/query-client';
import { systemClock } from '@/core/time/clock';
import { subscribeAppActivity } from '@/platform/app-state';
import { invalidateMessageCenter } from '@/services/message-center-query';
import { getUserId } from '@/store/auth.store';
import { subscribeTencentCommunicationRecovery } from '../client/clients';
import { retryPendingDirectMessageReceipts } from '../receipts/direct-message-receipts.service';
import {
  clearMasterChatRuntimeForUser,
  ensureTencentCommunicationConnected,
  preloadMasterChatInbox,
  subscribeToMasterChatClearing,
  subscribeToMasterChatIncomingMessages,
} from '../runtime/master-chat-runtime.service';
import { masterChatSessionsQuery } from '../sessions/use-master-chat-sessions';
import { createConnectionKeeper } from './create-connection-keeper';

/**
 * Shared by the whole module, because the keeper remembers the last user between runs; a new
 * keeper wouldn't know whose runtime to clear first.
 */
export const keepConnected = createConnectionKeeper({
  clock: systemClock,
  ensureConnected: ({ appUserId, appSessionKey }) =>
    ensureTencentCommunicationConnected(appUserId, appSessionKey),
  retryReceipts: retryPendingDirectMessageReceipts,
  refreshMessageCenter: (appUserId) => void invalidateMessageCenter(queryClient, appUserId),
  async preloadInbox(appUserId, isCurrent) {
    // The signed-in user may have changed while the connection was being made, and the sessions
    // query takes no user id.
    if (getUserId() !== appUserId) return;
    const { sessions } = await queryClient.fetchQuery(masterChatSessionsQuery);
    // The run may have ended during the fetch, so this is asked again before loading.
    if (sessions.length > 0 && isCurrent()) await preloadMasterChatInbox({ appUserId, sessions });
  },
  clearRuntime: clearMasterChatRuntimeForUser,
  subscribeIncoming: subscribeToMasterChatIncomingMessages,
  subscribeRecovery: subscribeTencentCommunicationRecovery,
  // Only a change to 'active' counts as coming to the foreground.
  subscribeForeground: (listener) => subscribeAppActivity((activity) => activity === 'active' && listener()),
  subscribeClearing: subscribeToMasterChatClearing,
});
