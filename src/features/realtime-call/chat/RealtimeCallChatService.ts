/*
 * Follows one call's group conversation on a chat client that belongs to the user, and hands its
 * messages to one set of callbacks. Messages come by push, by the page read on connecting and by
 * later syncs, and all meet in one delivery step that drops ids it has seen. Two fields carry the
 * state: the scope says which attempt is current, and the lease says that sending and syncing are
 * possible. Connecting and delivering check the scope again after an await, since a disconnect or
 * a reconnect may have replaced it meanwhile.
 */
import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import type { CreateRealtimeCallChatAuthResponse as ChatAuth } from '@orlavo/shared-types/realtime-call';
import { getErrorMessage } from '@/core/failure';
import type { TencentChatMessage } from '@/features/chat-client/public/chat-message';
import type { TencentMasterChatClientService } from '@/features/chat-client/public/client';
import type { AuthGeneration } from '@/services/auth/create-auth-generations';
import { createSingleFlight } from '@/ui/press/single-flight';
import { type RoomChatMessage, toRoomChatMessage } from './messages';

/**
 * Picks no method that disconnects, so the type itself holds the service to borrowing.
 */
export type ChatClient = Pick<
  TencentMasterChatClientService,
  | 'connect'
  | 'isConnected'
  | 'subscribe'
  | 'fetchHistory'
  | 'fetchLocalMessages'
  | 'markConversationAsRead'
  | 'sendTextMessage'
  | 'sendImageMessage'
  | 'translateTextMessage'
>;

interface ChatServiceDependencies {
  captureAuthGeneration(): AuthGeneration;
  createChatAuth(sessionId: string): Promise<ChatAuth>;
  getClient(appUserId: string): ChatClient;
}

export interface ChatCallbacks {
  onConnectionStateChange(state: 'connecting' | 'connected' | 'error'): void;
  /** A reconnect has failed. */
  onError(error: Error): void;
  onMessage(message: RoomChatMessage): void;
}

export interface ChatImage {
  uri: string;
  fileName?: string | null;
  fileSize?: number | null;
  mimeType?: string | null;
  width?: number | null;
  height?: number | null;
}

export interface TranslationRequest {
  messageId: string;
  targetLanguageCode: string;
  text: string;
}

/** One attempt to connect, under one sign-in. A token refresh leaves it current. */
interface Scope {
  sessionId: string;
  /**
   * Shared by the copies of the scope that a reconnect makes, so a send under way can tell a
   * reconnect from a disconnect.
   */
  signIn: AuthGeneration;
  callbacks: ChatCallbacks;
}

/** The chat borrows the user's one client, and never disconnects it. */
interface Lease {
  auth: ChatAuth;
  client: ChatClient;
  group: { conversationId: string; conversationType: 'group' };
}

export const CHAT_NOT_CONNECTED = 'Room chat is not connected yet.';
/**
 * Reads ask for one page of 30 and follow no cursor, so neither a sync nor a backfill looks
 * further back.
 */
const FIRST_PAGE = { conversationType: 'group', cursor: null, pageSize: 30 } as const;
const NEEDS_RECONNECT = ['tokenWillExpire', 'tokenDidExpire', 'disconnected'];

const ignore = () => {};
/**
 * Keeps the failure's own wording, and takes the given sentence where that is blank.
 */
const worded = (failure: unknown, otherwise: string) =>
  new Error(getErrorMessage(failure).trim() || otherwise);

/** Follows the group conversation of one call, and delivers each of its messages once. */
export class RealtimeCallChatService {
  private scope: Scope | null = null;
  /**
   * Set as the last step of connecting and dropped when a reconnect starts, so a send in between
   * fails with CHAT_NOT_CONNECTED.
   */
  private lease: Lease | null = null;
  private unsubscribe = ignore;
  /**
   * Outlives a reconnect but not a disconnect. Sent messages are entered too, so an echo that
   * comes later is skipped.
   */
  private readonly deliveredMessageIds = new Set<string>();
  private readonly latestMessagesSync = createSingleFlight(ignore);
  private readonly reconnection = createSingleFlight(ignore);

  constructor(private readonly dependencies: ChatServiceDependencies) {}

  async connect(sessionId: string, callbacks: ChatCallbacks): Promise<void> {
    // The same call under the same sign-in keeps its connection. The subscription looks the
    // callbacks up on the scope at each delivery, so the new ones take over at once.
    if (this.lease && this.scope?.sessionId === sessionId && this.isCurrent(this.scope)) {
      this.scope.callbacks = callbacks;
      return;
    }
    this.disconnect();
    const scope = { sessionId, callbacks, signIn: this.dependencies.captureAuthGeneration() };
    this.scope = scope;
    try {
      await this.establishConnection(scope, { backfillFromServer: false });
    } catch (failure) {
      // A newer connect, a reconnect or a disconnect has taken over, so this attempt resolves
      // quietly and must not tear down what replaced it.
      if (this.scope !== scope) return;
      this.disconnect();
      throw worded(failure, 'Unable to connect the room chat.');
    }
  }

  sendMessage(text: string, context?: MasterChatMessageContext): Promise<RoomChatMessage> {
    return this.send('Unable to send the room message.', ({ client, group }) =>
      client.sendTextMessage({ ...group, context, text }),
    );
  }

  sendImage(image: ChatImage): Promise<RoomChatMessage> {
    return this.send('Unable to send the room image.', ({ client, group }) =>
      client.sendImageMessage({ ...group, ...image }),
    );
  }

  async translateMessage(request: TranslationRequest): Promise<string> {
    const translation = this.execute(({ client, group }) =>
      client.translateTextMessage({ ...group, ...request }),
    );
    return (await translation).translatedText;
  }

  /**
   * Makes up for pushes that did not come, and marks the conversation read only if something new
   * was delivered. If a reconnect happens while the page loads, the captured scope is stale and
   * delivers nothing; the reconnect reads a page of its own.
   */
  syncLatestMessages(): Promise<void> {
    return this.latestMessagesSync.run(async () => {
      const { scope, lease } = this;
      if (!scope || !lease) return;
      // Other chats of the user may have cleared the client, which tells nobody.
      if (!(await lease.client.isConnected())) return this.reconnect();
      const { messages } = await this.execute(({ client, group }) =>
        client.fetchHistory(group.conversationId, FIRST_PAGE),
      );
      if (this.deliverMessages(messages, lease, scope) > 0) await this.markRead(lease);
    });
  }

  /**
   * Without a scope, connects, deliveries and sends under way find themselves out of date. The ids
   * go as well, so the next connect delivers its page from the start.
   */
  disconnect(): void {
    this.release();
    this.scope = null;
    this.deliveredMessageIds.clear();
    this.latestMessagesSync.forget();
    this.reconnection.forget();
  }

  /** Keeps what was delivered, so that only the missed messages follow. */
  reconnect(): Promise<void> {
    return this.reconnection.run(async () => {
      if (!this.scope || !this.isCurrent(this.scope)) return;
      // The copy is a new identity with the same sign-in. Callbacks of the old subscription now
      // fail isCurrent, while a send under way still passes the check in execute, which compares
      // signIn alone.
      const scope = { ...this.scope };
      this.scope = scope;
      this.release();
      scope.callbacks.onConnectionStateChange('connecting');
      try {
        await this.establishConnection(scope, { backfillFromServer: true });
        if (this.isCurrent(scope)) scope.callbacks.onConnectionStateChange('connected');
      } catch (failure) {
        if (!this.isCurrent(scope)) return;
        const error = worded(failure, 'Unable to reconnect the room chat.');
        scope.callbacks.onConnectionStateChange('error');
        scope.callbacks.onError(error);
        throw error;
      }
    });
  }

  /**
   * Subscribes before reading the page, so that no message falls between the two; one that comes
   * both ways is dropped by its id. Returns without a lease as soon as the scope is stale.
   */
  private async establishConnection(scope: Scope, { backfillFromServer }: { backfillFromServer: boolean }) {
    const { ownerUserId } = scope.signIn;
    if (!ownerUserId) throw new Error('An authenticated app session is required for room chat.');
    const auth = await this.dependencies.createChatAuth(scope.sessionId);
    if (!this.isCurrent(scope)) return;
    const client = this.dependencies.getClient(ownerUserId);
    await client.connect(auth.credentials);
    if (!this.isCurrent(scope)) return;

    const { conversationId } = auth;
    const lease: Lease = { auth, client, group: { conversationId, conversationType: 'group' } };
    this.unsubscribe = client.subscribe({
      ...lease.group,
      onConnectionEvent: (event) => {
        if (this.isCurrent(scope) && NEEDS_RECONNECT.includes(event)) this.reconnect().catch(ignore);
      },
      onMessages: (messages) => {
        if (!this.isCurrent(scope)) return;
        this.deliverMessages(messages, lease, scope);
        this.markRead(lease).catch(ignore);
      },
    });
    // A first connect reads what the device holds, while a reconnect asks the server for what was
    // missed. A failed read counts as an empty page and does not fail the connection.
    const read = backfillFromServer ? 'fetchHistory' : 'fetchLocalMessages';
    const page = await client[read](conversationId, FIRST_PAGE).catch(() => null);
    if (!this.isCurrent(scope)) return;
    this.deliverMessages(page?.messages ?? [], lease, scope);
    this.lease = lease;
  }

  /**
   * Returns how many were new: with m1 already delivered, a page of m2 and m1 calls back for m2
   * alone and gives 1. The scope is checked for each message, because a callback may disconnect
   * half-way through the list.
   */
  private deliverMessages(messages: TencentChatMessage[], { auth }: Lease, scope: Scope) {
    let count = 0;
    for (const message of messages) {
      if (!this.isCurrent(scope)) break;
      if (this.deliveredMessageIds.has(message.id)) continue;
      this.deliveredMessageIds.add(message.id);
      count++;
      scope.callbacks.onMessage(toRoomChatMessage(message, auth.chatUserId));
    }
    return count;
  }

  private async send(otherwise: string, operation: (lease: Lease) => Promise<TencentChatMessage>) {
    const { lease } = this;
    if (!lease) throw new Error(CHAT_NOT_CONNECTED);
    if (!lease.auth.canSend) throw new Error('This call has ended, so the room chat is read-only.');
    const sent = await this.execute(operation).catch((failure) => {
      throw worded(failure, otherwise);
    });
    this.deliveredMessageIds.add(sent.id);
    return toRoomChatMessage(sent, lease.auth.chatUserId);
  }

  /** A reconnect meanwhile doesn't undo what has gone out; a disconnect or another sign-in voids it. */
  private async execute<Result>(operation: (lease: Lease) => Promise<Result>): Promise<Result> {
    const { scope, lease } = this;
    if (!scope || !lease) throw new Error(CHAT_NOT_CONNECTED);
    // Runs before and after the operation. The second run discards a result that arrives after a
    // disconnect, although the message itself may have gone out.
    const check = () => {
      if (this.scope?.signIn !== scope.signIn || !scope.signIn.isCurrent())
        throw new Error('Room chat lease is not available for this session.');
    };
    check();
    const result = await operation(lease);
    check();
    return result;
  }

  private markRead({ client, group }: Lease) {
    return client.markConversationAsRead(group.conversationId, 'group');
  }

  private isCurrent(scope: Scope) {
    return this.scope === scope && scope.signIn.isCurrent();
  }

  /**
   * Putting ignore back makes a second release harmless, and lets disconnect run before anything
   * was connected.
   */
  private release() {
    this.lease = null;
    this.unsubscribe();
    this.unsubscribe = ignore;
  }
}
