/*
 * Keeps one entry per user with the client and the listeners, and connects consultations after
 * checking who is signed in. Listeners may come before the client or after it; the two are joined
 * as soon as both exist. Incoming messages pass a filter on their way to the listeners, and the
 * end of a login is told to the recovery listeners. The login module is loaded once and shared by
 * all users. Sign-in is checked again after waiting, because the user can change during a request.
 */
import type {
  CreateMasterChatAuthResponse,
  MasterChatCredential,
  MasterChatSession,
  MasterChatSessionListItem,
} from '@orlavo/shared-types/master-chat';
import { getErrorMessage } from '@/core/failure';
import { readDirectAttributes, readPaidAttribute } from './attributes';
import type { TencentChatMessage } from './chat-message';
import type { ClientDependencies, PaidBindingResolution, RecoveryReason } from './client-types';
import { getPaidMasterChatBinding, getPaidMasterChatPeer, isConversationKey } from './conversation-key';
import { MASTER_CHAT_RUNTIME_REVOKED } from './revoked';
import { TencentMasterChatClientService } from './TencentMasterChatClientService';

/** A live room in another window has the login, and needs it. */
const LOGIN_ELSEWHERE = 'TENCENT_LOGIN_ELSEWHERE';

type IncomingListener = (messages: TencentChatMessage[]) => void;
type RecoveryListener = (reason: RecoveryReason) => void;

interface SharedLogin {
  ensureTencentCommunicationSession(appUserId: string, credentials: MasterChatCredential): Promise<void>;
  isTencentCommunicationSessionReady(appUserId: string, credentials: MasterChatCredential): boolean;
  invalidateTencentCommunicationSession(
    appUserId: string,
    credentials: MasterChatCredential,
    reason: RecoveryReason,
  ): void;
}

interface Dependencies extends Pick<ClientDependencies, 'loadSDK'> {
  loadLogin(): Promise<SharedLogin>;
  getSessionKey(appUserId: string): string | null;
  getSession(sessionId: string): Promise<MasterChatSessionListItem>;
  createAuth(sessionId: string): Promise<CreateMasterChatAuthResponse>;
  /** Shows the screens a consultation that they haven't listed yet. */
  recordSession(appUserId: string, item: MasterChatSessionListItem): Promise<void>;
  onKicked?(): void;
}

interface UserEntry {
  client?: TencentMasterChatClientService;
  incoming: Set<IncomingListener>;
  recovery: Set<RecoveryListener>;
  detach?: () => void;
}

/** Direct messages as they are, and what the other side of a consultation has written. */
function keepIncoming(message: TencentChatMessage): TencentChatMessage[] {
  const { attributes, direction, conversationId, id } = message;
  if (readDirectAttributes(attributes)) return [message];
  // The user's own consultation messages are left out, and so are those that still carry a bare
  // user id instead of a key.
  const isPaid =
    direction === 'receive' && readPaidAttribute(attributes) && isConversationKey(conversationId);
  // A message with the id "42" goes out as "tencent:42"; direct messages keep their id.
  return isPaid ? [{ ...message, id: `tencent:${id}` }] : [];
}

function attachIncoming(entry: UserEntry) {
  // Called from both sides, when a client is made and when a listener is added. It does nothing
  // until both are there, and nothing again once attached.
  if (entry.detach || !entry.client || entry.incoming.size === 0) return;
  entry.detach = entry.client.subscribeToIncomingMessages({
    onMessages(messages) {
      const kept = messages.flatMap(keepIncoming);
      // Goes through a copy, so a listener may unsubscribe itself or add another during the round.
      if (kept.length > 0) for (const listener of [...entry.incoming]) listener(kept);
    },
  });
  // Subscribing can deliver held messages at once, and a listener may leave on hearing them. At
  // that moment `detach` isn't set yet, so the check has to be made again here.
  detachIfUnheard(entry);
}

function detachIfUnheard(entry: UserEntry) {
  if (entry.incoming.size > 0) return;
  entry.detach?.();
  entry.detach = undefined;
}

export type ClientRegistry = ReturnType<typeof createClientRegistry>;

/** One client for each user, from its first use until the user is cleared. */
export function createClientRegistry(dependencies: Dependencies) {
  const { loadSDK, loadLogin, getSessionKey, getSession, createAuth, recordSession } = dependencies;
  const users = new Map<string, UserEntry>();
  let login: SharedLogin | undefined;

  // Creates the entry on first use, so listeners can be kept for a user who has no client yet.
  function entryOf(appUserId: string) {
    const entry = users.get(appUserId) ?? { incoming: new Set(), recovery: new Set() };
    users.set(appUserId, entry);
    return entry;
  }

  /** Gives the check that the same user is still signed in, with the same token. */
  function captureOwner(appUserId: string) {
    const sessionKey = getSessionKey(appUserId);
    // Compares with the key taken at the start, so signing out and changing the token both revoke.
    // Without a key at the start, the call below throws at once.
    const assertOwner = () => {
      if (!sessionKey || getSessionKey(appUserId) !== sessionKey)
        throw new Error(MASTER_CHAT_RUNTIME_REVOKED);
    };
    assertOwner();
    return assertOwner;
  }

  /** It outlasts a new token, which its own request may bring about: the message that asks won't come again. */
  async function resolvePaidBinding(appUserId: string, sessionId: string): Promise<PaidBindingResolution> {
    // Asks just for some session key and not for the same one, which is how it differs from
    // `captureOwner`.
    const assertOwner = () => {
      if (!getSessionKey(appUserId)) throw new Error(MASTER_CHAT_RUNTIME_REVOKED);
    };
    assertOwner();
    const item = await getSession(sessionId);
    // The user may have signed out during the request, and its answer must then not be used.
    assertOwner();
    if (item.session.sessionId !== sessionId) throw new Error('TENCENT_CONVERSATION_BINDING_MISMATCH');
    return {
      binding: getPaidMasterChatBinding(item.session),
      async commit(isCurrent) {
        assertOwner();
        // If the client has moved on, nothing is recorded, but the sign-in is checked all the
        // same.
        if (isCurrent()) await recordSession(appUserId, item);
        assertOwner();
      },
    };
  }

  function getTencentMasterChatClient(appUserId: string) {
    const entry = entryOf(appUserId);
    function tellInvalidated(reason: RecoveryReason) {
      // The `onKicked` hook runs for a kick and not for an expiry, while the listeners hear of
      // both.
      if (reason === 'kickedOffline') dependencies.onKicked?.();
      for (const listener of [...entry.recovery]) listener(reason);
    }
    entry.client ??= new TencentMasterChatClientService({
      loadSDK,
      async ensureSession(credentials) {
        // If loading fails, nothing is stored and the next login tries again. The failure isn't
        // taken for a kick, since it happens outside the `try`.
        login ??= await loadLogin();
        try {
          await login.ensureTencentCommunicationSession(appUserId, credentials);
        } catch (error) {
          // A login held by another window is reported like a kick. The error is still thrown, so
          // `connect` rejects as well.
          if (getErrorMessage(error) === LOGIN_ELSEWHERE) tellInvalidated('kickedOffline');
          throw error;
        }
      },
      // Before the login module has been loaded there can't be a session, hence false.
      isSessionConnected: (credentials) =>
        login?.isTencentCommunicationSessionReady(appUserId, credentials) ?? false,
      onSessionInvalidated(credentials, reason) {
        login?.invalidateTencentCommunicationSession(appUserId, credentials, reason);
        tellInvalidated(reason);
      },
      resolvePaidBinding: (sessionId) => resolvePaidBinding(appUserId, sessionId),
    });
    // Listeners added before the client existed are attached here.
    attachIncoming(entry);
    return entry.client;
  }

  // Registers on each call, which is harmless for a known binding and needed for a client that is
  // new or has dropped its bindings.
  function getPaidMasterChatClient(appUserId: string, session: MasterChatSession) {
    const client = getTencentMasterChatClient(appUserId);
    client.registerConversation(getPaidMasterChatBinding(session));
    return client;
  }

  return {
    getTencentMasterChatClient,
    getPaidMasterChatClient,

    registerPaidMasterChatBinding: (appUserId: string, session: MasterChatSession) =>
      void getPaidMasterChatClient(appUserId, session),

    /** `peerUserId` is the conversation key. */
    async connectPaidMasterChatSession(appUserId: string, session: MasterChatSession) {
      getPaidMasterChatClient(appUserId, session);
      const assertOwner = captureOwner(appUserId);
      // Takes the first credential. An empty list gives undefined, which fails the provider check
      // below.
      const [credential] = (await createAuth(session.sessionId)).credentials;
      assertOwner();
      if (credential?.provider !== 'tencent') throw new Error('MASTER_CHAT_CREDENTIAL_PROVIDER_MISMATCH');
      // The user may have been cleared meanwhile, and then has a new client.
      const client = getPaidMasterChatClient(appUserId, session);
      // Checked before connecting, so the client isn't taken into an app that the session's key
      // doesn't belong to.
      if (credential.sdkAppId !== session.transport.sdkAppId)
        throw new Error('MASTER_CHAT_CREDENTIAL_APP_MISMATCH');
      await client.connect(credential);
      // Connecting takes time too, so the owner is checked once more before the client is handed
      // out.
      assertOwner();
      return { client, chatUserId: credential.userId, peerUserId: getPaidMasterChatPeer(session) };
    },

    subscribeTencentMasterChatIncoming(appUserId: string, listener: IncomingListener): () => void {
      const entry = entryOf(appUserId);
      entry.incoming.add(listener);
      attachIncoming(entry);
      // The last listener to leave also ends the subscription at the client; a later one attaches
      // anew.
      return () => {
        entry.incoming.delete(listener);
        detachIfUnheard(entry);
      };
    },

    /** Tells that the login is about to end, or has ended. */
    subscribeTencentCommunicationRecovery(appUserId: string, listener: RecoveryListener): () => void {
      const { recovery } = entryOf(appUserId);
      recovery.add(listener);
      return () => void recovery.delete(listener);
    },

    /** Without a user, everybody's. */
    async clearPaidMasterChatClients(appUserId?: string) {
      // An empty id counts as no user and clears everybody.
      const cleared = [...users].filter(([id]) => !appUserId || id === appUserId);
      // Entries go before the wait for disconnecting, so a request made meanwhile gets a new
      // client and not one on its way out. Their listeners go with them and aren't carried over to
      // a new entry.
      for (const [id] of cleared) users.delete(id);
      await Promise.all(cleared.map(([, { client }]) => client?.disconnect()));
    },
  };
}
