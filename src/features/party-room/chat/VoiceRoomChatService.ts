/*
 * Keeps the user in the chat group of one voice room and passes messages in and out. `connect`
 * logs in, joins the group and then stores a lease, which ties the room to the sign-in and client
 * it was made with. Reads, sends and subscriptions need that lease, so `connect` has to finish
 * first. Changes of room go through a queue and check a generation counter after their waits,
 * while other calls run beside it and compare leases.
 */
import type { VoiceRoomChatAccess } from '@orlavo/shared-types/voice-room';
import { createListeners } from '@/core/listeners';
import type { Clock } from '@/core/time/clock';
import type { TencentMasterChatClientService } from '@/features/chat-client/public/client';
import type { VoiceRoomChatMessage } from '../runtime/room-state';
import {
  type ChatProfile,
  CLIENT_MESSAGE_ID,
  SENDER_AVATAR,
  SENDER_ID,
  SENDER_NAME,
  toRoomMessage,
} from './to-room-message';

export type ReadyVoiceRoomChat = Extract<VoiceRoomChatAccess, { status: 'ready' }>;

export type ChatClient = Pick<
  TencentMasterChatClientService,
  | 'connect'
  | 'isConnected'
  | 'joinGroup'
  | 'quitGroup'
  | 'subscribe'
  | 'fetchHistory'
  | 'fetchLocalMessages'
  | 'sendTextMessage'
  | 'translateTextMessage'
>;

interface ChatDependencies {
  clock: Clock;
  /**
   * Asked anew at each check, so it has to return a snapshot. An object that is later changed in
   * place would match itself, and a new sign-in would go unnoticed.
   */
  getOwner(): ChatOwner | null;
  loadMessaging(): Promise<{
    getTencentMasterChatClient(appUserId: string): ChatClient;
    subscribeTencentCommunicationRecovery(appUserId: string, listener: () => void): () => void;
  }>;
}

/**
 * Both fields make up the identity: the same user with a refreshed token counts as another owner.
 */
interface ChatOwner extends ChatProfile {
  userId: string;
  accessToken: string;
}

/**
 * Compared by reference. Connecting again to the same room makes a new lease, and work begun under
 * the old one no longer counts.
 */
interface Lease {
  chat: ReadyVoiceRoomChat;
  owner: ChatOwner;
  client: ChatClient;
}

interface PageRequest {
  cursor: string | null;
  pageSize: number;
}

interface ChatListener {
  /** As the messaging service names it, with a kick as "disconnected". */
  onConnectionEvent?(event: string): void;
  onMessages(messages: VoiceRoomChatMessage[]): void;
}

// Of a login that doesn't say how long it is good for.
const LIFETIME_SECONDS = 60 * 60;
const toSeconds = (milliseconds: number) => Math.floor(milliseconds / 1000);

const CHANGED = 'The voice room chat session changed.';

/** The group chat of the one active room, over the user's one messaging client. */
export class VoiceRoomChatService {
  /**
   * Set once the group is joined, so it is null during a first connect.
   */
  private room: Lease | null = null;
  /** Rises with every connect and disconnect: what was begun under another joins nothing. */
  private generation = 0;
  /** Logging in, joining and quitting run one after another. */
  private operations: Promise<unknown> = Promise.resolve();
  private readonly listeners = createListeners<['active']>();
  private recoveryUnsubscribe: (() => void) | null = null;

  constructor(private readonly dependencies: ChatDependencies) {}

  getLeaseState(): 'active' | null {
    return this.room && 'active';
  }

  /** Tells that the held login is ending, so that the chat has to be connected anew. */
  subscribeToLeaseState(listener: (state: 'active') => void): () => void {
    return this.listeners.add(listener);
  }

  async connect(chat: ReadyVoiceRoomChat): Promise<void> {
    // Raised before anything is queued, so a later call overtakes an earlier one that is still
    // waiting its turn.
    const generation = ++this.generation;
    const isCurrent = () => this.generation === generation;
    // Taken at the time of the call. If the sign-in changes while the step waits or runs,
    // `assertOwner` ends it.
    const owner = this.dependencies.getOwner();
    if (!owner) throw new Error('An authenticated app session is required for voice chat.');

    await this.enqueue(async () => {
      if (!isCurrent()) return;
      const messaging = await this.dependencies.loadMessaging();
      this.assertOwner(owner);
      const lease = { chat, owner, client: messaging.getTencentMasterChatClient(owner.userId) };
      const held = this.room;
      // When switching rooms, the old lease goes before its group is quit, so its listeners fall
      // silent at once. For the same room nothing is quit, and the old lease serves until the new
      // one replaces it.
      if (held && held.chat.chatRoomId !== chat.chatRoomId) {
        this.dropLease();
        if (this.isOwner(held.owner)) await held.client.quitGroup(held.chat.chatRoomId);
      }
      // The default applies when `expiresAt` is undefined. At a clock of 1,000,500 ms it gives
      // 1000 + 3600 = 4600 seconds.
      const { expiresAt = toSeconds(this.dependencies.clock.now()) + LIFETIME_SECONDS } = chat.credentials;
      await lease.client.connect({ ...chat.credentials, provider: 'tencent', expiresAt });
      this.assertOwner(owner);
      if (!isCurrent()) return;
      await lease.client.joinGroup(chat.chatRoomId);
      this.assertOwner(owner);
      // The join went through after a newer call had taken over, so it is undone here; no lease
      // exists yet by which `disconnect` could quit this group.
      if (!isCurrent()) return void (await lease.client.quitGroup(chat.chatRoomId));

      // Ends the recovery subscription of an earlier lease for the same room, which would
      // otherwise be overwritten and left running.
      this.dropLease();
      this.room = lease;
      this.recoveryUnsubscribe = messaging.subscribeTencentCommunicationRecovery(owner.userId, () => {
        // A signal that arrives for a replaced lease is ignored.
        if (this.room === lease) this.listeners.tell('active');
      });
    });
  }

  async disconnect({ chatRoomId }: Pick<ReadyVoiceRoomChat, 'chatRoomId'>): Promise<void> {
    // Kept in a variable because `dropLease` clears the field before the queued quit runs. With
    // nothing held the call still goes on and raises the generation, which stops a connect under
    // way.
    const held = this.room;
    if (held && held.chat.chatRoomId !== chatRoomId) return;
    this.generation += 1;
    this.dropLease();
    await this.enqueue(async () => {
      // Quits only under the sign-in that joined.
      if (!held || !this.isOwner(held.owner)) return;
      await held.client.quitGroup(chatRoomId).catch((error) => {
        // Whoever signs out meanwhile has left with that.
        if (this.isOwner(held.owner)) throw error;
      });
    });
  }

  async isConnected(): Promise<boolean> {
    const { room } = this;
    if (!room || !this.isOwner(room.owner)) return false;
    // A failed query counts as not connected.
    return room.client.isConnected().catch(() => false);
  }

  fetchHistory(chat: ReadyVoiceRoomChat, request: PageRequest) {
    return this.readPage('fetchHistory', chat, request);
  }

  /** What is stored on this device. */
  fetchLocalHistory(chat: ReadyVoiceRoomChat, request: PageRequest) {
    return this.readPage('fetchLocalMessages', chat, request);
  }

  /** Give it the id of the line that is already shown, which the sent message then replaces. */
  async sendTextMessage(
    chat: ReadyVoiceRoomChat,
    text: string,
    clientMessageId = `voice-room-${this.dependencies.clock.now()}-${Math.random().toString(36).slice(2)}`,
  ): Promise<VoiceRoomChatMessage> {
    // Null or empty values add no attribute, since spreading a falsy value yields no keys.
    const { name, avatarUrl, userId } = this.profile;
    const sent = await this.execute(chat, (client, group) =>
      client.sendTextMessage({
        ...group,
        text,
        attributes: {
          ...(name && { [SENDER_NAME]: name }),
          ...(avatarUrl && { [SENDER_AVATAR]: avatarUrl }),
          ...(userId && { [SENDER_ID]: userId }),
          [CLIENT_MESSAGE_ID]: clientMessageId,
        },
      }),
    );
    // The id passed in wins over whatever the sent message carries, so the caller can match it to
    // its pending line.
    return { ...toRoomMessage(sent, this.profile), clientMessageId };
  }

  async translateMessage(
    chat: ReadyVoiceRoomChat,
    request: { messageId: string; targetLanguageCode: string; text: string },
  ): Promise<string> {
    const translation = await this.execute(chat, (client, group) =>
      client.translateTextMessage({ ...group, ...request }),
    );
    return translation.translatedText;
  }

  /** Gives back its own end. */
  subscribe(chat: ReadyVoiceRoomChat, { onConnectionEvent, onMessages }: ChatListener): () => void {
    // Throws unless this room is connected under the current sign-in.
    const lease = this.requireRoom(chat);
    // Dropping the lease silences the subscription but doesn't end it. The caller still has to
    // call the returned function, and to subscribe again after a reconnect, even to the same room.
    const isHeld = () => this.room === lease && this.isOwner(lease.owner);
    return lease.client.subscribe({
      conversationId: chat.conversationId,
      conversationType: 'group',
      onConnectionEvent: (event) => {
        if (isHeld()) onConnectionEvent?.(event);
      },
      onMessages: (messages) => {
        // The profile is read at each delivery, so a changed name shows in later messages.
        if (isHeld()) onMessages(messages.map((message) => toRoomMessage(message, this.profile)));
      },
    });
  }

  private get profile(): ChatProfile {
    return this.dependencies.getOwner() ?? { userId: null, name: null, avatarUrl: null };
  }

  private async readPage(
    read: 'fetchHistory' | 'fetchLocalMessages',
    chat: ReadyVoiceRoomChat,
    request: PageRequest,
  ) {
    // Called as a member of `client`, which keeps `this` bound for the client's method.
    const { cursor, messages } = await this.execute(chat, (client, { conversationId, conversationType }) =>
      client[read](conversationId, { ...request, conversationType }),
    );
    return { cursor, messages: messages.map((message) => toRoomMessage(message, this.profile)) };
  }

  /** Runs beside the queue; its result counts only for the lease that it began with. */
  private async execute<Result>(
    chat: ReadyVoiceRoomChat,
    operation: (
      client: ChatClient,
      group: { conversationId: string; conversationType: 'group' },
    ) => Promise<Result>,
  ): Promise<Result> {
    const lease = this.requireRoom(chat);
    const result = await operation(lease.client, {
      conversationId: chat.conversationId,
      conversationType: 'group',
    });
    // `requireRoom` itself throws when the room or sign-in has changed; the comparison catches a
    // reconnect to the same room in the meantime.
    if (this.requireRoom(chat) !== lease) throw new Error(CHANGED);
    return result;
  }

  private enqueue<Result>(step: () => Promise<Result>): Promise<Result> {
    const result = this.operations.then(step);
    // The stored tail swallows the error so that later steps still run, while the caller gets
    // `result` with its rejection.
    this.operations = result.catch(() => {});
    return result;
  }

  private isOwner({ userId, accessToken }: ChatOwner) {
    // With nobody signed in this is false for whichever owner is asked about.
    const current = this.dependencies.getOwner();
    return current?.userId === userId && current.accessToken === accessToken;
  }

  private assertOwner(owner: ChatOwner) {
    if (!this.isOwner(owner)) throw new Error('The voice room chat account session was revoked.');
  }

  private requireRoom({ chatRoomId }: ReadyVoiceRoomChat): Lease {
    if (this.room?.chat.chatRoomId !== chatRoomId)
      throw new Error('The voice room chat session is no longer active.');
    this.assertOwner(this.room.owner);
    return this.room;
  }

  /**
   * Local only: quitting the group is left to the caller. Calling it with nothing held does no
   * harm.
   */
  private dropLease() {
    this.room = null;
    this.recoveryUnsubscribe?.();
    this.recoveryUnsubscribe = null;
  }
}
