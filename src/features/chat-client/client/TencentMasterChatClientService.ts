import { tencentDirectMessageAttributesSchema } from '@orlavo/shared-types/direct-message';
import {
  type CommunicationEvent,
  IM_CODE,
  type ImConnectionState,
  type ImHistoryPage,
  type ImTypingEvent,
  type TencentNativeMessage,
} from '@orlavo/shared-types/im';
import {
  MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY,
  type MasterChatCredential,
  masterChatMessageContextSchema,
  TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY,
  tencentMasterChatMessageBindingSchema,
} from '@orlavo/shared-types/master-chat';
import { isRecord } from '@/core/is-record';
import { newUuid } from '@/platform/ids';
import {
  type Attributes,
  DIRECT_LOCAL_CONVERSATION_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_CLIENT_MESSAGE_ID_ATTRIBUTE_KEY,
  MASTER_CHAT_LOCAL_FAILURE_ERROR_CODE_ATTRIBUTE_KEY,
  readDirectAttributes,
  readPaidAttribute,
  SUPPRESS_PUSH_ATTRIBUTE_KEY,
} from './attributes';
import { mapMessage, type TencentChatMessage } from './chat-message';
import type {
  ClientDependencies,
  CommunicationKit,
  ConversationAddress,
  ConversationSubscription,
  ConversationType,
  FailedText,
  IncomingSubscription,
  PageRequest,
  PaidBindingResolution,
  ResolvedConversation,
  TextDraft,
} from './client-types';
import { getTencentConversationKey, type TencentConversationBinding } from './conversation-key';
import { isUnread, NATIVE_PAGE_SIZE, previewOf, scanHistory } from './history';
import { belongsTo, isFromPeer, namesDirectBinding, namesPaidBinding } from './membership';

const loadKit = () => import('@/features/live-kit/public/communication');

const nativeConversationType = (type?: ConversationType) => (type === 'group' ? 'group' : 'chat');

const tolerate = (code: number) => (error: unknown) => {
  if (!isRecord(error) || error.code !== code) throw error;
};

/**
 * One user's client for all chats: consultations and direct messages by their conversation keys, groups by
 * their ids. Its errors carry their code as their message.
 */
export class TencentMasterChatClientService {
  private sdk: CommunicationKit | null = null;
  private credentials: MasterChatCredential | null = null;
  /** Rises with every new identity and every end of one. What was begun under another is void. */
  private generation = 0;
  /** Another device has taken the login. Only a new client connects again. */
  private sessionRevoked = false;
  private nativeSubscription: { remove(): void } | null = null;
  private nativeSubscriptionReady: Promise<void> | null = null;
  private readonly rooms = new Set<ConversationSubscription>();
  private readonly incoming = new Set<IncomingSubscription>();
  private readonly earlyDirectMessages = new Map<string, TencentChatMessage>();
  private readonly bindings = new Map<string, TencentConversationBinding>();
  private readonly paidBindingResolutions = new Map<string, Promise<PaidBindingResolution>>();

  constructor(private readonly dependencies: ClientDependencies) {}

  /** The messaging app that the client is in, or on its way into. */
  get sdkAppId(): number | undefined {
    return this.credentials?.sdkAppId;
  }

  registerConversation(binding: TencentConversationBinding) {
    const key = getTencentConversationKey(binding);
    this.bindings.set(key, binding);
    return key;
  }

  private conversation(id: string, type?: ConversationType): ResolvedConversation {
    if (type === 'group') return { conversationId: id, conversationType: 'group', binding: null };
    if (type === 'chatroom') throw new Error('TENCENT_CONSULTATION_CHATROOM_UNSUPPORTED');
    const binding = this.bindings.get(id);
    if (!binding) throw new Error('TENCENT_CONVERSATION_BINDING_REQUIRED');
    if (this.credentials && this.credentials.sdkAppId !== binding.sdkAppId) {
      throw new Error('TENCENT_CONVERSATION_BINDING_MISMATCH');
    }
    return { conversationId: binding.peerUserId, conversationType: 'chat', binding };
  }

  private matches(message: TencentNativeMessage, binding: TencentConversationBinding) {
    return belongsTo(message, binding, this.credentials?.userId);
  }

  private paidAttributes(
    binding: TencentConversationBinding,
    attributes: Attributes,
    clientMessageId = newUuid(),
  ) {
    const named = tencentMasterChatMessageBindingSchema.parse({
      version: 1,
      sessionId: binding.businessConversationId,
      generation: binding.generation,
      clientMessageId,
    });
    return { ...attributes, [TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY]: named };
  }

  /** For the same identity it is a renewal, and keeps the bindings and subscriptions. */
  async connect(credentials: MasterChatCredential) {
    this.checkGeneration(this.generation);
    const held = this.credentials;
    if (held?.sdkAppId === credentials.sdkAppId && held.userId === credentials.userId) {
      await this.logIn(credentials, this.generation);
      if (this.credentials === held) this.credentials = credentials;
      return;
    }

    if (held) this.forgetConversations();
    const generation = this.endIdentity();
    this.credentials = credentials;
    const setup = this.listen(generation);
    this.nativeSubscriptionReady = setup;
    try {
      await this.logIn(credentials, generation);
    } catch (error) {
      if (this.generation === generation) this.endIdentity();
      throw error;
    } finally {
      if (this.nativeSubscriptionReady === setup) this.nativeSubscriptionReady = null;
    }
  }

  /** Leaves the login itself alone: live rooms share it. */
  async disconnect() {
    this.endIdentity();
    this.forgetConversations();
  }

  async isConnected() {
    return !this.sessionRevoked && this.isLoginReady();
  }

  async joinGroup(groupId: string) {
    await this.call('joinGroup', { groupId }).catch(tolerate(IM_CODE.alreadyInGroup));
  }

  async quitGroup(groupId: string) {
    await this.call('quitGroup', { groupId }).catch(tolerate(IM_CODE.notInGroup));
  }

  private removeNativeSubscription() {
    this.nativeSubscription?.remove();
    this.nativeSubscription = null;
  }

  private async call<Data>(name: string, params: object): Promise<Data> {
    if (!this.sdk || !this.isLoginReady()) throw new Error('TENCENT_CHAT_NOT_CONNECTED');
    const { generation } = this;
    const data = await this.sdk.callCommunicationAPI(name, params);
    if (this.generation !== generation) throw new Error('TENCENT_CHAT_SESSION_CHANGED');
    return data as Data;
  }

  fetchHistory(conversationId: string, request: PageRequest) {
    return this.history(conversationId, request, false);
  }

  fetchLocalMessages(conversationId: string, request: PageRequest) {
    return this.history(conversationId, request, true);
  }

  private async history(conversationId: string, request: PageRequest, local: boolean) {
    const { cursor, messages } = await this.readHistory(conversationId, request, local);
    return { cursor, messages: messages.map((message) => mapMessage(message, conversationId)) };
  }

  private async readHistory(id: string, request: PageRequest, local: boolean, readAll = false) {
    const { binding, ...native } = this.conversation(id, request.conversationType);
    const { cursor = null, pageSize } = request;
    const readPage = (from: string | null, limit = NATIVE_PAGE_SIZE) =>
      this.call<ImHistoryPage>('history', { ...native, cursor: from, limit, local });
    if (!binding) return readPage(cursor, pageSize);
    const keeps = (message: TencentNativeMessage) => this.matches(message, binding);
    return scanHistory({ readPage, keeps, cursor, limit: readAll ? Number.POSITIVE_INFINITY : pageSize });
  }

  private async readEverything(key: string, local: boolean) {
    return (await this.readHistory(key, { pageSize: NATIVE_PAGE_SIZE }, local, true)).messages;
  }

  /** Keeps a message that was never sent in this device's history. */
  async insertLocalFailedTextMessage(failed: FailedText) {
    const { conversationId, text, clientMessageId, errorCode, timestamp = Date.now() } = failed;
    const { binding, ...native } = this.conversation(conversationId, failed.conversationType);
    let attributes: Attributes = {
      [MASTER_CHAT_LOCAL_FAILURE_ATTRIBUTE_KEY]: true,
      [MASTER_CHAT_LOCAL_FAILURE_CLIENT_MESSAGE_ID_ATTRIBUTE_KEY]: clientMessageId,
      [MASTER_CHAT_LOCAL_FAILURE_ERROR_CODE_ATTRIBUTE_KEY]: errorCode,
    };
    if (binding?.domain === 'paid') attributes = this.paidAttributes(binding, attributes, clientMessageId);
    if (binding?.domain === 'direct') attributes[DIRECT_LOCAL_CONVERSATION_ATTRIBUTE_KEY] = conversationId;
    const params = { ...native, text, clientMessageId, timestamp, attributes };
    return mapMessage(await this.call('insertFailed', params), conversationId);
  }

  fetchLocalConversationPreviews(keys: string[]) {
    return Promise.all(keys.map(async (key) => previewOf(key, await this.readEverything(key, true))));
  }

  /** What the service's history brings stays on the device, and the previews are made of that. */
  async syncConversationPreviewsFromServer(keys: string[]) {
    await Promise.all(keys.map((key) => this.readEverything(key, false)));
    return this.fetchLocalConversationPreviews(keys);
  }

  fetchConversationPreviews(keys: string[]) {
    return this.syncConversationPreviewsFromServer(keys);
  }

  async fetchConversationUnreadCount(keys: string[]) {
    const previews = await this.fetchLocalConversationPreviews(keys);
    return previews.reduce((sum, { unreadCount }) => sum + unreadCount, 0);
  }

  async markConversationAsRead(conversationId: string, conversationType?: ConversationType) {
    const { binding, ...native } = this.conversation(conversationId, conversationType);
    if (!binding) return void (await this.call('markRead', native));
    const unread = (await this.readEverything(conversationId, true)).filter(isUnread);
    const messageIds = unread.map(({ sdkMessageId }) => sdkMessageId);
    if (messageIds.length > 0) await this.call('markMessagesRead', { ...native, messageIds });
  }

  async sendTextMessage({ conversationId, conversationType, text, context, ...draft }: TextDraft) {
    const { binding, ...native } = this.conversation(conversationId, conversationType);
    let attributes = { ...draft.attributes };
    if (binding?.domain === 'paid') attributes = this.paidAttributes(binding, attributes);
    if (
      binding?.domain === 'direct' &&
      !namesDirectBinding(tencentDirectMessageAttributesSchema.parse(attributes), binding)
    ) {
      throw new Error('TENCENT_CONVERSATION_BINDING_MISMATCH');
    }
    if (context) {
      attributes[MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY] = JSON.stringify(
        masterChatMessageContextSchema.parse(context),
      );
    }
    const suppressPush =
      attributes[SUPPRESS_PUSH_ATTRIBUTE_KEY] === true || !!readDirectAttributes(attributes);
    return mapMessage(
      await this.call('sendText', { ...native, text, attributes, suppressPush }),
      conversationId,
    );
  }

  async sendImageMessage({ conversationId, conversationType, uri }: ConversationAddress & { uri: string }) {
    if (conversationType !== 'group') throw new Error('TENCENT_CONSULTATION_IMAGE_UNSUPPORTED');
    return mapMessage(
      await this.call('sendImage', { conversationId, conversationType, path: uri }),
      conversationId,
    );
  }

  async sendTypingSignal({ conversationId, conversationType }: ConversationAddress) {
    const { binding, ...native } = this.conversation(conversationId, conversationType);
    if (binding?.domain === 'direct') throw new Error('TENCENT_DIRECT_TYPING_UNSUPPORTED');
    const named = binding && { attributes: this.paidAttributes(binding, {}) };
    await this.call('typing', { ...native, typing: true, ...named });
  }

  async translateTextMessage(
    request: Partial<ConversationAddress> & { text: string; targetLanguageCode: string; messageId?: string },
  ) {
    const { text, targetLanguageCode } = request;
    const targetLanguage = ['zh-Hans', 'zh-CN'].includes(targetLanguageCode) ? 'zh' : targetLanguageCode;
    const result = await this.call<{ translatedText: string }>('translate', {
      text: text.trim(),
      targetLanguage,
    });
    return { ...result, targetLanguageCode };
  }

  subscribe(subscription: ConversationSubscription): () => void {
    this.conversation(subscription.conversationId, subscription.conversationType);
    this.rooms.add(subscription);
    return () => void this.rooms.delete(subscription);
  }

  /** The messages between two people, of every conversation. Direct ones wait for their first subscriber. */
  subscribeToIncomingMessages(subscription: IncomingSubscription): () => void {
    this.incoming.add(subscription);
    const early = [...this.earlyDirectMessages.values()];
    this.earlyDirectMessages.clear();
    if (early.length > 0) subscription.onMessages(early);
    return () => void this.incoming.delete(subscription);
  }

  /** A new consultation reaches its master as a message: looks it up, and then delivers the message. */
  private async resolvePaidMessage(message: TencentNativeMessage) {
    const { generation, credentials, dependencies } = this;
    const sessionId = readPaidAttribute(message.attributes)?.sessionId;
    if (!credentials || !sessionId || !dependencies.resolvePaidBinding) return;
    if (!isFromPeer(message, credentials.userId) || message.from === credentials.userId) return;

    const isCurrent = () => this.generation === generation;
    const resolution =
      this.paidBindingResolutions.get(sessionId) ?? dependencies.resolvePaidBinding(sessionId);
    this.paidBindingResolutions.set(sessionId, resolution);
    try {
      const { binding, commit } = await resolution;
      const fits = binding.sdkAppId === credentials.sdkAppId && this.matches(message, binding);
      if (!isCurrent() || !fits) return;
      await commit(isCurrent);
      if (!isCurrent()) return;
      this.registerConversation(binding);
      this.receive({ type: 'message', message });
    } finally {
      if (this.paidBindingResolutions.get(sessionId) === resolution)
        this.paidBindingResolutions.delete(sessionId);
    }
  }

  private receive(event: CommunicationEvent) {
    if (this.sessionRevoked) return;
    if (event.type === 'connection') this.receiveConnection(event.state);
    if (event.type === 'typing' && event.typing) this.receiveTyping(event);
    if (event.type === 'message') this.receiveMessage(event.message);
  }

  private receiveConnection(state: ImConnectionState) {
    const isKicked = state === 'kickedOffline';
    if (isKicked) this.sessionRevoked = true;
    if (this.credentials && (isKicked || state === 'tokenWillExpire' || state === 'tokenDidExpire')) {
      this.dependencies.onSessionInvalidated?.(this.credentials, isKicked ? 'kickedOffline' : 'expired');
    }
    for (const room of [...this.rooms]) room.onConnectionEvent?.(isKicked ? 'disconnected' : state);
  }

  private receiveTyping({ conversationId, conversationType, from, attributes }: ImTypingEvent) {
    for (const room of this.roomsOf(conversationType)) {
      const binding = this.bindings.get(room.conversationId);
      const isHere =
        conversationType === 'group'
          ? room.conversationId === conversationId
          : binding?.peerUserId === conversationId &&
            from === conversationId &&
            namesPaidBinding(attributes ?? {}, binding);
      if (isHere) room.onTyping?.();
    }
  }

  private receiveMessage(native: TencentNativeMessage) {
    const message = mapMessage(native);
    const isGroup = native.conversationType === 'group';
    const copies = isGroup
      ? [message]
      : [...this.bindings]
          .filter(([, binding]) => this.matches(native, binding))
          .map(([key]) => ({ ...message, conversationId: key }));
    if (copies.length === 0) this.resolvePaidMessage(native).catch(() => {});

    for (const room of this.roomsOf(native.conversationType)) {
      const own = copies.filter(({ conversationId }) => conversationId === room.conversationId);
      if (own.length > 0) room.onMessages(own);
    }
    if (isGroup) return;

    const isDirect = isFromPeer(native, this.credentials?.userId) && readDirectAttributes(native.attributes);
    const direct = isDirect ? (copies[0] ?? message) : undefined;
    if (direct && this.incoming.size === 0) this.earlyDirectMessages.set(direct.id, direct);
    const delivered = direct ? [direct] : copies;
    if (delivered.length > 0) for (const { onMessages } of [...this.incoming]) onMessages(delivered);
  }

  private roomsOf(type: ResolvedConversation['conversationType']) {
    return [...this.rooms].filter(
      ({ conversationType }) => nativeConversationType(conversationType) === type,
    );
  }

  private async listen(generation: number) {
    const sdk = await (this.dependencies.loadSDK ?? loadKit)();
    this.checkGeneration(generation);
    this.sdk = sdk;
    this.nativeSubscription = sdk.subscribeCommunication((event) => {
      if (this.generation === generation) this.receive(event);
    });
  }

  /** The listener comes first: what was missed arrives with the login. */
  private async logIn(credentials: MasterChatCredential, generation: number) {
    await this.nativeSubscriptionReady;
    this.checkGeneration(generation);
    await this.dependencies.ensureSession(credentials);
    this.checkGeneration(generation);
  }

  private isLoginReady() {
    return this.credentials !== null && this.dependencies.isSessionConnected(this.credentials);
  }

  private checkGeneration(generation: number) {
    if (this.sessionRevoked || this.generation !== generation)
      throw new Error('TENCENT_CHAT_SESSION_CHANGED');
  }

  private endIdentity() {
    this.credentials = null;
    this.paidBindingResolutions.clear();
    this.earlyDirectMessages.clear();
    this.removeNativeSubscription();
    return ++this.generation;
  }

  private forgetConversations() {
    this.rooms.clear();
    this.incoming.clear();
    this.bindings.clear();
  }
}
