/*
 * Builds the app's one chat runtime from its clients, login state, session requests and direct
 * message receipts, and exports its functions. Loading the module also registers the clearing as a
 * sign-out step.
 */
import {
  acknowledgeReceivedDirectMessages,
  clearDirectMessageReceipts,
} from '@/features/direct-messaging/public/receipts';
import { getCurrentAppSessionKey, getUserId } from '@/store/auth.store';
import { onSignOut } from '@/store/sign-out-steps';
import { clients } from '../im/clients';
import { createRuntime } from '../runtime/create-runtime';
import { createTencentCommunicationAuth, getMasterChatSession } from './master-chat.service';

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

// User and token come from the sign-out step itself, so this line does not depend on what the
// store still holds by then.
onSignOut(({ userId, accessToken }) => clearMasterChatRuntimeForUser(userId, accessToken));
