/*
 * Connects a user's messaging client, keeps the cached previews in step with it, and takes all of
 * this down again. Work for a user begins by capturing a fence, which is asserted after the waits
 * so that a result for an owner who has left is thrown away. Incoming messages and refreshes meet
 * in the per-user state, where a message that a refresh has counted is recognised. A clearing ends
 * the fences before it empties clients and cache.
 */
import type {
  MasterChatCredential,
  MasterChatSession,
  MasterChatSessionListItem,
} from '@orlavo/shared-types/master-chat';
import { createListeners } from '@/core/listeners';
import { type ConversationPreview, getPaidMasterChatPeer } from '../client/conversation-key';
import type { ClientRegistry } from '../client/create-client-registry';
import {
  clearCachedMasterChatInbox,
  setCachedMasterChatPreviews,
  setCachedMasterChatSessions,
  updateCachedMasterChatPreview,
} from '../sessions/inbox-cache';
import { type Acknowledge, createIncomingPreviews } from './incoming-previews';
import { createOwnerFences, createRuntimeRevokedError, type OwnerFence } from './owner-fences';

interface Dependencies {
  clients: ClientRegistry;
  getUserId(): string | undefined;
  getSessionKey(appUserId: string): string | null;
  getSession(sessionId: string): Promise<MasterChatSessionListItem>;
  createAccountAuth(): Promise<MasterChatCredential>;
  receipts: { acknowledge: Acknowledge; clear(appUserId?: string): void };
}

interface PreviewRefresh {
  appUserId: string;
  sessions: MasterChatSessionListItem[];
  /** Gets what the device has, before the slower service is asked. */
  onLocalPreviews?(previews: ConversationPreview[]): void;
  syncFromServer?: boolean;
}

/**
 * Made when first needed and dropped by a clearing, so a later sign-in starts with no remembered
 * messages and no shared connections.
 */
interface UserState {
  incoming: ReturnType<typeof createIncomingPreviews>;
  /** The account's connections that are under way, by access token. */
  flights: Map<string, Promise<void>>;
}

/**
 * A refresh runs this over the whole list before it writes anything, so one session of another
 * provider fails it with the cache untouched.
 */
function checkProvider(session: MasterChatSession) {
  if (session.transport?.provider !== 'tencent') throw new Error('MASTER_CHAT_CREDENTIAL_PROVIDER_MISMATCH');
}

const zeroUnread = (appUserId: string, conversationId: string) =>
  updateCachedMasterChatPreview({
    appUserId,
    conversationId,
    // Without a cached preview this gives undefined, so marking as read does not create one.
    update: (preview) => preview && { ...preview, unreadCount: 0 },
  });

/** Keeps a user's consultations current outside any one room. */
export function createRuntime(dependencies: Dependencies) {
  const { clients, getUserId, getSessionKey, getSession, createAccountAuth, receipts } = dependencies;
  const fences = createOwnerFences(getSessionKey);
  const users = new Map<string, UserState>();
  const clearings = createListeners();
  let subscription: { appUserId: string; release(): void } | undefined;

  function stateOf(appUserId: string) {
    const state = users.get(appUserId) ?? {
      incoming: createIncomingPreviews(receipts.acknowledge),
      flights: new Map(),
    };
    users.set(appUserId, state);
    return state;
  }

  async function connectAccount(fence: OwnerFence) {
    const credential = await createAccountAuth();
    // A credential that arrives after its owner has left must not reach the client.
    fence.assert();
    await clients.getTencentMasterChatClient(fence.appUserId).connect(credential);
    fence.assert();
  }

  async function connectSession(fence: OwnerFence, sessionId: string) {
    const { session } = await getSession(sessionId);
    fence.assert();
    checkProvider(session);
    const connection = await connectThrough(fence, session);
    fence.assert();
    return connection;
  }

  // When the owner has ended in the meantime, the caller gets the revoked error in place of
  // whatever error the connection failed with.
  const connectThrough = (fence: OwnerFence, session: MasterChatSession) =>
    clients.connectPaidMasterChatSession(fence.appUserId, session).catch((error: unknown) => {
      fence.assert();
      throw error;
    });

  /** A client is in one messaging app at a time. Sessions of another keep their cached previews. */
  function reachableSessions(appUserId: string, sessions: MasterChatSession[]) {
    const { sdkAppId } = clients.getTencentMasterChatClient(appUserId);
    // A client that has an app decides. Otherwise the first session does: with sessions in apps 8,
    // 7 and 8, the first and the third are kept.
    const appId = sdkAppId ?? sessions[0]?.transport.sdkAppId;
    return sessions.filter(({ transport }) => transport.sdkAppId === appId);
  }

  async function refreshMasterChatPreviews(refresh: PreviewRefresh): Promise<ConversationPreview[]> {
    const { appUserId, sessions: items, onLocalPreviews, syncFromServer = true } = refresh;
    const fence = fences.capture(appUserId);
    const sessions = items.map(({ session }) => session);
    sessions.forEach(checkProvider);
    // The whole list is stored before connecting, so the sessions stay cached even if the
    // connection fails or they belong to another app.
    await setCachedMasterChatSessions({ appUserId, sessions: items });
    fence.assert();

    for (const session of sessions) clients.registerPaidMasterChatBinding(appUserId, session);
    const reachable = reachableSessions(appUserId, sessions);
    if (!reachable[0]) return [];
    const { client } = await connectThrough(fence, reachable[0]);
    fence.assert();

    // Runs once for the local previews and once for the server's. The previews are noted before
    // the cache write, so a message that comes in during the write is already compared with them.
    async function keep(previews: ConversationPreview[]) {
      fence.assert();
      stateOf(appUserId).incoming.noteRefreshed(previews);
      await setCachedMasterChatPreviews({ appUserId, previews });
      return previews;
    }
    const keys = reachable.map(getPaidMasterChatPeer);
    const local = await keep(await client.fetchLocalConversationPreviews(keys));
    onLocalPreviews?.(local);
    return syncFromServer ? keep(await client.syncConversationPreviewsFromServer(keys)) : local;
  }

  return {
    refreshMasterChatPreviews,

    preloadMasterChatInbox: async (refresh: PreviewRefresh) =>
      void (await refreshMasterChatPreviews(refresh)),

    /** Also renews a login that is about to end. Callers at the same time share one attempt. */
    async ensureTencentCommunicationConnected(appUserId: string, accessToken: string) {
      const fence = fences.capture(appUserId);
      // A caller with an old token is turned away here and does not connect under the newer
      // sign-in.
      if (fence.appSessionKey !== accessToken) throw createRuntimeRevokedError();
      const { flights } = stateOf(appUserId);
      // The key is the token, so a new sign-in does not join a connection begun under the old one.
      // The map is held directly, so a flight that ends after a clearing removes itself from the
      // dropped state and not from its successor.
      const flight =
        flights.get(accessToken) ?? connectAccount(fence).finally(() => flights.delete(accessToken));
      flights.set(accessToken, flight);
      await flight;
      fence.assert();
    },

    ensureConnectedForMasterChatSession: ({
      appUserId,
      sessionId,
    }: {
      appUserId: string;
      sessionId: string;
    }) => connectSession(fences.capture(appUserId), sessionId),

    /** With a session id it connects first, and marks that session's conversation. */
    async markMasterChatConversationAsRead(mark: {
      appUserId: string;
      conversationId: string;
      sessionId?: string | null;
    }) {
      const { appUserId, sessionId } = mark;
      const fence = fences.capture(appUserId);
      // With a session id the peer of the connection is used, and the given conversation id is
      // ignored.
      const key = sessionId ? (await connectSession(fence, sessionId)).peerUserId : mark.conversationId;
      // The cached count drops before the client is asked, so it does not wait for that call.
      await zeroUnread(appUserId, key);
      fence.assert();
      await clients.getTencentMasterChatClient(appUserId).markConversationAsRead(key);
      fence.assert();
    },

    /** There is one for the whole app: another user's takes its place, and the same user's is shared. */
    subscribeToMasterChatIncomingMessages(appUserId: string): () => void {
      // The same release function is handed out again, so one caller's release ends the
      // subscription for all who share it.
      if (subscription?.appUserId === appUserId) return subscription.release;
      subscription?.release();
      const fence = fences.capture(appUserId);
      const unsubscribe = clients.subscribeTencentMasterChatIncoming(appUserId, (messages) => {
        if (fence.isCurrent()) stateOf(appUserId).incoming.apply(fence, messages);
      });
      function release() {
        unsubscribe();
        // A late release of a replaced subscription must not remove the one that took its place.
        if (subscription?.release === release) subscription = undefined;
      }
      subscription = { appUserId, release };
      return release;
    },

    /** A clearing ends every subscription, also of a user who stays signed in. This tells when one is done. */
    subscribeToMasterChatClearing: clearings.add,

    /** Without a user, everybody's. With a token, it leaves a newer sign-in alone. The login itself stays. */
    async clearMasterChatRuntimeForUser(appUserId?: string, accessToken?: string) {
      // An older token stops the clearing only while somebody is signed in. After a full sign-out
      // there is no newer sign-in to protect, so it goes on.
      if (appUserId && accessToken && getUserId() && getSessionKey(appUserId) !== accessToken) return;
      receipts.clear(appUserId);
      // Comes before the first wait, so that work under way fails at its next assert and does not
      // go on filling what is emptied below.
      fences.end(appUserId);
      if (appUserId) users.delete(appUserId);
      else users.clear();
      if (!appUserId || subscription?.appUserId === appUserId) subscription?.release();
      await clients.clearPaidMasterChatClients(appUserId);
      await clearCachedMasterChatInbox(appUserId);
      clearings.tell();
    },
  };
}
