/*
 * Wires the app's clock, account store, queries and chat runtime into one shared connection
 * keeper, created when the module is first loaded. The callbacks adapt arguments and guard the
 * inbox preload; when they run is up to the keeper.
 */
import { systemClock } from '@/core/clock';
import { queryClient } from '@/core/query-client';
import { retryPendingDirectMessageReceipts } from '@/features/direct-messaging/public/receipts';
import { subscribeAppActivity } from '@/platform/app-state';
import { invalidateMessageCenter } from '@/services/message-center-query';
import { getUserId } from '@/store/auth.store';
import { subscribeTencentCommunicationRecovery } from '../im/clients';
import { masterChatSessionsQuery } from '../queries/use-master-chat-sessions';
import {
  clearMasterChatRuntimeForUser,
  ensureTencentCommunicationConnected,
  preloadMasterChatInbox,
  subscribeToMasterChatClearing,
  subscribeToMasterChatIncomingMessages,
} from '../services/master-chat-runtime.service';
import { createConnectionKeeper } from './create-connection-keeper';

export const keepConnected = createConnectionKeeper({
  clock: systemClock,
  ensureConnected: ({ appUserId, appSessionKey }) =>
    ensureTencentCommunicationConnected(appUserId, appSessionKey),
  retryReceipts: retryPendingDirectMessageReceipts,
  refreshMessageCenter: (appUserId) => void invalidateMessageCenter(queryClient, appUserId),
  async preloadInbox(appUserId, isCurrent) {
    // Compared before the fetch, so that no sessions are requested for a user who is no longer the
    // signed-in one.
    if (getUserId() !== appUserId) return;
    const { sessions } = await queryClient.fetchQuery(masterChatSessionsQuery);
    // The fetch takes time, so isCurrent is asked after it; an empty session list needs no
    // preload.
    if (sessions.length > 0 && isCurrent()) await preloadMasterChatInbox({ appUserId, sessions });
  },
  clearRuntime: clearMasterChatRuntimeForUser,
  subscribeIncoming: subscribeToMasterChatIncomingMessages,
  subscribeRecovery: subscribeTencentCommunicationRecovery,
  // Other activities than 'active' are dropped, so the listener isn't called when the app leaves
  // the foreground.
  subscribeForeground: (listener) => subscribeAppActivity((activity) => activity === 'active' && listener()),
  subscribeClearing: subscribeToMasterChatClearing,
});
