/*
 * Builds the app's one runtime from the real clients, auth store, session services and receipt
 * queue, and hooks its clearing into the sign-out.
 */
import { getCurrentAppSessionKey, getUserId } from '@/store/auth.store';
import { onSignOut } from '@/store/sign-out-steps';
import { clients } from '../client/clients';
import {
  acknowledgeReceivedDirectMessages,
  clearDirectMessageReceipts,
} from '../receipts/direct-message-receipts.service';
import {
  createTencentCommunicationAuth,
  getMasterChatSession,
} from '../sessions/master-chat-sessions.service';
import { createRuntime } from './create-runtime';

export const {
  ensureTencentCommunicationConnected,
  ensureConnectedForMasterChatSession,
  refreshMasterChatPreviews,
  preloadMasterChatInbox,
  markMasterChatConversationAsRead,
  subscribeToMasterChatIncomingMessages,
  subscribeToMasterChatClearing,
  clearMasterChatRuntimeForUser,
} = createRuntime({
  clients,
  getUserId,
  getSessionKey: getCurrentAppSessionKey,
  getSession: getMasterChatSession,
  createAccountAuth: createTencentCommunicationAuth,
  receipts: { acknowledge: acknowledgeReceivedDirectMessages, clear: clearDirectMessageReceipts },
});

// Passes on the token that is signing out, which lets the clearing recognise a newer sign-in of
// the same user and leave it alone.
onSignOut(({ userId, accessToken }) => clearMasterChatRuntimeForUser(userId, accessToken));
