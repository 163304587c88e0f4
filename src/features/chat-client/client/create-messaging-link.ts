import type { CommunicationEvent, ImConnectionState } from '@orlavo/shared-types/im';
import type { MasterChatCredential } from '@orlavo/shared-types/master-chat';
import type { ClientDependencies, CommunicationKit } from './client-types';

interface Identity {
  /** A renewal replaces them. */
  credentials: MasterChatCredential;
  listening: Promise<void>;
  subscription?: { remove(): void };
}

interface LinkListeners {
  onEvent(event: CommunicationEvent): void;
  /** What was begun for an identity ends with it. */
  onIdentityEnded(): void;
  /** Another one takes its place: its conversations go too. */
  onIdentityReplaced(): void;
}

const loadKit = () => import('@/features/live-kit/bridge/communication');
const sessionChanged = () => new Error('TENCENT_CHAT_SESSION_CHANGED');

/** The client's way to the messaging service: who is logged in, what is asked, and what the service tells. */
export function createMessagingLink(dependencies: ClientDependencies, listeners: LinkListeners) {
  let kit: CommunicationKit | null = null;
  /** What was begun under another identity is void. */
  let identity: Identity | null = null;
  /** Another device has taken the login. Only a new client connects again. */
  let isKicked = false;

  function check(own: Identity) {
    if (isKicked || identity !== own) throw sessionChanged();
  }

  const isLoginReady = () => identity !== null && dependencies.isSessionConnected(identity.credentials);

  function receiveConnection(state: ImConnectionState) {
    const hasBeenKicked = state === 'kickedOffline';
    if (hasBeenKicked) isKicked = true;
    if (identity && (hasBeenKicked || state === 'tokenWillExpire' || state === 'tokenDidExpire'))
      dependencies.onSessionInvalidated?.(identity.credentials, hasBeenKicked ? 'kickedOffline' : 'expired');
  }

  async function listen(own: Identity) {
    const loaded = await (dependencies.loadSDK ?? loadKit)();
    check(own);
    kit = loaded;
    own.subscription = loaded.subscribeCommunication((event) => {
      if (isKicked || identity !== own) return;
      if (event.type === 'connection') receiveConnection(event.state);
      listeners.onEvent(event);
    });
  }

  /** The listener comes first: what was missed arrives with the login. */
  async function logIn(own: Identity, credentials: MasterChatCredential) {
    await own.listening;
    check(own);
    await dependencies.ensureSession(credentials);
    check(own);
  }

  function endIdentity() {
    identity?.subscription?.remove();
    identity = null;
    listeners.onIdentityEnded();
  }

  return {
    get credentials() {
      return identity?.credentials;
    },

    isOpen: () => !isKicked,
    isConnected: () => !isKicked && isLoginReady(),

    /** For the same identity it is a renewal. */
    async connect(credentials: MasterChatCredential) {
      if (isKicked) throw sessionChanged();
      const held = identity;
      const before = held?.credentials;
      if (held && before?.sdkAppId === credentials.sdkAppId && before.userId === credentials.userId) {
        await logIn(held, credentials);
        if (held.credentials === before) held.credentials = credentials;
        return;
      }

      if (held) listeners.onIdentityReplaced();
      endIdentity();
      const own: Identity = { credentials, listening: Promise.resolve() };
      identity = own;
      own.listening = listen(own);
      try {
        await logIn(own, credentials);
      } catch (error) {
        if (identity === own) endIdentity();
        throw error;
      }
    },

    /** Leaves the login itself alone: live rooms share it. */
    disconnect: endIdentity,

    async call<Data>(name: string, params: object): Promise<Data> {
      if (!kit || !isLoginReady()) throw new Error('TENCENT_CHAT_NOT_CONNECTED');
      const own = identity;
      const data = await kit.callCommunicationAPI(name, params);
      if (identity !== own) throw sessionChanged();
      return data as Data;
    },
  };
}

export type MessagingLink = ReturnType<typeof createMessagingLink>;
